import { observer } from 'mobx-react-lite';
import { Introduction } from '../common/Introduction';
import { ReadingText } from '../common/ReadingText';
import { StepBody } from '../common/StepBody';
import type { SpokenItem } from '../common/spokenItem';
import type { BodyProps } from '../questionType';

export default observer(function ReadAloudBody({ item, runner }: BodyProps<SpokenItem>) {
  const [hint] = item.topicHintList;
  const title = hint?.hintTitle ?? '';
  if (runner.show === 'introduction') {
    return <Introduction runner={runner} title={title} hint={hint} />;
  }
  // In paragraph reading the text stands alone.
  return (
    <StepBody title={title} text={item.biz === '2048' ? '' : hint?.hintText}>
      {item.recordList[0] && <ReadingText {...item.recordList[0]} step={runner.curIndex} />}
    </StepBody>
  );
});
