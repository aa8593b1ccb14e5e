import { observer } from 'mobx-react-lite';
import { QuestionPicture } from '@/answering/widgets/QuestionPicture';
import { BlankRows } from '../common/BlankRows';
import { StepBody } from '../common/StepBody';
import type { BodyProps } from '../questionType';
import css from './Body.module.css';
import type { RecordListening } from './item';

/** The places of the instructions that belong to what the page shows. */
const instructions: Record<string, number> = {
  task: 0,
  reading: 1,
  heard: 2,
  writing: 2,
  written: 3,
  again: 4,
  retelling: 4,
};

export default observer(function RecordListeningBody({ item, runner }: BodyProps<RecordListening>) {
  const { topicHint, hindHeadList, topicRecord, writeList } = item;
  const { show = '' } = runner;
  return (
    <StepBody title={topicHint.hintTitle} text={hindHeadList[instructions[show] ?? 0]?.hintTitle}>
      <QuestionPicture name={topicRecord.recordQuestionPicUrl} />
      {(show === 'writing' || show === 'written') && <BlankRows writes={writeList} />}
      {show === 'retelling' && <p className={css.tip}>{topicRecord.answerTip}</p>}
    </StepBody>
  );
});
