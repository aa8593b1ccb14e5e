/*
 * Shows a listening question that may have several recordings, each followed by its own group of
 * questions.
 */
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { topicListenOriginal } from '../../../model/records';
import type { AnalysisProps } from '../../questionType';
import { groupsOf, type ListeningItem, partsOf } from '../item/listeningItem';
import { HeardQuestions } from './HeardQuestions';

export default function ListeningAnalysis({ item }: AnalysisProps<ListeningItem>) {
  // Groups and recordings are paired by place. A group without a recording gets an empty one, so
  // its questions still appear.
  return (
    <AnalysisSheet title={partsOf(item).title.hintTitle} showBadge={item.isVip}>
      {groupsOf(item).map((questions, at) => (
        <HeardQuestions
          key={questions[0]?.selectId}
          original={item.listenOriginalList[at] ?? topicListenOriginal.create()}
          questions={questions}
        />
      ))}
    </AnalysisSheet>
  );
}
