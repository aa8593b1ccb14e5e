/*
 * Shows the analysis of a listening question with a single recording: all the questions of the
 * item stand under the one original that partsOf gives.
 */
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import type { AnalysisProps } from '../questionType';
import { HeardQuestions } from './HeardQuestions';
import { type ListeningItem, partsOf } from './listeningItem';

export default function ListeningAnalysis({ item }: AnalysisProps<ListeningItem>) {
  const { title, original } = partsOf(item);
  return (
    <AnalysisSheet title={title.hintTitle} showBadge={item.isVip}>
      <HeardQuestions original={original} questions={item.selectList} />
    </AnalysisSheet>
  );
}
