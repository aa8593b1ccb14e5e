/*
 * Draws the page for retelling a story, where the show value of the running step picks the lines
 * under the title. The notes, as a picture or as text, are on the page in every state but 'task'.
 */
import { observer } from 'mobx-react-lite';
import { QuestionPicture } from '@/answering/widgets/QuestionPicture';
import { topicRecord } from '../../model/records';
import { StepBody } from '../common/body/StepBody';
import type { SpokenItem } from '../common/item/spokenItem';
import type { BodyProps } from '../questionType';
import css from './Body.module.css';
import type { Show } from './steps';

export default observer(function InformationParaphrasingBody({
  item,
  show,
}: BodyProps<SpokenItem, Show>) {
  // An item without records still renders, with a blank record in place of the story.
  const [story = topicRecord.create()] = item.recordList;
  const [head, ...hints] = item.topicHintList;
  // The texts go by position, so the order of the parser's instructions matters. A fifth
  // instruction, which some files have, is not shown here; the steps only play its audio.
  const [task = '', notes = '', beforeStory = '', afterStory = ''] = hints.map(
    (hint) => hint.hintText,
  );
  const opening = story.topicHint.hintText;
  // Record<Show, ...> makes the compiler ask for lines whenever a state is added to Show.
  const lines: Record<Show, string[]> = {
    task: [task],
    notes: [notes],
    story: [beforeStory],
    afterStory: [afterStory],
    preparing: [afterStory, opening],
    prepared: [opening],
    speaking: item.sceneTipShow ? [opening] : [],
  };
  return (
    <StepBody title={head?.hintTitle} text={head?.hintText} lines={lines[show]}>
      {show !== 'task' &&
        (story.recordQuestionPicUrl ? (
          <QuestionPicture name={story.recordQuestionPicUrl} />
        ) : (
          <p className={css.notes}>{story.recordQuestionText}</p>
        ))}
    </StepBody>
  );
});
