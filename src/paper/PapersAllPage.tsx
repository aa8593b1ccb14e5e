/*
 * Shows the exam sets under two tabs, one for the grade and one for the type. Each tab carries the
 * name of the current pick, and as the page is an observer, a new pick changes it.
 */
import { observer } from 'mobx-react-lite';
import { nav, useController } from '@/platform/nav';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { FilterTabs } from '@/ui/FilterSheet';
import { Page } from '@/ui/Page';
import { type FilterLists, PapersAllController } from './PapersAllController';
import css from './PapersAllPage.module.css';
import { PapersList } from './PapersList';

/**
 * Pass the same object each time: the controller puts what it fetched into it, and a fresh one
 * makes it ask again.
 */
export function openAllPapers(lists: FilterLists): void {
  nav.open(<PapersAllPage />, { args: lists });
}

const PapersAllPage = observer(() => {
  const all = useController(PapersAllController);
  return (
    <Page background="var(--header)" bar={<DefaultAppBar title="套卷备考" />}>
      <section className={css.sheet}>
        <FilterTabs
          tabs={[
            { text: all.grade.name, onTap: () => void all.changePapersGrade() },
            { text: all.type.name, onTap: () => void all.changePapersType() },
          ]}
        />
        <PapersList load={all.load} from="paper" statisticsFrom="备考试卷集列表" />
      </section>
    </Page>
  );
});
