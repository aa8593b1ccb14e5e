import { observable, observableRef } from 'mobx';
import { isSuccess, type Reply, wordsOf } from '@/base/http/api';
import { toast } from './toast';

interface Options<T> {
  /** Asks for a page, from 1. Some lists go on from the last of the items `before` it. */
  fetch: (page: number, signal: AbortSignal, before: readonly T[]) => Promise<Reply<T[]>>;
  /** A page that holds less is the last one. Without it only an empty page ends the list. */
  pageSize?: number;
  /** Tells the items apart. One that has moved on to the next page meanwhile stands once. */
  keyOf: (item: T) => unknown;
  /** The server says itself how the list ends. */
  namesEnd?: boolean;
}

const usualEnd = '没有更多数据';

/**
 * A list that comes page by page. The page number moves on success only, so a failure leaves no
 * gap; a refresh starts again at page 1 and drops whatever else is on its way.
 */
export class PagedList<T> {
  /** Nothing until the first page has come. */
  @observableRef accessor items: readonly T[] | undefined;
  /** What runs, or how the last request left the list. */
  @observable accessor state:
    | 'refreshing'
    | 'renewing'
    | 'loadingMore'
    | 'open'
    | 'ended'
    | 'failed' = 'open';
  /** Whether what is shown goes to the end. */
  isWhole = false;
  /** What the server said of the last failure. */
  msg = '';
  /** What stands below the last item. */
  endText = '';
  /** When the server last sent something. */
  updatedAt = 0;
  private nextPage = 1;
  /** What has come of a list that starts again. The old one stands until there is enough. */
  private renewed: readonly T[] | undefined;
  private enough = 0;
  private running = new AbortController();

  constructor(
    private readonly options: Options<T>,
    private readonly owner: AbortSignal,
  ) {}

  async refresh(enough = 0): Promise<void> {
    this.nextPage = 1;
    this.renewed = [];
    this.enough = enough;
    this.state = enough ? 'renewing' : 'refreshing';
    await this.load();
  }

  /**
   * Asks again for all that is shown: whoever comes back to the list finds their place, and nothing
   * moves under a finger meanwhile.
   */
  renew(): Promise<void> {
    const { items = [], isWhole } = this;
    return this.refresh(items.length + Number(isWhole));
  }

  /** Only a student who asked for more reads that there was nothing. */
  async loadMore({ isAsked = true } = {}): Promise<void> {
    if (!this.items || !['open', 'failed'].includes(this.state)) return;
    this.state = 'loadingMore';
    await this.load(isAsked);
  }

  private async load(isAsked = false): Promise<void> {
    this.running.abort();
    this.running = new AbortController();
    const signal = AbortSignal.any([this.owner, this.running.signal]);
    const page = this.nextPage;
    const { fetch, keyOf, pageSize = 1, namesEnd } = this.options;
    const before = () => this.renewed ?? this.items ?? [];
    const reply = await fetch(page, signal, before());
    if (signal.aborted) return;
    if (!isSuccess(reply)) {
      this.msg = wordsOf(reply);
      this.state = 'failed';
      if (this.items) toast(reply.msg);
      return;
    }
    const { data } = reply;
    // The page may have changed the list meanwhile.
    const known = new Set(before().map(keyOf));
    const items = [...before(), ...data.filter((item) => !known.has(keyOf(item)))];
    const isLast = data.length < pageSize;
    this.nextPage = page + 1;
    if (items.length < this.enough && !isLast) {
      this.renewed = items;
      return this.load(isAsked);
    }
    this.items = items;
    this.renewed = undefined;
    this.enough = 0;
    this.isWhole = isLast;
    this.updatedAt = Date.now();
    const end = page > 1 && namesEnd ? reply.msg : '';
    this.endText = end || `${usualEnd}了`;
    this.state = isLast ? 'ended' : 'open';
    if (isAsked && !data.length) toast(end || usualEnd);
  }
}
