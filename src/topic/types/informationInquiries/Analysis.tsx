/*
 * Lists the inquiries with their answers on the analysis sheet, below the situation as subtitle.
 */
import { numberFor } from '@/answering/numbering';
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AnalyzeAnswerQuestionItem } from '@/answering/widgets/AnalyzeAnswerQuestionItem';
import type { AnalysisProps } from '../questionType';
import type { InformationInquiries } from './item';

export default function InformationInquiriesAnalysis({
  item,
}: AnalysisProps<InformationInquiries>) {
  const { topicHint, quesList, isVip } = item;
  // The number is stripped of trailing points and spaces before it gets its brackets, so '3.'
  // becomes '（3）'. An empty number stays empty, which avoids a bare pair of brackets.
  return (
    <AnalysisSheet title={topicHint.hintTitle} showBadge={isVip} subTitles={[topicHint.hintText]}>
      {quesList.map((inquiry) => (
        <AnalyzeAnswerQuestionItem
          key={inquiry.recordId}
          answer={inquiry}
          question={bracketed(numberFor(inquiry, 'analysis')) + inquiry.recordQuestionText}
        />
      ))}
    </AnalysisSheet>
  );
}

/** Papers print the number with a point. */
const bracketed = (number: string) => number && `（${number.replace(/[.．、\s]+$/, '')}）`;
