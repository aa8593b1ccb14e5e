import { observer } from 'mobx-react-lite';
import { nav, useController } from '@/platform/nav';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { Page } from '@/ui/Page';
import { Picture } from '@/ui/Picture';
import { headerBackground } from './header';
import { type FilterLists, PapersAllController } from './PapersAllController';
import css from './PapersAllPage.module.css';
import { PapersList } from './PapersList';

export function openAllPapers(lists: FilterLists): void {
  nav.open(<PapersAllPage />, { args: lists });
}

const PapersAllPage = observer(() => {
  const all = useController(PapersAllController);
  return (
    <Page background={headerBackground} bar={<DefaultAppBar title="套卷备考" />}>
      <section className={css.sheet}>
        <div className={css.filter}>
          <PapersTabWidget text={all.grade.name} onTap={() => void all.changePapersGrade()} />
          <PapersTabWidget text={all.type.name} onTap={() => void all.changePapersType()} />
        </div>
        <PapersList load={all.load} from="paper" statisticsFrom="备考试卷集列表" />
      </section>
    </Page>
  );
});

const PapersTabWidget = ({ text, onTap }: { text: string; onTap: () => void }) => (
  <button type="button" onClick={onTap}>
    <span>{text}</span>
    <Picture name="special/special_home_tab_triangle" />
  </button>
);
