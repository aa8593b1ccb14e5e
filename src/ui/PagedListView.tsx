import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useRef } from 'react';
import { LoadingMark, NetworkError } from './defaultPages';
import { Hills } from './Hills';
import type { PagedList } from './PagedList';
import css from './PagedListView.module.css';
import { PullToRefresh, RefreshRing } from './PullToRefresh';

interface Props<T> {
  list: PagedList<T>;
  /** What stands there when the list has nothing. */
  empty: ReactNode;
  children: (item: T, at: number) => ReactNode;
  /** What scrolls along above the items. */
  head?: ReactNode;
  /** How the items stand. */
  className?: string;
  onScroll?: (top: number) => void;
  /** Whether the end of the list says when it was last updated. */
  isDated?: boolean;
}

/** How far before the end more is asked for. */
const reach = 200;

/** A list on a hidden tab has no height, and waits. */
const isNearEnd = ({ clientHeight, scrollHeight, scrollTop }: HTMLElement) =>
  clientHeight > 0 && scrollHeight - clientHeight - scrollTop < reach;

/** Draws a `PagedList`: pulled down at its top it refreshes, towards its end it loads more. */
export const PagedListView = observer(
  <T,>({ list, empty, children, head, className = 'columns', onScroll, isDated }: Props<T>) => {
    const { items, state } = list;

    const column = useRef<HTMLDivElement>(null);

    // What doesn't fill the screen can't be scrolled to ask for more.
    useEffect(() => {
      const box = column.current;
      if (!box || !items?.length || state !== 'open') return;
      const observer = new ResizeObserver(() => {
        if (isNearEnd(box)) void list.loadMore({ isAsked: false });
      });
      observer.observe(box);
      return () => observer.disconnect();
    }, [list, items, state]);

    return (
      <PullToRefresh
        refreshing={items !== undefined && state === 'refreshing'}
        onRefresh={() => void list.refresh()}
        ref={column}
        onScroll={({ currentTarget: box }) => {
          // Below another page, a list scrolls when the screen grows: nobody asks then.
          const isAsked = !box.closest('[inert]');
          if (state === 'open' && isNearEnd(box)) void list.loadMore({ isAsked });
          onScroll?.(box.scrollTop);
        }}
      >
        {head && <div className={css.head}>{head}</div>}
        {items ? (
          <>
            {items.length ? <div className={className}>{items.map(children)}</div> : empty}
            <Foot list={list} isDated={isDated} />
            <Hills />
          </>
        ) : state === 'failed' ? (
          <NetworkError text={list.msg} onTap={() => void list.refresh()} />
        ) : (
          <LoadingMark />
        )}
      </PullToRefresh>
    );
  },
) as <T>(props: Props<T>) => ReactNode;

const Foot = observer(<T,>({ list, isDated }: Pick<Props<T>, 'list' | 'isDated'>) => {
  if (list.state === 'loadingMore') {
    return (
      <p className={css.foot}>
        <RefreshRing spinning />
      </p>
    );
  }
  if (list.state === 'failed') {
    return (
      <button type="button" className={css.foot} onClick={() => void list.loadMore()}>
        加载失败，请重试
      </button>
    );
  }
  if (!list.isWhole || !list.items?.length) return null;
  return (
    <p className={css.foot}>
      {list.endText}
      {isDated && <span>上次更新时间： {clock.format(list.updatedAt)}</span>}
    </p>
  );
});

const clock = new Intl.DateTimeFormat('sv', { timeStyle: 'short' });
