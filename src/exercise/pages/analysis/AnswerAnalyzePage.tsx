/*
 * Shows the analysed questions in a pager, where each question's `biz` picks the component that
 * draws it, so different types can follow one another.
 */
import type { Analysed } from '@/answering/SessionFlow';
import { AnalysisPager } from '@/answering/widgets/AnalysisPager';
import { useRoute } from '@/platform/nav';
import type { PracticeSession } from '../../model/PracticeSession';
import { typeOf } from '../../types';

/** What the student answered, question by question. */
export default function AnswerAnalyzePage() {
  const analysed = useRoute().args as Analysed<PracticeSession>;
  return (
    <AnalysisPager title="答案解析" {...analysed}>
      {(item) => {
        const { Analysis } = typeOf(item.biz);
        return <Analysis item={item} />;
      }}
    </AnalysisPager>
  );
}
