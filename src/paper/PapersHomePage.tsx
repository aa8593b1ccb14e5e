import { observer } from 'mobx-react-lite';
import { userAppConfigManager } from '@/base/stores';
import { nav, type Route, useController, useUncovered } from '@/platform/nav';
import { Load } from '@/ui/Load';
import { Picture } from '@/ui/Picture';
import { SectionFailure } from '@/ui/SectionFailure';
import { SectionTitle } from '@/ui/SectionTitle';
import { getExamList, type Papers } from './api';
import type { FilterLists } from './PapersAllController';
import { openAllPapers } from './PapersAllPage';
import { PapersHomeItemWidget } from './PapersHomeItemWidget';
import css from './PapersHomePage.module.css';
import { openPapers } from './PapersList';

class PapersHomeController {
  /** What the configuration puts on the tab. */
  readonly paperModule = userAppConfigManager.value?.module?.paperModule ?? [];
  readonly load: Load<Papers[]>;
  /** Kept here, so that the page of all sets asks for them only once. */
  readonly filterLists: FilterLists = { gradeSections: [], paperTypes: [] };

  constructor({ signal }: Route) {
    this.load = new Load(getExamList, signal);
    if (this.paperModule.includes('paper')) void this.load.start();
  }
}

/** The tab "备考": a few exam sets, and the special drills. */
export default observer(function PapersHomePage() {
  const { paperModule, load, filterLists } = useController(PapersHomeController);
  return (
    <div className={css.page}>
      <header className={css.header}>
        <h1>备考专区</h1>
        <Picture name="paper/papers_home_header_logo" />
      </header>
      {paperModule.includes('paper') && (
        <PaperTestPreparation load={load} onShowAll={() => openAllPapers(filterLists)} />
      )}
      <PapersSpecialWidget paperModule={paperModule} />
    </div>
  );
});

interface PaperTestPreparationProps {
  load: Load<Papers[]>;
  onShowAll: () => void;
}

const PaperTestPreparation = observer(({ load, onShowAll }: PaperTestPreparationProps) => {
  useUncovered(() => void load.refresh());
  return (
    <section className={css.sets}>
      <header>
        <SectionTitle>套卷备考</SectionTitle>
        <button type="button" onClick={onShowAll}>
          查看全部
          <Picture name="home/home_test_preparation_right" />
        </button>
      </header>
      <PaperTestPreparationList load={load} />
    </section>
  );
});

const PaperTestPreparationList = observer(({ load }: { load: Load<Papers[]> }) => {
  if (load.state.kind === 'loading') {
    return (
      <div className={css.placeholders}>
        <span />
        <span />
      </div>
    );
  }
  if (load.state.kind === 'failed') {
    return <SectionFailure msg={load.state.msg} onRetry={() => void load.start()} />;
  }
  const sets = load.state.data;
  if (!sets.length) {
    return (
      <div className={css.empty}>
        <Picture name="learn/home_mentor_no_list" />
        暂无内容~
      </div>
    );
  }
  const shown = sets.length > 1 ? [sets[0], sets.at(-1)] : sets;
  return shown.map(
    (papers) =>
      papers && (
        <PapersHomeItemWidget
          key={papers.id}
          papers={papers}
          onTap={() => openPapers(papers, 'paper', '备考tab')}
        />
      ),
  );
});

const specials = [
  {
    key: 'special_spoken',
    title: '听说专项',
    subtitle: '专项练习，精准提升 >',
    picture: 'paper/paper_spoken_special',
    background: 'var(--base-color19)',
    from: [1, 2],
  },
  {
    key: 'special_write',
    title: '笔试专项',
    subtitle: 'AI写作，智能批改 >',
    picture: 'paper/paper_write_special',
    background: 'var(--write-special-gradient)',
    from: [3],
  },
];
const specialHome = '/special/main';

const PapersSpecialWidget = ({ paperModule }: { paperModule: readonly string[] }) => {
  const shown = paperModule.flatMap((key) => specials.find((special) => special.key === key) ?? []);
  if (!shown.length || !nav.has(specialHome)) return null;
  return (
    <section className={css.specials}>
      <SectionTitle>专项突破</SectionTitle>
      <div>
        {shown.map(({ key, title, subtitle, picture, background, from }) => (
          <button
            key={key}
            type="button"
            className={css.special}
            style={{ background }}
            onClick={() => nav.push(specialHome, { from })}
          >
            <b>{title}</b>
            {subtitle}
            <Picture name={picture} />
          </button>
        ))}
      </div>
    </section>
  );
};
