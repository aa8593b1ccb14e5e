/*
 * Loads the exam sets that belong to the `from` of the route's arguments and lists them. The
 * controller starts the request as it is built; `PapersList` then draws the load and refreshes it
 * when the page is uncovered. The title serves twice, as the heading and as the origin that the
 * statistics are told.
 */
import { observer } from 'mobx-react-lite';
import { type Route, useController } from '@/platform/nav';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { Load } from '@/ui/Load';
import { Page } from '@/ui/Page';
import { Picture } from '@/ui/Picture';
import { getSummerPapers, type Papers } from './api';
import css from './PaperSummerPage.module.css';
import { PapersList } from './PapersList';

class PapersSummerController {
  readonly title: string;
  readonly from: string;
  readonly load: Load<Papers[]>;

  constructor({ args, signal }: Route) {
    // Without arguments both become empty texts, and the request still goes out with an empty
    // `from`.
    const { title = '', from = '' } = (args ?? {}) as { title?: string; from?: string };
    this.title = title;
    this.from = from;
    this.load = new Load((loading) => getSummerPapers(from, loading), signal);
    void this.load.start();
  }
}

/** A selection of exam sets for the holidays, under the title that its opener gives. */
export default observer(function PaperSummerPage() {
  const { title, from, load } = useController(PapersSummerController);
  return (
    <Page background="linear-gradient(#cfe6ff, #f8fbff 277px, var(--panel) 277px)">
      <Picture name="paper/paper_summer_header" className={css.drawing} />
      <DefaultAppBar />
      <h1 className={css.title}>{title}</h1>
      <section className={css.sheet}>
        <PapersList load={load} from={from} statisticsFrom={title} />
      </section>
    </Page>
  );
});
