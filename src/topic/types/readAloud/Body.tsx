import { observer } from 'mobx-react-lite';
import { Introduction } from '../common/Introduction';
import { ReadingText } from '../common/ReadingText';
import { StepBody } from '../common/StepBody';
import type { SpokenItem } from '../common/spokenItem';
import type { BodyProps } from '../questionType';
import type { Show } from './steps';

export default observer(function ReadAloudBody({
  item,
  runner,
  show,
}: BodyProps<SpokenItem, Show>) {
  const [hint] = item.topicHintList;
  const title = hint?.hintTitle ?? '';
  if (show === 'introduction') {
    return <Introduction runner={runner} title={title} hint={hint} />;
  }
  // In paragraph reading the text stands alone.
  return (
    <StepBody title={title} text={item.biz === '2048' ? '' : hint?.hintText}>
      {item.recordList[0] && <ReadingText {...item.recordList[0]} step={runner.curIndex} />}
    </StepBody>
  );
});
