import type { ComponentType } from 'react';
import { type QuestionModule, questionModuleOf } from '@/base/modules';
import { useRoute } from '@/platform/nav';
import { Page } from '@/ui/Page';
import { OralListVideoCompose } from './clips/OralListVideoCompose';
import { OralListExpandPage } from './expand/OralListExpandPage';
import { openHistory } from './history/HistoryHome';
import { OralAloneHomeNav } from './OralAloneHomeNav';
import { OralListPhoneticsPage } from './phonetics/OralListPhoneticsPage';
import { OralListSyncPage } from './sync/OralListSyncPage';

/** The arguments of "/oral/practice_list". */
export interface PracticeListArguments {
  /** The code of the practice module. */
  module?: string;
  /** The title. */
  text: string;
  /** Where in the textbooks the practices belong. */
  categoryId?: number;
  bookId?: number;
  unitId?: number;
  unitName?: string;
}

/** The practices that don't follow the units of a textbook have lists of their own. */
const lists: Partial<Record<QuestionModule, ComponentType>> = {
  practiceExpand: OralListExpandPage,
  practicePhonetics: OralListPhoneticsPage,
  practiceDubbing: OralListVideoCompose,
};

/** The list of one kind of practice, under a bar that leads to what was submitted before. */
export default function OralAloneHomePage() {
  const { args = {} } = useRoute();
  const { module, text = '', categoryId } = args as Partial<PracticeListArguments>;
  const questionModule = questionModuleOf(module || 'practice_expand');
  const List = lists[questionModule] ?? OralListSyncPage;
  return (
    <Page
      background="var(--base-color13)"
      bar={
        <OralAloneHomeNav
          title={text}
          history={
            questionModule === 'practiceDubbing'
              ? { text: '历史配音', icon: 'oral/oral_compose_history' }
              : undefined
          }
          onHistory={() => openHistory({ module: questionModule, categoryId })}
        />
      }
    >
      <List />
    </Page>
  );
}
