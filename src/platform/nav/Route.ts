import type { ReactNode } from 'react';
import type { Navigator } from './Navigator';

/**
 * What a route is: a page covers the screen, everything else lies over the page below it. One that is
 * busy only takes the back key, for a work on that page. The pages of a session, such as a paper or a
 * conversation, carry a kind: they can be removed together.
 */
export interface RouteOptions {
  name?: string;
  args?: unknown;
  layer?: 'page' | 'dialog' | 'sheet' | 'menu' | 'busy';
  kind?: string;
  /** The page leads on by itself, so what is said meanwhile is meant for the next one. */
  isPassage?: boolean;
  /** A page slides in over the one below, unless it says so or takes another one's place. */
  transition?: 'none';
  /** Whether the back key may close the route; yes unless it is false. */
  cancelable?: boolean;
  /** The colour over what lies below a dialog, a sheet or a menu. */
  barrier?: string;
  /** Whether a tap beside the view closes it. */
  barrierCloses?: boolean;
}

let count = 0;

/** One page, dialog, sheet or menu on the stack. It closes or replaces only itself, and only once. */
export class Route<Result = unknown> {
  readonly id = ++count;
  /** What the route was closed with; nothing when the back key or a reset ended it. */
  readonly result: Promise<Result | undefined>;
  /** Whether the route is on the stack. */
  isOpen = true;
  private readonly ending = new AbortController();
  private settle: (result?: unknown) => void = () => {};
  private readonly controllers = new Map<unknown, unknown>();
  private readonly uncovered = new Set<() => void>();
  private backHandler?: () => void;

  constructor(
    readonly view: ReactNode,
    readonly options: RouteOptions,
    private readonly owner: Pick<Navigator, 'remove' | 'exchange'>,
  ) {
    this.result = new Promise((resolve) => {
      this.settle = resolve as typeof this.settle;
    });
  }

  /** Aborts when the route closes or its view breaks: whatever the page waits for hangs on it. */
  get signal(): AbortSignal {
    return this.ending.signal;
  }

  get layer() {
    return this.options.layer ?? 'page';
  }

  get args(): unknown {
    return this.options.args;
  }

  close(result?: Result): void {
    if (!this.isOpen) return;
    this.owner.remove(this as Route);
    this.end(result);
  }

  /** Puts another page in this one's place. */
  replaceWith(next: Route): void {
    if (!this.isOpen) {
      next.end();
      return;
    }
    this.owner.exchange(this as Route, next);
    this.end();
  }

  /** Called by the stack only. */
  end(result?: Result): void {
    if (!this.isOpen) return;
    this.isOpen = false;
    this.ending.abort();
    this.settle(result);
  }

  /** Called when the view is broken: nothing goes on behind it, and the back key closes it. */
  fail(): void {
    this.ending.abort();
    this.backHandler = undefined;
  }

  /** The controller of this page: made on first use, found again afterwards, ended with the route. */
  controller<T>(type: new (route: Route) => T): T {
    let found = this.controllers.get(type) as T | undefined;
    if (!found) {
      found = new type(this as Route);
      this.controllers.set(type, found);
    }
    return found;
  }

  /** Runs `work` each time whatever lay over this route has closed, dialogs included. */
  onUncover(work: () => void, signal: AbortSignal = this.signal): void {
    this.uncovered.add(work);
    signal.addEventListener('abort', () => this.uncovered.delete(work), { once: true });
  }

  uncover(): void {
    for (const work of [...this.uncovered]) work();
  }

  /** Hands the back key to the page: it decides itself whether it closes. */
  onBack(handler: (() => void) | undefined): void {
    this.backHandler = handler;
  }

  /** Whether the route has dealt with the back key by itself. */
  takesBack(): boolean {
    this.backHandler?.();
    return (
      this.backHandler !== undefined || (this.options.cancelable === false && !this.signal.aborted)
    );
  }
}
