/*
 * Shows the start, the points and the time of one essay, and fetches its correction on a tap. The
 * status decides both the wording of the points and the text shown while waiting. A reply that
 * succeeds opens the correction page, and a failure shows its message and leaves the student where
 * they were.
 */
import { isSuccess } from '@/base/http/api';
import { timeInWords } from '@/base/text';
import { nav } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { Picture } from '@/ui/Picture';
import { toast } from '@/ui/toast';
import { type AIWritingHistory, getAIWritingAnalyze } from './api';
import css from './EssayCard.module.css';
import { OralWritingAnalyzePage } from './OralWritingAnalyzePage';

const grading = 1;
/**
 * Marks the points for the stylesheet; a status that is neither of these two still shows the
 * score, but unmarked.
 */
const graded = 2;

/** An essay that was handed in, with its points; a tap opens the correction. */
export function EssayCard({ essay }: { essay: AIWritingHistory }) {
  const { content, finishStatus, score, createTime } = essay;
  return (
    <button type="button" className={css.card} onClick={() => void openCorrection(essay)}>
      {content && <span className={css.start}>{content.replace(/\s*\n\s*/g, '\n')}</span>}
      <span className={css.score}>
        得分
        <b data-graded={finishStatus === graded}>
          {finishStatus === grading ? '批改中' : String(score)}
        </b>
      </span>
      <span className={css.time}>{timeInWords(createTime)}完成</span>
      <Picture name="special/special_item_arrow" className={css.arrow} />
    </button>
  );
}

/** An essay that is still being graded takes its time: the back key ends the waiting. */
async function openCorrection({ id, finishStatus }: AIWritingHistory): Promise<void> {
  // The signal from `busy` goes into the request, so ending the wait also ends the request.
  const reply = await busy((_, signal) => getAIWritingAnalyze(id, signal), {
    text: finishStatus === grading ? '批改中' : undefined,
    cancelable: true,
  });
  if (isSuccess(reply)) {
    // A success without data still opens the page, with an empty essay instead of undefined
    // arguments.
    nav.open(<OralWritingAnalyzePage />, { args: reply.data ?? { content: '' } });
  } else toast(reply.msg);
}
