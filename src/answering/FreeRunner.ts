import { debugLog } from '@/base/debugLog';
import { lifeCycle } from '@/platform/lifeCycle';
import { PageRunner, type RunnerPage } from './PageRunner';

interface FreePage extends RunnerPage {
  /** The part that the student is on, from 1. The place is stored. */
  item: RunnerPage['item'] & { curIndex: number };
  /** How many parts the question has. */
  count: number;
  /** Leads on to what follows this question. */
  next(): void;
  /** Leads back to the question before, if the student can go there. */
  previous(): void;
}

/** Lets the student move freely through the parts of a question, and beyond them to its neighbours. */
export class FreeRunner extends PageRunner<FreePage> {
  constructor(page: FreePage) {
    super(page);
    // Whoever left it backwards comes back to its beginning.
    page.item.curIndex = Math.max(1, page.item.curIndex);
    lifeCycle.listen((front) => {
      if (front) this.proContinue();
    }, page.signal);
  }

  /** The part on the page, from 0. */
  get place(): number {
    const { item, count } = this.page;
    return Math.min(Math.max(1, item.curIndex), count) - 1;
  }

  /** Shows a part, by its place; the places before the first and behind the last one lead away. */
  toPart(place: number): void {
    if (this.page.signal.aborted) return;
    this.page.item.curIndex = place + 1;
    this.proContinue();
  }

  protected async perform(): Promise<void> {
    const { item, count } = this.page;
    const isBefore = item.curIndex < 1;
    if (isBefore) item.curIndex = 1;
    this.page.store();
    if (isBefore) this.page.previous();
    else if (item.curIndex > count) this.page.next();
  }

  protected async fail(error: unknown): Promise<void> {
    debugLog(error, 'error');
  }

  /** Nothing runs here that the student could miss. */
  protected override async toBackground(): Promise<void> {
    this.page.store();
  }
}
