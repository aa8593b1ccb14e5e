import { samplesOf } from '@/platform/recorder/wav';
import type { EvaluateResult } from '../EvaluateResult';
import { answerQuestions } from '../WorkerLine';
import { Evaluation } from './evaluate';
import { Recogniser } from './recogniser';
import type { EvaluateTask } from './task';

export interface Question {
  /** The address of the acoustic model. */
  model: string;
  /** Without it only the recogniser is loaded. */
  recording?: {
    /** Which recording it is. */
    take: number;
    task: EvaluateTask;
    /** What came since the last question, while it runs, */
    parts?: Int16Array[];
    /** or all of it. */
    samples?: Float32Array;
  };
}

declare const __SPEECH_MODEL__: { pieces: string[] };

let opening: Promise<Recogniser> | undefined;
let current: { take: number; evaluation: Evaluation; said: Int16Array[] } | undefined;

answerQuestions(async ({ model, recording }: Question): Promise<EvaluateResult | undefined> => {
  opening ??= open(model);
  const recogniser = await opening;
  if (!recording) return undefined;
  const { take, task, parts = [], samples } = recording;
  if (current?.take !== take) {
    current = { take, evaluation: new Evaluation(recogniser, task), said: [] };
  }
  const { evaluation, said } = current;
  said.push(...parts);
  if (samples) return evaluation.score(samples);
  evaluation.hear(samplesOf(said));
  return undefined;
});

/** In ms. A browser would wait for minutes for a connection that is silent. */
const patience = 60_000;

/** The recogniser asks for whole files of its model; they are put together for it. */
function open(model: string): Promise<Recogniser> {
  const fetchAny = self.fetch;
  let waiting = new AbortController();
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      waiting.abort();
      // A slow phone may ask for the next file later than that.
      waiting = new AbortController();
    }, patience);
  };
  const load: typeof fetch = async (file, options) => {
    wait();
    const reply = await fetchAny(file, { ...options, signal: waiting.signal });
    const counter = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
      transform(piece, controller) {
        wait();
        controller.enqueue(piece);
      },
    });
    return new Response(reply.body?.pipeThrough(counter), reply);
  };
  self.fetch = async (file, options) => {
    const pieces = __SPEECH_MODEL__.pieces.map((piece) => model + piece);
    const parts = pieces.filter((piece) => piece.startsWith(`${file}.`));
    if (!parts.length) return load(file, options);
    const replies: Response[] = [];
    // Each begins when the one before has: pages need the browser's few connections, too.
    for (const part of parts) replies.push(await load(part));
    const missing = replies.find(({ ok }) => !ok);
    return missing ?? new Response(new Blob(await Promise.all(replies.map((each) => each.blob()))));
  };
  return Recogniser.open(model);
}
