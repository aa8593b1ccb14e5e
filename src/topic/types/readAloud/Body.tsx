/*
 * Draws the introduction while `show` asks for it, and otherwise the text to read, which is the
 * first and only record that the parser makes. The body takes title and instruction from the first
 * hint, and passes the runner's curIndex to ReadingText, so that a new step reaches the text as a
 * changed prop.
 */
import { observer } from 'mobx-react-lite';
import { Introduction } from '../common/body/Introduction';
import { ReadingText } from '../common/body/ReadingText';
import { StepBody } from '../common/body/StepBody';
import type { SpokenItem } from '../common/item/spokenItem';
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
