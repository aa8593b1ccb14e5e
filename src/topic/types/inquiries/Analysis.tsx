/*
 * Shows the results of an inquiry question: the section title, a line for each of the first three
 * hints, and the records as answered questions. A file without rules has only two hints, and the
 * third line is then empty.
 */
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AnsweredQuestions } from '../common/analysis/AnsweredQuestions';
import type { SpokenItem } from '../common/item/spokenItem';
import type { AnalysisProps } from '../questionType';

export default function InquiriesAnalysis({ item }: AnalysisProps<SpokenItem>) {
  const { topicHintList, recordList, isVip } = item;
  const [section, situation, rules] = topicHintList;
  return (
    <AnalysisSheet
      title={section?.hintTitle ?? ''}
      showBadge={isVip}
      subTitles={[section, situation, rules].map((hint) => hint?.hintText ?? '')}
    >
      <AnsweredQuestions records={recordList} />
    </AnalysisSheet>
  );
}
