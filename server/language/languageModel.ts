/**
 * Knows how English goes on: the decoder of the recogniser that takes dictation. When it hears nothing,
 * it only has the words before to go by.
 */
import { readFileSync } from 'node:fs';
import { env, InferenceSession, Tensor } from 'onnxruntime-web';
import { dictationFiles } from '../../scripts/dictationModel.ts';
import { silence } from './silence.ts';

export type Past = Record<string, Tensor>;

// More threads would hold up each other on a busy server.
env.wasm.numThreads = 1;
const decoder = await InferenceSession.create(new Uint8Array(readFileSync(dictationFiles.decoder)));
const nothingHeard = new Tensor(
  'float32',
  silence.map((value) => value / 100),
  [1, 1, silence.length],
);

const noPast: Past = Object.fromEntries(
  decoder.inputMetadata.flatMap((input) => {
    if (!input.isTensor || !input.name.startsWith('past')) return [];
    const [, heads, , width] = input.shape as number[];
    return [[input.name, new Tensor('float32', [], [0, heads ?? 0, 1, width ?? 0])]];
  }),
);

let running: Promise<unknown> = Promise.resolve();

/** Reads rows of tokens at once, each after the same first `length` tokens of a past. */
export function decode(...what: Parameters<typeof run>): ReturnType<typeof run> {
  // The runtime fails when it is asked again before it has answered.
  const result = running.then(() => run(...what));
  running = result.catch(() => {});
  return result;
}

async function run(rows: number[][], past = noPast, length = 0) {
  const longest = Math.max(...rows.map((row) => row.length));
  const tokens = new BigInt64Array(rows.length * longest);
  for (const [at, row] of rows.entries()) tokens.set(row.map(BigInt), at * longest);
  const output = await decoder.run({
    input_ids: new Tensor('int64', tokens, [rows.length, longest]),
    encoder_hidden_states: repeat(nothingHeard, rows.length),
    use_cache_branch: new Tensor('bool', [length > 0]),
    ...(length ? cut(past, length, rows.length) : noPast),
  });
  const present = Object.keys(noPast).map((name) => [
    name,
    // What was heard stays the same, and is only told once.
    length && name.includes('encoder')
      ? past[name]
      : output[name.replace('past_key_values', 'present')],
  ]);
  return {
    logits: new Logits(output.logits as Tensor),
    past: Object.fromEntries(present) as Past,
  };
}

/** How likely the model finds each token after those of a row. */
export class Logits {
  constructor(private readonly tensor: Tensor) {}

  after(row: number, at: number): Next {
    const [, length = 0, size = 0] = this.tensor.dims;
    const start = (row * length + at) * size;
    return new Next((this.tensor.data as Float32Array).subarray(start, start + size));
  }
}

/** What may come next at one place. */
export class Next {
  private total?: number;

  constructor(private readonly scores: Float32Array) {}

  /** The logarithm of how likely a token is. */
  weigh(token: number): number {
    this.total ??= logSum(this.scores);
    return (this.scores[token] as number) - this.total;
  }
}

/** With plain loops, for it runs over millions of numbers. */
function logSum(scores: Float32Array): number {
  let top = -Infinity;
  for (let at = 0; at < scores.length; at++) top = Math.max(top, scores[at] as number);
  let total = 0;
  for (let at = 0; at < scores.length; at++) {
    const score = (scores[at] as number) - top;
    // What is thousands of times less likely hardly counts.
    if (score > -10) total += Math.exp(score);
  }
  return top + Math.log(total);
}

/** The beginning of a past, for several rows. */
function cut(past: Past, length: number, rows: number): Past {
  const parts = Object.entries(past).map(([name, tensor]) => {
    // What was heard belongs to all of the text.
    if (name.includes('encoder')) return [name, repeat(tensor, rows)];
    const [, heads = 0, whole = 0, width = 0] = tensor.dims;
    const data = tensor.data as Float32Array;
    const kept = new Float32Array(heads * length * width);
    for (let head = 0; head < heads; head++) {
      const start = head * whole * width;
      kept.set(data.subarray(start, start + length * width), head * length * width);
    }
    return [name, repeat(new Tensor('float32', kept, [1, heads, length, width]), rows)];
  });
  return Object.fromEntries(parts);
}

function repeat({ data, dims: [, ...dims] }: Tensor, rows: number): Tensor {
  const all = new Float32Array(rows * data.length);
  for (let row = 0; row < rows; row++) all.set(data as Float32Array, row * data.length);
  return new Tensor('float32', all, [rows, ...dims]);
}
