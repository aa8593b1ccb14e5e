/*
 * Shows the first view of a corrected essay from one `WritingModel`, whose parts may arrive at
 * different times. Without `content` the view falls back to a notice; with it, points, essay and
 * reviews each depend on their own part of `result`. So the points can be there while the reviews
 * are still loading, or the other way round. The essay stands as plain text until there is an
 * analysis, which `MarkedEssay` needs to find the faulty sentences.
 */
import { copyText } from '@/ui/copyText';
import { Picture } from '@/ui/Picture';
import { ProgressBar } from '@/ui/ProgressBar';
import css from './CorrectionResultsWidget.module.css';
import type { WritingAnalysisModel, WritingGradingModel, WritingModel } from './correction';
import { MarkedEssay } from './MarkedEssay';
import { AITip, AnalyzeItem, AnalyzeLoading, NoStudentAnswer } from './parts';
import { QuestionContentButton } from './QuestionContentButton';

/** The points, the essay as it was written, and what a teacher says of it. */
export const CorrectionResultsWidget = ({ essay }: { essay: WritingModel }) => {
  // The default lets `corrects[0]` be read when there are no model essays; the first one is shown
  // even where the student wrote nothing.
  const { content, result, task, corrects = [] } = essay;
  return (
    <>
      {task && <QuestionContentButton task={task} />}
      {content ? (
        <>
          <Score grading={result?.grading} />
          <AnalyzeItem title="学生答案:">
            {result?.analysis ? (
              <MarkedEssay content={content} analysis={result.analysis} />
            ) : (
              content
            )}
            <button
              type="button"
              className={css.copy}
              onClick={() => copyText(content, '复制成功~')}
            >
              <Picture name="answer/copy" />
              复制
            </button>
          </AnalyzeItem>
          {result?.analysis ? <Reviews analysis={result.analysis} /> : <AnalyzeLoading />}
        </>
      ) : (
        <NoStudentAnswer />
      )}
      {corrects[0] !== undefined && <AnalyzeItem title="优秀范文:">{corrects[0]}</AnalyzeItem>}
      {result?.analysis && <AITip />}
    </>
  );
};

function Score({ grading }: { grading?: WritingGradingModel }) {
  if (!grading) return <p className={css.waiting}>评分中</p>;
  // The scores are texts, and `as const` keeps each row a fixed triple of label, score and full
  // marks.
  const parts = [
    ['语言', grading.languageScore, grading.languageTotalScore],
    ['内容', grading.descriptionScore, grading.descriptionTotalScore],
    ['结构', grading.structureScore, grading.structureTotalScore],
  ] as const;
  // An empty `languageScore` hides all three bars, while '0' still shows them, since a text that
  // isn't empty is truthy. For the bars a text that is empty or no number counts as 0.
  return (
    <div className={css.score}>
      <p>
        <strong>{grading.score}</strong>分<span>/{grading.totalScore || '0'}分</span>
      </p>
      {grading.languageScore && (
        <ul>
          {parts.map(([label, score, total]) => (
            <li key={label}>
              {label}：{score}
              <ProgressBar done={Number(score) || 0} total={Number(total) || 0} height={4} />
            </li>
          ))}
        </ul>
      )}
    </div>
  );
}

const none = '暂无~';

function Reviews({ analysis: { contentReview, offTopicAnalysis: topic } }: ReviewsProps) {
  // Stays undefined when the topic wasn't judged, so that `none` takes its place below.
  const verdict =
    topic && `是否离题：${topic.isOffTopic ? '是' : '否'}\n离题分析：${topic.analysis}`;
  // `??` replaces a missing review only; an empty text would be shown as it is.
  return (
    <>
      <AnalyzeItem title="内容点评:">{contentReview?.content ?? none}</AnalyzeItem>
      <AnalyzeItem title="语法词汇点评：">{contentReview?.grammar ?? none}</AnalyzeItem>
      <AnalyzeItem title="篇章结构点评：">{contentReview?.structure ?? none}</AnalyzeItem>
      <AnalyzeItem title="离题分析：">{verdict ?? none}</AnalyzeItem>
      <AnalyzeItem title="总体评价：">{contentReview?.overallEvaluation ?? none}</AnalyzeItem>
    </>
  );
}

interface ReviewsProps {
  analysis: WritingAnalysisModel;
}
