import type { ComponentType } from 'react';
import type { QuestionModule } from '@/base/modules';
import { useRoute } from '@/platform/nav';
import { Page } from '@/ui/Page';
import { OralListVideoCompose } from './clips/OralListVideoCompose';
import { OralListExpandPage } from './expand/OralListExpandPage';
import { HistoryBar } from './HistoryBar';
import { openHistory } from './history/HistoryHome';
import { OralListPhoneticsPage } from './phonetics/OralListPhoneticsPage';
import { practiceListArguments } from './practiceListArguments';
import { OralListSyncPage } from './sync/OralListSyncPage';

/** The practices that don't follow the units of a textbook have lists of their own. */
const lists: Partial<Record<QuestionModule, ComponentType>> = {
  practiceExpand: OralListExpandPage,
  practicePhonetics: OralListPhoneticsPage,
  practiceDubbing: OralListVideoCompose,
};

/** The list of one kind of practice, under a bar that leads to what was submitted before. */
export default function PracticeListPage() {
  const { module, text, categoryId } = practiceListArguments.read(useRoute().args);
  const List = lists[module] ?? OralListSyncPage;
  return (
    <Page
      background="var(--base-color13)"
      bar={
        <HistoryBar
          title={text}
          history={
            module === 'practiceDubbing'
              ? { text: '历史配音', icon: 'oral/oral_compose_history' }
              : undefined
          }
          onHistory={() => openHistory({ module, categoryId: categoryId || undefined })}
        />
      }
    >
      <List />
    </Page>
  );
}
