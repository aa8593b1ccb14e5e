import { Statistics } from '@/base/Statistics';
import { nav } from '@/platform/nav';
import { DefaultPage } from '@/ui/defaultPages';
import type { Load } from '@/ui/Load';
import { LoadView } from '@/ui/LoadView';
import type { Papers } from './api';
import { PapersHomeItemWidget } from './PapersHomeItemWidget';
import css from './PapersList.module.css';

interface Props {
  load: Load<Papers[]>;
  /** What the server is told of the list that a set was opened from, and what the statistics are. */
  from: string;
  statisticsFrom: string;
}

/** A scrolling list of exam sets. */
export const PapersList = ({ load, from, statisticsFrom }: Props) => (
  <div className={css.list}>
    <LoadView load={load}>
      {(sets) =>
        sets.length ? (
          sets.map((papers) => (
            <PapersHomeItemWidget
              key={papers.id}
              papers={papers}
              onTap={() => openPapers(papers, from, statisticsFrom)}
            />
          ))
        ) : (
          <DefaultPage image="paper/papers_home_default" text="暂无内容~" />
        )
      }
    </LoadView>
  </div>
);

/** The arguments of "/paper/papers_details". */
export interface PapersDetailsArguments {
  collectionId: number;
  title: string;
  from: string;
}

export function openPapers({ id, name }: Papers, from: string, statisticsFrom: string): void {
  Statistics.onEvent('stu_main_paper', { from: statisticsFrom });
  const details: PapersDetailsArguments = { collectionId: id, title: name, from };
  nav.push('/paper/papers_details', details);
}
