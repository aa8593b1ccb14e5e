/*
 * Ties a page to the question that is current when the page is built, and keeps that one even if
 * the session moves on. Subclasses bring the runner, which gets its signal, its saving and its way
 * out through `host`.
 */
import type { Route } from '@/platform/nav';
import { showDiagnostics } from './diagnostics';
import type { PageRunner, RunnerHost } from './PageRunner';
import type { Session } from './Session';
import type { SessionFlow } from './SessionFlow';

/** What every page of a question stands on: the session, the current question, and the ways from it. */
export abstract class AnsweringController<S extends Session, Item extends S['itemList'][number]> {
  readonly session: S;
  readonly item: Item;
  abstract readonly runner: PageRunner;

  constructor(
    private readonly flow: SessionFlow<S>,
    protected readonly route: Route,
  ) {
    const { session } = flow;
    if (!session?.curItem) throw new Error('no question is being answered');
    this.session = session;
    this.item = session.curItem as Item;
    // The subclass sets `runner` only after this constructor, so it is looked up when the student
    // goes back, not here.
    route.onBack(() => void this.runner.toBack());
  }

  feedback(): Promise<void> {
    return this.runner.talk(async () => {
      await showDiagnostics(this.session.aboutQuestion());
      return 'continue';
    });
  }

  /** What a runner needs of this page. */
  protected get host(): RunnerHost & { item: Item; uniqueIdentify: string } {
    const { flow, session, item, route } = this;
    return {
      item,
      signal: route.signal,
      store: () => void session.store(),
      leave: () => flow.leave(route),
      uniqueIdentify: session.uniqueIdentify,
    };
  }
}
