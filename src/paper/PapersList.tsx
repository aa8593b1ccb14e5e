import { DefaultPage } from '@/ui/defaultPages';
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
export const PapersList = ({ load, ...origin }: Props) => (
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
  </div>
);
