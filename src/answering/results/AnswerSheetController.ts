import type { Reply } from '@/base/http/api';
import type { Route } from '@/platform/nav';
import { Load } from '@/ui/Load';
import type { Session } from '../Session';
import type { SessionFlow } from '../SessionFlow';
import type { ItemAnswer, Part } from './parts';

/** What is answered of the current session, and the ways from there: back to a question, or on. */
export abstract class AnswerSheetController<S extends Session> {
  readonly session: S;
  readonly sheet: Load<{ answers: Part[] }>;
  /** The question that the sheet lies over; none when it follows the last one. */
  readonly question: Route | undefined;

  constructor(
    private readonly flow: SessionFlow<S>,
    private readonly route: Route,
  ) {
    const { session } = flow;
    if (!session) throw new Error('nothing is being answered');
    this.session = session;
    this.question = route.args as Route | undefined;
    this.sheet = new Load((signal) => this.fetch(signal), route.signal);
    void this.sheet.start();
    if (!this.question) route.onBack(() => flow.leave(route));
  }

  protected abstract fetch(signal: AbortSignal): Promise<Reply<{ answers: Part[] }>>;

  /** Takes the student to a part, or to one question of it, if that is allowed. */
  abstract jump(part: Part, item?: ItemAnswer): void;

  /** A part is finished with its last answer. What the session doesn't know never is. */
  isFinished(entry: Part | ItemAnswer): boolean {
    const item = this.session.itemList.find(({ topicId }) => topicId === entry.modelId);
    const slots = item ? this.flow.slotsOf(item) : [];
    if ('id' in entry) return slots.some((slot) => slot.id === entry.id && slot.isFinished());
    return slots.length > 0 && slots.every((slot) => slot.isFinished());
  }

  toSubmit(): void {
    void this.session.store();
    this.question?.close();
    void this.flow.submit(this.route);
  }

  /** Opens a question at one of its steps. Gives false when the session has no such question. */
  protected reopen(entry: Part | ItemAnswer, step?: number): boolean {
    const { session } = this;
    const place = session.placeOf(entry);
    const item = session.itemList[place];
    if (!item) return false;
    session.curPageIndex = place + 1;
    if (step !== undefined) item.curIndex = step;
    void session.store();
    this.question?.close();
    this.flow.showQuestion(this.route, step);
    return true;
  }
}
