/*
 * Draws the page for reading after a model, choosing the instruction by the current show value. As
 * an observer it follows runner.curIndex, which it hands to the text.
 */
import { observer } from 'mobx-react-lite';
import { ReadingText } from '../common/body/ReadingText';
import { StepBody } from '../common/body/StepBody';
import type { SpokenItem } from '../common/item/spokenItem';
import type { BodyProps } from '../questionType';
import type { Show } from './steps';

export default observer(function ImitateReadingBody({
  item,
  runner,
  show,
}: BodyProps<SpokenItem, Show>) {
  // The list is read by position; without a fourth hint the practice instruction stays in view
  // while speaking.
  const [title, listen, practise, speak = practise] = item.topicHintList;
  const hints: Record<Show, typeof title> = {
    introduction: listen,
    listening: listen,
    practising: practise,
    speaking: speak,
  };
  const [text] = item.recordList;
  return (
    <StepBody title={title?.hintTitle} text={hints[show]?.hintText}>
      {show !== 'introduction' && text && <ReadingText {...text} step={runner.curIndex} />}
    </StepBody>
  );
});
