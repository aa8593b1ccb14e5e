/*
 * Shows one blank of a writing question from the server's judgement: the student's text coloured
 * by whether it is right, the score, the accepted answers and the explanation. Without a text from
 * the student, a notice takes its place and the score is left out.
 */
import type { JudgeAnswerItem } from '../slots';
import css from './AnalyzeWriteItem.module.css';
import { useSought } from './soughtAnswer';
import { AnalyzeAnswer } from './textBoxes';

/** A blank as the server judged it. */
interface WrittenAnswer {
  writeId: string;
  littleItemNum: string;
  showInAnalyze: boolean;
  judgeAnswer?: readonly JudgeAnswerItem[];
  /**
   * All are shown, joined by a slash: two entries "a" and "b" read a/b.
   */
  corrects: readonly string[];
  analyze: string;
  scoreText: string;
  fullScoreText: string;
}

/** One blank: what the student wrote, its score, what is right, and why. */
export function AnalyzeWriteItem({ write }: { write: WrittenAnswer }) {
  const { judgeAnswer, corrects, analyze, scoreText, fullScoreText } = write;
  // Just the first judgement is shown. A missing list and an empty `txt` both count as unanswered.
  const own = judgeAnswer?.[0];
  return (
    <section ref={useSought(write.writeId)} className={css.item}>
      <p>
        {write.showInAnalyze && write.littleItemNum}
        {own?.txt ? (
          <>
            我的答案：<b data-right={own.isRight}>{own.txt}</b>
          </>
        ) : (
          <b data-right={false}>考生未作答</b>
        )}
      </p>
      {own?.txt && (
        <p className={css.score}>{`考生得分：${scoreText}分（满分${fullScoreText}分）`}</p>
      )}
      <p>正确答案：{corrects.join('/')}</p>
      {analyze && <AnalyzeAnswer analyze={analyze} />}
    </section>
  );
}
