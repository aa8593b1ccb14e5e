import type { WritingModel } from '@/answering/essay/correction';
import { WritingAnalyzeWidget } from '@/answering/essay/WritingAnalyzeWidget';
import { useRoute } from '@/platform/nav';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { Page } from '@/ui/Page';

/** The correction of an essay, which is the page's arguments. */
export const OralWritingAnalyzePage = () => (
  <Page bar={<DefaultAppBar title="答案解析" />}>
    <WritingAnalyzeWidget essay={useRoute().args as WritingModel} />
  </Page>
);
