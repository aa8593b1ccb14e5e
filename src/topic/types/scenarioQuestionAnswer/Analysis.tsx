/*
 * Shows the result of a scene answer: the item's title, the scene's title taken from the first
 * record, or an empty one if there are no records, and the answered questions.
 */
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AnsweredQuestions } from '../common/analysis/AnsweredQuestions';
import type { AnalysisProps } from '../questionType';
import type { SceneAnswer } from './item';

export default function SceneAnswerAnalysis({ item }: AnalysisProps<SceneAnswer>) {
  const { topicHint, recordList, isVip } = item;
  return (
    <AnalysisSheet
      title={topicHint.hintTitle}
      showBadge={isVip}
      subTitles={[recordList[0]?.recordTextTitle ?? '']}
    >
      <AnsweredQuestions records={recordList} />
    </AnalysisSheet>
  );
}
