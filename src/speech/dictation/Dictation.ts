/**
 * Writes down English speech with the small recogniser "Moonshine base". Runs wherever the ONNX
 * runtime does: in the app's worker, and in Node for the measuring script and the tests.
 */
import tokenizer from 'llama-tokenizer-js';
import { env, InferenceSession, Tensor } from 'onnxruntime-web/wasm';
import { sampleRate } from '@/platform/recorder/wav';
import { findSpeech, quietestMoment } from '../engine/voiceActivity';

export interface Dictated {
  /** Empty when no English was understood. */
  text: string;
  /** How sure the recogniser is of it, from 0 to 1. */
  sureness: number;
}

/** The web assembly that runs the model, and the model's two parts. */
export type DictationFiles = Record<'runtime' | 'encoder' | 'decoder', Uint8Array<ArrayBuffer>>;

type Tensors = Record<string, Tensor>;

export class Dictation {
  private constructor(
    private readonly encoder: InferenceSession,
    private readonly decoder: InferenceSession,
  ) {}

  static async open({ runtime, encoder, decoder }: DictationFiles): Promise<Dictation> {
    env.wasm.wasmBinary = runtime;
    // More threads need a page that is isolated from other hosts, and save only a third of the time.
    env.wasm.numThreads = 1;
    const dictation = new Dictation(
      await InferenceSession.create(encoder),
      await InferenceSession.create(decoder),
    );
    // The first time takes longest, and nobody waits for it yet.
    await dictation.hearPiece(new Float32Array(sampleRate), []);
    return dictation;
  }

  /** An expected sentence is taken when it fits the sound nearly as well as what was heard. */
  async hear(samples: Float32Array, expected: readonly string[] = []): Promise<Dictated> {
    const speech = withoutSilence(samples);
    if (!speech.length) return nothing;
    const dictated = await this.hearSpeech(speech, expected);
    // It often ends a short sentence with a comma, or with nothing.
    return { ...dictated, text: dictated.text.replace(/(\w)[,;:-]?$/, '$1.') };
  }

  private async hearSpeech(speech: Float32Array, expected: readonly string[]): Promise<Dictated> {
    if (speech.length <= longest) return this.hearPiece(speech, expected);
    const middle = longest / 2 + quietestMoment(speech.subarray(longest / 2, longest));
    const first = await this.hearPiece(speech.subarray(0, middle), []);
    const rest = await this.hearSpeech(speech.subarray(middle), []);
    const text = `${first.text} ${rest.text}`.trim();
    const share = first.text.length / Math.max(1, text.length);
    return { text, sureness: first.sureness * share + rest.sureness * (1 - share) };
  }

  private async hearPiece(samples: Float32Array, expected: readonly string[]): Promise<Dictated> {
    const input = new Tensor('float32', samples, [1, samples.length]);
    const sound = (await this.encoder.run({ input_values: input })).last_hidden_state as Tensor;
    const { tokens, evidence } = await this.write(sound, samples.length / sampleRate);

    // With less, "play" would pass for "plays": the student's own mistakes must stay.
    let best = { text: '', margin: -0.5 };
    for (const text of expected) {
      const wanted = tokenizer.encode(text, false);
      const fit = sum(await this.weigh(sound, wanted));
      const margin = (fit - sum(evidence)) / wanted.length;
      if (margin > best.margin && fit / (wanted.length + 1) > -1.7) best = { text, margin };
    }
    if (best.text) return { text: best.text, sureness: 1 };

    const sureness = Math.exp(sum(evidence) / evidence.length);
    const text = tokenizer.decode([start, ...tokens]).trim();
    if (sureness < 0.35 || !/^[\x20-\x7e‘’“”£é]*[a-z\d]/i.test(text)) return nothing;
    return { text, sureness };
  }

  /** Always the likeliest next token. The end may not come first: some speech would stay unheard. */
  private async write(sound: Tensor, seconds: number) {
    const tokens: number[] = [];
    const evidence: number[] = [];
    let past = noPast();
    while (tokens.length < 6.5 * seconds + 2) {
      const isFirst = !tokens.length;
      const output = await this.decode(sound, [tokens.at(-1) ?? start], past, !isFirst);
      const scores = output.logits?.data as Float32Array;
      const all = logSum(scores);
      if (isFirst) scores[end] = -1000;
      const next = scores.indexOf(highest(scores));
      evidence.push((scores[next] as number) - all);
      if (next === end) break;
      tokens.push(next);
      for (const name of Object.keys(past)) {
        const present = output[name.replace('past_key_values', 'present')] as Tensor;
        if (isFirst || name.includes('decoder')) past = { ...past, [name]: present };
      }
    }
    return { tokens, evidence };
  }

  /** How well a given text fits the sound: the log probability of each token and of the end. */
  private async weigh(sound: Tensor, tokens: number[]): Promise<number[]> {
    const { logits } = await this.decode(sound, [start, ...tokens], noPast(), false);
    const scores = logits?.data as Float32Array;
    const size = scores.length / (tokens.length + 1);
    return [...tokens, end].map((token, at) => {
      const row = scores.subarray(at * size, (at + 1) * size);
      return (row[token] as number) - logSum(row);
    });
  }

  private decode(sound: Tensor, tokens: number[], past: Tensors, hasPast: boolean) {
    return this.decoder.run({
      input_ids: new Tensor('int64', tokens.map(BigInt), [1, tokens.length]),
      encoder_hidden_states: sound,
      use_cache_branch: new Tensor('bool', [hasPast]),
      ...past,
    });
  }
}

const nothing: Dictated = { text: '', sureness: 0 };

/**
 * Beside much silence the recogniser overhears speech, a single word above all. Sentences need some:
 * it keeps their ends apart from what is cut off.
 */
function withoutSilence(samples: Float32Array): Float32Array {
  const { runs = [], voiced = 0 } = findSpeech(samples) ?? {};
  const margin = Math.min(0.7, voiced / 5);
  return samples.filter((_, at) => {
    const time = at / sampleRate;
    return runs.some(({ start, end }) => time > start - margin && time < end + margin);
  });
}

/** In longer recordings the recogniser loses the thread. */
const longest = 20 * sampleRate;
const [start, end] = [1, 2];
const [layers, heads, width] = [8, 8, 52];

function noPast(): Tensors {
  const past: Tensors = {};
  for (let layer = 0; layer < layers; layer++) {
    for (const part of ['decoder.key', 'decoder.value', 'encoder.key', 'encoder.value']) {
      past[`past_key_values.${layer}.${part}`] = new Tensor('float32', [], [0, heads, 1, width]);
    }
  }
  return past;
}

const sum = (values: number[]) => values.reduce((total, each) => total + each, 0);
const highest = (scores: Float32Array) => scores.reduce((one, other) => Math.max(one, other));

function logSum(scores: Float32Array): number {
  const top = highest(scores);
  return top + Math.log(scores.reduce((total, score) => total + Math.exp(score - top), 0));
}
