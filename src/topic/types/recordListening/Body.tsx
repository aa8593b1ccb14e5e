/*
 * Draws the page of a record-listening question. The title and the picture of the notes stay
 * throughout, while the phase picks the instruction and what stands below it: the gaps, the tip
 * for the retelling, or nothing.
 */
import { observer } from 'mobx-react-lite';
import { QuestionPicture } from '@/answering/widgets/QuestionPicture';
import { BlankRows } from '../common/body/BlankRows';
import { StepBody } from '../common/body/StepBody';
import type { BodyProps } from '../questionType';
import css from './Body.module.css';
import type { RecordListening } from './item';
import type { Show } from './steps';

/** The places of the instructions that belong to what the page shows. */
const places: Record<Show, number> = {
  task: 0,
  reading: 1,
  heard: 2,
  writing: 2,
  written: 3,
  again: 4,
  retelling: 4,
};

export default observer(function RecordListeningBody({
  item,
  show,
}: BodyProps<RecordListening, Show>) {
  const { topicHint, instructions, topicRecord, writeList } = item;
  // The text of an instruction is in its hintTitle, where the parser puts it. A file may have
  // fewer than five chapters, so the lookup can come up empty, and the page then has no
  // instruction text.
  return (
    <StepBody title={topicHint.hintTitle} text={instructions[places[show]]?.hintTitle}>
      <QuestionPicture name={topicRecord.recordQuestionPicUrl} />
      {(show === 'writing' || show === 'written') && <BlankRows writes={writeList} />}
      {show === 'retelling' && <p className={css.tip}>{topicRecord.answerTip}</p>}
    </StepBody>
  );
});
