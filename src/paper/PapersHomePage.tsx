/*
 * Builds the tab from the configured modules: a preview of exam sets if "paper" is among them, and
 * the cards of the drills. The controller reads the configuration once, starts the load only when
 * the preview is to be shown, and keeps the filter lists that go along to the page of all sets.
 * The preview draws waiting, failure and data itself.
 */
import { observer } from 'mobx-react-lite';
import { userAppConfigManager } from '@/base/stores';
import { type Route, useController, useUncovered } from '@/platform/nav';
import { Hills } from '@/ui/Hills';
import { Load } from '@/ui/Load';
import { Picture } from '@/ui/Picture';
import { SectionFailure } from '@/ui/SectionFailure';
import { SectionHead } from '@/ui/SectionTitle';
import { TabTitle } from '@/ui/TabTitle';
import { getExamList, type Papers } from './api';
import type { FilterLists } from './PapersAllController';
import { openAllPapers } from './PapersAllPage';
import { PapersHomeItemWidget } from './PapersHomeItemWidget';
import css from './PapersHomePage.module.css';
import { PapersSpecialWidget } from './PapersSpecialWidget';

class PapersHomeController {
  /** What the configuration puts on the tab. */
  readonly paperModule = userAppConfigManager.value?.module?.paperModule ?? [];
  /**
   * Needs `paperModule` above it, as fields are set in the order they are written. Both are ready
   * before the body of the constructor runs.
   */
  readonly hasPapers = this.paperModule.includes('paper');
  readonly load: Load<Papers[]>;
  /** Kept here, so that the page of all sets asks for them only once. */
  readonly filterLists: FilterLists = { gradeSections: [], paperTypes: [] };

  constructor({ signal }: Route) {
    // Built even if it isn't started, so that the field is set in either case.
    this.load = new Load(getExamList, signal);
    if (this.hasPapers) void this.load.start();
  }
}

/** The tab "备考": a few exam sets, the way to all of them, and the ways to the drills. */
export default observer(function PapersHomePage() {
  const { paperModule, hasPapers, load, filterLists } = useController(PapersHomeController);
  return (
    <div className={`scroller ${css.page}`}>
      <header className={css.header}>
        <TabTitle>备考专区</TabTitle>
        <Picture name="paper/papers_home_header_logo" />
      </header>
      {hasPapers && (
        <PaperTestPreparation load={load} onShowAll={() => openAllPapers(filterLists)} />
      )}
      <PapersSpecialWidget paperModule={paperModule} />
      <Hills />
    </div>
  );
});

interface PaperTestPreparationProps {
  load: Load<Papers[]>;
  onShowAll: () => void;
}

const PaperTestPreparation = observer(({ load, onShowAll }: PaperTestPreparationProps) => {
  // Called here and not in the page, so that without "paper" in the configuration no refresh
  // touches the load that was left unstarted.
  useUncovered(() => void load.refresh());
  return (
    <section className={css.sets}>
      <SectionHead title="套卷备考" onShowAll={onShowAll} />
      <PaperTestPreparationList load={load} />
    </section>
  );
});

/**
 * Reads the state in an observer of its own, so that a change of it needn't draw the heading
 * again.
 */
const PaperTestPreparationList = observer(({ load }: { load: Load<Papers[]> }) => {
  if (load.state.kind === 'loading') {
    return (
      <div className={`columns ${css.cards}`}>
        <span className={css.place} />
        <span className={css.place} />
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
  // Keeps the first and the last set: of A, B and C it shows A and C, of A and B both. The check
  // of the length keeps a single set from standing there twice, with the same key.
  const shown = sets.length > 1 ? [...sets.slice(0, 1), ...sets.slice(-1)] : sets;
  return (
    <div className={`columns ${css.cards}`}>
      {shown.map((papers) => (
        <PapersHomeItemWidget
          key={papers.id}
          papers={papers}
          from="paper"
          statisticsFrom="备考tab"
        />
      ))}
    </div>
  );
});
