import { observer } from 'mobx-react-lite';
import { ReadingText } from '../common/ReadingText';
import { StepBody } from '../common/StepBody';
import type { SpokenItem } from '../common/spokenItem';
import type { BodyProps } from '../questionType';

export default observer(function ImitateReadingBody({ item, runner }: BodyProps<SpokenItem>) {
  const [title, listen, practise, speak = practise] = item.topicHintList;
  const hints: Record<string, typeof title> = {
    introduction: listen,
    listening: listen,
    practising: practise,
    speaking: speak,
  };
  const { show = '' } = runner;
  const [text] = item.recordList;
  return (
    <StepBody title={title?.hintTitle} text={hints[show]?.hintText}>
      {show !== 'introduction' && text && <ReadingText {...text} step={runner.curIndex} />}
    </StepBody>
  );
});
