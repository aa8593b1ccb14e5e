import { useUncovered } from '@/platform/nav';
import { DefaultPage } from '@/ui/defaultPages';
import { Hills } from '@/ui/Hills';
import type { Load } from '@/ui/Load';
import { LoadView } from '@/ui/LoadView';
import type { Papers } from './api';
import { PapersHomeItemWidget } from './PapersHomeItemWidget';
import css from './PapersList.module.css';

interface Props {
  load: Load<Papers[]>;
  /** Where the sets are opened from: see `PapersHomeItemWidget`. */
  from: string;
  statisticsFrom: string;
}

/** A scrolling list of exam sets. */
export function PapersList({ load, ...origin }: Props) {
  // Another set may be the one that the student has worked on last.
  useUncovered(() => void load.refresh());
  return (
    <div className={`scroller ${css.list}`}>
      <LoadView load={load}>
        {(sets) =>
          sets.length ? (
            <div className="columns">
              {sets.map((papers) => (
                <PapersHomeItemWidget key={papers.id} papers={papers} {...origin} />
              ))}
            </div>
          ) : (
            <DefaultPage image="paper/papers_home_default" text="暂无内容~" />
          )
        }
      </LoadView>
      <Hills />
    </div>
  );
}
