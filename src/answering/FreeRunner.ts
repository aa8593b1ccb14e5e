import { lifeCycle } from '@/platform/lifeCycle';
import { PageRunner, type RunnerHost } from './PageRunner';

interface FreeHost extends RunnerHost {
  /** The part that the student is on, from 1. The place is stored. */
  item: RunnerHost['item'] & { curIndex: number };
  /** How many parts the question has. */
  count: number;
  /** Leads on to what follows this question. */
  next(): void;
  /** Leads back to the question before, if the student can go there. */
  previous(): void;
}

/** Lets the student move freely through the parts of a question, and beyond them to its neighbours. */
export class FreeRunner extends PageRunner<FreeHost> {
  constructor(host: FreeHost) {
    super(host);
    // Whoever left it backwards comes back to its beginning.
    host.item.curIndex = Math.max(1, host.item.curIndex);
    lifeCycle.listen((front) => {
      if (front) this.goOn();
    }, host.signal);
  }

  /** The part on the page, from 0. */
  get place(): number {
    const { item, count } = this.host;
    return Math.min(Math.max(1, item.curIndex), count) - 1;
  }

  /** Shows a part, by its place; the places before the first and behind the last one lead away. */
  toPart(place: number): void {
    if (this.host.signal.aborted) return;
    this.host.item.curIndex = place + 1;
    this.goOn();
  }

  protected async perform(): Promise<void> {
    const { item, count } = this.host;
    const isBefore = item.curIndex < 1;
    if (isBefore) item.curIndex = 1;
    this.host.store();
    if (isBefore) this.host.previous();
    else if (item.curIndex > count) this.host.next();
  }

  /** Nothing runs here that the student could miss. */
  protected override async toBackground(): Promise<void> {
    this.host.store();
  }
}
