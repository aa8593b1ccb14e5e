import { observer } from 'mobx-react-lite';
import type { ReactNode, UIEvent } from 'react';
import { LoadingMark, NetworkError } from './defaultPages';
import type { PagedList } from './PagedList';
import css from './PagedListView.module.css';
import { PullToRefresh, RefreshRing } from './PullToRefresh';

interface Props<T> {
  list: PagedList<T>;
  /** What stands there when the list has nothing. */
  empty: ReactNode;
  children: (item: T, at: number) => ReactNode;
}

/** How far before the end more is asked for. */
const reach = 200;

/** Draws a `PagedList`: pulled down at its top it refreshes, towards its end it loads more. */
export const PagedListView = observer(<T,>({ list, empty, children }: Props<T>) => {
  const { items, state } = list;

  if (!items) {
    return state === 'failed' ? (
      <NetworkError text={list.msg || undefined} onTap={() => void list.refresh()} />
    ) : (
      <LoadingMark />
    );
  }

  const moreWhenNear = ({ currentTarget: box }: UIEvent) => {
    const left = box.scrollHeight - box.clientHeight - box.scrollTop;
    if (left < reach && state === 'open') void list.loadMore();
  };

  return (
    <PullToRefresh
      refreshing={state === 'refreshing'}
      onRefresh={() => void list.refresh()}
      onPullUp={moreWhenNear}
      onScroll={moreWhenNear}
      onWheel={moreWhenNear}
    >
      {items.length ? <div className="columns">{items.map(children)}</div> : empty}
      {state === 'loadingMore' && (
        <p className={css.foot}>
          <RefreshRing spinning />
        </p>
      )}
      {state === 'failed' && (
        <button type="button" className={css.foot} onClick={() => void list.loadMore()}>
          加载失败，请重试
        </button>
      )}
      {state === 'ended' && items.length > 0 && <p className={css.foot}>{list.endText}</p>}
    </PullToRefresh>
  );
}) as <T>(props: Props<T>) => ReactNode;
