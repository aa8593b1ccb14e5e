/*
 * Shows the analysis of an answered paper: the route's arguments go to the shared pager, and each
 * question's type, looked up by its code, supplies the view.
 */
import type { Analysed } from '@/answering/SessionFlow';
import { AnalysisPager } from '@/answering/widgets/AnalysisPager';
import { useRoute } from '@/platform/nav';
import type { PaperSession } from '../../model/PaperSession';
import { typeOf } from '../../types';

/** What the student answered, question by question, beside what was asked for. */
export default function AnswerAnalyzePage() {
  const analysed = useRoute().args as Analysed<PaperSession>;
  return (
    <AnalysisPager
      title="解析详情"
      leadsOn={({ biz }) => typeOf(biz).analysisLeadsOn === true}
      {...analysed}
    >
      {(item, place) => {
        // The capital matters, since JSX takes a lower-case name for an HTML element.
        const { Analysis } = typeOf(item.biz);
        return <Analysis item={item} place={place} />;
      }}
    </AnalysisPager>
  );
}
