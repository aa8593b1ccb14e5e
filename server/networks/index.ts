/**
 * Small networks that read English: `grammar.onnx` knows what is wrong in an essay, `situations.onnx` what a
 * child tells. README.md says how they were taught.
 */
import { readFileSync } from 'node:fs';
import { env, InferenceSession, Tensor } from 'onnxruntime-web';

// More threads would hold up each other on a busy server.
env.wasm.numThreads = 1;

export type Network = (input: Record<string, number[]>) => Promise<Float32Array>;

export async function load(name: 'grammar' | 'situations'): Promise<Network> {
  const file = readFileSync(new URL(`${name}.onnx`, import.meta.url));
  const session = await InferenceSession.create(new Uint8Array(file));
  const [output = ''] = session.outputNames;
  let running: Promise<unknown> = Promise.resolve();
  return (input) => {
    const tensors = Object.entries(input).map(([key, numbers]) => [
      key,
      new Tensor('int32', Int32Array.from(numbers)),
    ]);
    // The runtime fails when it is asked again before it has answered.
    const result = running.then(() => session.run(Object.fromEntries(tensors)));
    running = result.catch(() => {});
    return result.then((found) => found[output]?.data as Float32Array);
  };
}

export const linesOf = (file: string): string[] =>
  readFileSync(new URL(file, import.meta.url), 'utf8')
    .trimEnd()
    .split('\n');

const pieces = new Map(linesOf('pieces.txt').map((piece, at) => [piece, at]));
const longest = Math.max(...[...pieces.keys()].map((piece) => piece.length));
const numberOf = (piece: string) => pieces.get(piece) ?? (pieces.get('[UNK]') as number);
/** What stands at the beginning of a text, and after each part. */
export const [start, end] = [numberOf('[CLS]'), numberOf('[SEP]')];

/** A text in the longest pieces that the networks know: "Silkworms!" is "silk", "##worm", "##s" and "!". */
export function piecesOf(text: string): number[] {
  const parts =
    text
      .toLowerCase()
      .replaceAll('’', "'")
      .match(/[a-z\d]+|[^a-z\d\s]/g) ?? [];
  return parts.flatMap((part) => {
    const found: number[] = [];
    for (let from = 0, to = 0; from < part.length; from = to) {
      const mark = from ? '##' : '';
      to = Math.min(part.length, from + longest);
      while (to > from + 1 && !pieces.has(mark + part.slice(from, to))) to -= 1;
      found.push(numberOf(mark + part.slice(from, to)));
    }
    return found;
  });
}
