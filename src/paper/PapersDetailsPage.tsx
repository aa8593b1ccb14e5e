/*
 * Lists the papers of one exam set with the student's progress and opens the one that is tapped.
 * The controller takes the set from the route's arguments and loads its papers by the collection
 * id and `from`. Progress has two sources: the attempt in the server's reply, and `isPaperBegun`,
 * which is asked again at each render. Both are brought up to date when the page is uncovered.
 */
import { observer } from 'mobx-react-lite';
import { useReducer } from 'react';
import { type Route, useController, useUncovered } from '@/platform/nav';
import { isPaperBegun, openPaper } from '@/topic';
import { DoneCount } from '@/ui/DoneCount';
import { DefaultPage } from '@/ui/defaultPages';
import { Hills } from '@/ui/Hills';
import { Load } from '@/ui/Load';
import { LoadView } from '@/ui/LoadView';
import { NumberedRow } from '@/ui/NumberedRow';
import { ToDoPage } from '@/ui/ToDoPage';
import { getPaperList, type Paper, type PaperListInfo } from './api';
import css from './PapersDetailsPage.module.css';
import type { PapersDetailsArguments } from './PapersHomeItemWidget';

class PapersDetailsController {
  readonly set: PapersDetailsArguments;
  readonly load: Load<PaperListInfo>;

  constructor(route: Route) {
    // A jump from the server may lack them.
    const {
      collectionId = 0,
      title = '',
      from = '',
    } = (route.args ?? {}) as Partial<PapersDetailsArguments>;
    // What was missing is now 0 or an empty text, so the request goes out in that case too.
    this.set = { collectionId, title, from };
    this.load = new Load((signal) => getPaperList(collectionId, from, signal), route.signal);
    void this.load.start();
  }

  startPaper({ id, rId }: Paper): void {
    const { collectionId } = this.set;
    openPaper({ moduleType: 'paper', topicPara: { kind: 'paper', id, rId, collectionId } });
  }
}

/** The papers of an exam set, with what the student has done of them. */
export default observer(function PapersDetailsPage() {
  const details = useController(PapersDetailsController);
  // A paper may have been begun or submitted meanwhile. What was begun shows without a network too.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // The count itself is never read: a new number makes React render, and the render asks
  // `isPaperBegun` again. It doesn't wait for the refresh, whose outcome has no bearing on that
  // mark.
  useUncovered(() => {
    redraw();
    void details.load.refresh();
  });
  // `finish` and `total` are the server's own numbers and aren't counted from `list`. Whether the
  // empty page appears depends on `list` alone, even if `total` is above 0.
  return (
    <ToDoPage title={details.set.title}>
      <LoadView load={details.load}>
        {({ finish, total, list }) =>
          list.length ? (
            <>
              <DoneCount label="已做套卷" finish={finish} total={total} />
              <div className={`scroller ${css.list}`}>
                <ol className="columns">
                  {list.map((paper, at) => (
                    <li key={paper.id}>
                      <NumberedRow
                        at={at}
                        title={paper.name}
                        attempt={paper}
                        isDoing={isPaperBegun('paper', paper.id)}
                        onTap={() => details.startPaper(paper)}
                      />
                    </li>
                  ))}
                </ol>
                <Hills />
              </div>
            </>
          ) : (
            <DefaultPage text="当前账号未发现可用内容，可联系老师处理~" />
          )
        }
      </LoadView>
    </ToDoPage>
  );
});
