import { computed, observableRef } from 'mobx';
import { isSuccess, type Reply, wordsOf } from '@/base/http/api';
import { lifeCycle } from '@/platform/lifeCycle';
import { toast } from './toast';

const freshFor = 30_000;

type State<T> = { kind: 'loading' } | { kind: 'failed'; msg: string } | { kind: 'loaded'; data: T };

interface Options {
  /** The student reads why what stands there couldn't be renewed. */
  tellsFailures?: boolean;
}

/**
 * Something that a page shows once it is there. Loading again replaces what runs, and an older
 * reply never wins over a newer one.
 */
export class Load<T> {
  @observableRef accessor state: State<T> = { kind: 'loading' };
  private running = new AbortController();
  private loadedAt = Number.NEGATIVE_INFINITY;

  constructor(
    private readonly fetch: (signal: AbortSignal) => Promise<Reply<T>>,
    private readonly owner: AbortSignal,
    private readonly options: Options = {},
  ) {}

  @computed get data(): T | undefined {
    return this.state.kind === 'loaded' ? this.state.data : undefined;
  }

  /** From now on loads again when the student comes back to the app and the data may be out of date. */
  keepFresh(): void {
    lifeCycle.listen((front) => {
      if (front && performance.now() - this.loadedAt > freshFor) void this.refresh();
    }, this.owner);
  }

  /** Shows that it loads, then the result. */
  start(): Promise<void> {
    this.state = { kind: 'loading' };
    return this.refresh();
  }

  /** Keeps showing what there is until the new reply has come; a failure then changes nothing. */
  async refresh(): Promise<void> {
    this.running.abort();
    this.running = new AbortController();
    const signal = AbortSignal.any([this.owner, this.running.signal]);
    const reply = await this.fetch(signal);
    if (signal.aborted) return;
    if (isSuccess(reply)) {
      this.loadedAt = performance.now();
      this.state = { kind: 'loaded', data: reply.data };
    } else if (this.state.kind !== 'loaded') this.state = { kind: 'failed', msg: wordsOf(reply) };
    else if (this.options.tellsFailures) toast(reply.msg);
  }
}
