import '@/platform/olderWebViews';

interface Question<Asked> {
  id: number;
  question: Asked;
}

interface Reply<Answer> {
  id: number;
  answer?: Answer;
  error?: string;
}

/** In ms. A browser would wait for minutes for a worker's code that never comes. */
const patience = 60_000;

/**
 * Questions to a worker. One that fails is replaced: its memory may be used up. So is one that never
 * starts.
 */
export class WorkerLine<Asked, Answer> {
  private worker?: Worker;
  private readonly waiting = new Map<number, (reply: Reply<Answer>) => void>();
  private questions = 0;

  constructor(private readonly start: () => Worker) {}

  get isOpen(): boolean {
    return this.worker !== undefined;
  }

  get isBusy(): boolean {
    return this.waiting.size > 0;
  }

  /** What is handed over is gone here. */
  async ask(question: Asked, handedOver: Transferable[] = []): Promise<Answer> {
    this.worker ??= this.open();
    const id = this.questions++;
    this.worker.postMessage({ id, question } satisfies Question<Asked>, handedOver);
    const { answer, error } = await new Promise<Reply<Answer>>((resolve) =>
      this.waiting.set(id, resolve),
    );
    if (error === undefined) return answer as Answer;
    throw new Error(error);
  }

  /** Whoever still waits for an answer gets the error. The next question starts another worker. */
  end(error: string): void {
    this.worker?.terminate();
    this.worker = undefined;
    for (const [id, answer] of this.waiting) answer({ id, error });
    this.waiting.clear();
  }

  private open(): Worker {
    const worker = this.start();
    const fail = (error: string) => {
      if (worker === this.worker) this.end(error);
    };
    const start = setTimeout(() => fail('the worker never started'), patience);
    worker.onmessage = ({ data }: MessageEvent<Reply<Answer>>) => {
      clearTimeout(start);
      if (data.error !== undefined) return fail(data.error);
      this.waiting.get(data.id)?.(data);
      this.waiting.delete(data.id);
    };
    worker.onerror = ({ message }) => fail(message || 'the worker ended');
    return worker;
  }
}

/** The worker's side. */
export function answerQuestions<Asked, Answer>(answer: (question: Asked) => Promise<Answer>): void {
  self.onmessage = async ({ data: { id, question } }: MessageEvent<Question<Asked>>) => {
    const reply: Reply<Answer> = { id };
    try {
      reply.answer = await answer(question);
    } catch (error) {
      // A library may be one long line, which it puts into its errors.
      reply.error = String(error).slice(0, 200);
    }
    self.postMessage(reply);
  };
  // It has started.
  self.postMessage({ id: -1 } satisfies Reply<Answer>);
}
