import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import type { AnalysisProps } from '../questionType';
import { HeardQuestions } from './HeardQuestions';
import { type ListeningItem, partsOf } from './listeningItem';

/** Each recording with the questions about it. */
export default function ListeningAnalysis({ item }: AnalysisProps<ListeningItem>) {
  const { listenOriginalList, selectList, quesMap, isVip } = item;
  const questionsOf = (recording: number) =>
    quesMap.length ? selectList.filter((_, at) => quesMap[recording]?.includes(at)) : selectList;
  return (
    <AnalysisSheet title={partsOf(item).title.hintTitle} showBadge={isVip}>
      {listenOriginalList.map((original, at) => (
        <HeardQuestions
          key={original.originalAudioUrl}
          original={original}
          questions={questionsOf(at)}
        />
      ))}
    </AnalysisSheet>
  );
}
