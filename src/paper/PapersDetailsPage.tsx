import { observer } from 'mobx-react-lite';
import { useReducer } from 'react';
import { isEdition } from '@/base/edition';
import { nav, type Route, useController, useUncovered } from '@/platform/nav';
import { type TopicArguments, topicManager } from '@/topic';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { DefaultPage } from '@/ui/defaultPages';
import { Load } from '@/ui/Load';
import { LoadView } from '@/ui/LoadView';
import { Page } from '@/ui/Page';
import { Picture } from '@/ui/Picture';
import { getPaperList, type Paper, type PaperListInfo } from './api';
import { headerBackground } from './header';
import css from './PapersDetailsPage.module.css';
import type { PapersDetailsArguments } from './PapersHomeItemWidget';

class PapersDetailsController {
  readonly set: PapersDetailsArguments;
  readonly load: Load<PaperListInfo>;

  constructor(route: Route) {
    this.set = route.args as PapersDetailsArguments;
    const { collectionId, from } = this.set;
    this.load = new Load((signal) => getPaperList(collectionId, from, signal), route.signal);
    void this.load.start();
  }

  startPaper({ id, rId }: Paper): void {
    const { collectionId } = this.set;
    const paper: TopicArguments = {
      moduleType: 'paper',
      topicPara: { kind: 'paper', id, rId, collectionId },
    };
    nav.push('/topic/readyAnswer', paper);
  }
}

/** The papers of an exam set, with what the student has done of them. */
export default observer(function PapersDetailsPage() {
  const details = useController(PapersDetailsController);
  // A paper may have been begun or submitted meanwhile. What was begun shows without a network too.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useUncovered(() => {
    redraw();
    void details.load.refresh();
  });
  return (
    <Page background={headerBackground} bar={<DefaultAppBar title={details.set.title} />}>
      <Picture name="paper/paper_header_bg" className={css.drawing} />
      <LoadView load={details.load}>
        {({ finish, total, list }) =>
          list.length ? (
            <>
              <p className={css.done}>
                已做套卷：<b>{finish}</b>/{total}
              </p>
              <LinearProgressWidget progress={total < 1 ? 0 : finish / total} />
              <ol className={css.list}>
                {list.map((paper, at) => (
                  <li key={paper.id}>
                    <PaperContentItemWidget
                      at={at}
                      paper={paper}
                      onTap={() => details.startPaper(paper)}
                    />
                  </li>
                ))}
              </ol>
            </>
          ) : (
            <DefaultPage text="当前账号未发现可用内容，可联系老师处理~" />
          )
        }
      </LoadView>
    </Page>
  );
});

const LinearProgressWidget = ({ progress }: { progress: number }) => (
  <div className={css.progress}>
    <span style={{ width: `${Math.min(1, progress) * 100}%` }} />
  </div>
);

function PaperContentItemWidget({ at, paper, onTap }: { at: number; paper: Paper; onTap(): void }) {
  const inProgress = topicManager.isTopicDataCache(
    topicManager.fetchUniqueIdentify('paper', paper.id),
  );
  const isSubmitted = paper.isSubmit === 1;
  return (
    <button type="button" className={css.paper} onClick={onTap}>
      <span className={css.badge} data-done={isSubmitted} data-dark={isEdition('pellin')}>
        <Picture name={`paper/paper_scored_${(at % 6) + 1}`} />
        <b>{String(at + 1).padStart(2, '0')}</b>
      </span>
      <span className={css.text}>
        <span className={css.name}>{paper.name}</span>
        {isSubmitted && !inProgress && (
          <span className={css.score}>
            已做：{paper.finishStatus === 2 ? `${paper.score}分` : '评分中'}
          </span>
        )}
      </span>
      <Picture name="special/special_item_arrow" className={css.arrow} />
      {inProgress && <span className={css.inProgress}>进行中</span>}
    </button>
  );
}
