/*
 * Draws one row of a history as a button that opens the entry's report. A lesson shows when it was
 * taught; other entries show a result with the score and the time of handing in. The entry decides
 * icon and detail, while the kind of list decides whether the scoring state counts.
 */
import { timeText } from '@/base/text';
import { iconOf, SendBackMark } from '@/homework/marks';
import { MiddleCut } from '@/ui/MiddleCut';
import { Picture } from '@/ui/Picture';
import type { HistoryKind, MentorHistory } from '../api';
import css from './MentorHistoryListItem.module.css';
import { openReport } from './openReport';

interface Props {
  entry: MentorHistory;
  /** The history that lists it. */
  kind: HistoryKind;
}

export const MentorHistoryListItem = ({ entry, kind }: Props) => (
  <button type="button" className={css.row} onClick={() => openReport(entry)}>
    <Picture name={historyIconOf(entry)} className={css.icon} />
    <span className={css.text}>
      <span className={css.title}>
        <MiddleCut text={entry.name} />
        {entry.hwState === 'sendBack' && <SendBackMark />}
      </span>
      <span className={css.detail}>
        {entry.type === 'class_room' ? (
          `授课时间：${entry.teachingTime}`
        ) : (
          <Result entry={entry} isScored={kind === 'homework'} />
        )}
      </span>
    </span>
    <Picture name="home/home_mentor_item_right" className={css.arrow} />
  </button>
);

/** Homework is scored at once; what the computer room sends in may still have to wait for it. */
function Result({ entry, isScored }: { entry: MentorHistory; isScored: boolean }) {
  const { score, isSubmit, finishTime } = entry;
  // The homework list ignores the entry's scoring state: 6 is none of the states tested below. A
  // submitted entry with score 85 and state 1 reads "85分" there, but "85" without the unit in the
  // exam list.
  const pcStatus = isScored ? 6 : entry.pcStatus;
  // Takes the place of the score unless isSubmit is 1. State 0 also hides the time of handing in,
  // even where there is one.
  const missing = pcStatus === 0 ? '缺考' : '未做';
  return (
    <>
      <span>
        得分:{' '}
        {isSubmit === 1 ? (
          <>
            <b>{score}</b>
            {![1, 2, 4].includes(pcStatus) && '分'}
          </>
        ) : (
          missing
        )}
      </span>
      {pcStatus !== 0 && finishTime !== 0 && (
        <span className={css.time}>提交时间: {shortTime(finishTime)}</span>
      )}
    </>
  );
}

/** 01.31 08:05 */
const shortTime = (seconds: number) => timeText(seconds).slice(5).replace('-', '.');

function historyIconOf(entry: MentorHistory): string {
  const { type, hwType, pcType } = entry;
  // The order counts: holiday homework takes its icon from iconOf even when its type is class_room
  // or mentor_school_exam.
  if (hwType === 'holiday') return iconOf(entry);
  if (type === 'class_room') return 'mentor/class_room';
  if (type !== 'mentor_school_exam') return iconOf(entry);
  // Any pcType other than "exam", the empty default included, gets the practice icon.
  return `mentor/school_exam_${pcType === 'exam' ? 'exam' : 'practice'}`;
}
