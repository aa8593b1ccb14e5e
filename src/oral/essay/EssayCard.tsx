import { isSuccess } from '@/base/http/api';
import { timeInWords } from '@/base/text';
import { nav, type Route, useRoute } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { Picture } from '@/ui/Picture';
import { toast } from '@/ui/toast';
import { type AIWritingHistory, getAIWritingAnalyze } from './api';
import css from './EssayCard.module.css';
import { OralWritingAnalyzePage } from './OralWritingAnalyzePage';

const grading = 1;
const graded = 2;

/** An essay that was handed in, with its points; a tap opens the correction. */
export function EssayCard({ essay }: { essay: AIWritingHistory }) {
  const route = useRoute();
  const { content, finishStatus, score, createTime } = essay;
  return (
    <button type="button" className={css.card} onClick={() => void openCorrection(essay, route)}>
      {content && <span className={css.start}>{content}</span>}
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

async function openCorrection({ id }: AIWritingHistory, route: Route): Promise<void> {
  const reply = await busy(() => getAIWritingAnalyze(id, route.signal));
  if (!route.isOpen) return;
  if (isSuccess(reply)) {
    nav.open(<OralWritingAnalyzePage />, { args: reply.data ?? { content: '' } });
  } else toast(reply.msg);
}
