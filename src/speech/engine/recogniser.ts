import createModule, {
  type Decoder,
  type Segment,
  type SoundSwallowerModule,
} from 'soundswallower';
import { sampleRate } from '@/platform/recorder/wav';
import type { Graph } from './graph';
import { numberWords } from './numbers';
import { joinPhrases, nameOfOther, namesInPhrase, type Phrases, withPhrases } from './phrases';
import { type Addresses, weighAllSounds } from './weighAllSounds';

export interface Phone {
  name: string;
  /** In seconds, like all times here. */
  length: number;
  probability: number;
}

/** A stretch of the recording: a word of the graph, or silence when it has none. */
export interface Heard {
  word?: string;
  start: number;
  length: number;
  phones: Phone[];
  /** What was said for a phrase. */
  words?: Heard[];
}

export const isSilence = ({ word }: Heard) => word === undefined;

/**
 * Finds the most likely way through a graph of words, and when each of its sounds was spoken. Every
 * probability compares a sound with the best of all sounds at that moment.
 */
export class Recogniser {
  private readonly phrases: Phrases = new Map();

  private constructor(
    private readonly core: SoundSwallowerModule & Core,
    private readonly decoder: Decoder & Addresses,
  ) {}

  /** `modelBase` is the folder or address above "en-us"; an address ends in a slash. */
  static async open(modelBase: string): Promise<Recogniser> {
    const core = (await createModule({ modelBase } as object)) as SoundSwallowerModule & Core;
    const decoder = new core.Decoder(options) as Decoder & Addresses;
    // The library would ask for an optional file here, and take a server's error page for it.
    Object.assign(decoder, {
      init_feat: async () => {
        if (!core._decoder_init_feat_s3file(decoder.cdecoder, 0)) throw new Error('no features');
      },
    });
    await decoder.initialize();
    return new Recogniser(core, decoder);
  }

  hear(samples: Float32Array, graph: Graph): Heard[] {
    return this.search(samples, graph, true);
  }

  /** The words alone, in a quarter of the time, also when the recording ends in the middle of one. */
  find(samples: Float32Array, graph: Graph): Heard[] {
    return this.search(samples, graph, false);
  }

  private search(samples: Float32Array, graph: Graph, withPhones: boolean): Heard[] {
    if (!samples.length || !graph.words.length) return [];
    const search = samples.length > longRecording ? narrowSearch : wideSearch;
    for (const [name, width] of Object.entries(search)) this.decoder.set_config(name, width);
    this.follow(graph);
    let found: Segment | undefined;
    this.decoder.start();
    weighAllSounds(this.core, this.decoder, false);
    try {
      this.decoder.process_audio(withFaintNoise(samples), false, true);
      // Once the search has stopped, it gives nothing that breaks off.
      if (!withPhones) found = this.alignment(0);
    } finally {
      this.decoder.stop();
      weighAllSounds(this.core, this.decoder, true);
    }
    if (withPhones) found = this.alignment(1);
    const heard = (found?.w ?? []).flatMap(({ t, b, d, w = [] }) => {
      if (t === '(NULL)') return [];
      const phones = w.map(({ t, d, p }) => ({ name: t, length: d, probability: p }));
      // A second pronunciation is called "word(2)".
      const word = t.startsWith('<') || t.startsWith('[') ? undefined : t.replace(/\(\d+\)$/, '');
      return { word, start: b, length: d, phones };
    });
    return joinPhrases(heard);
  }

  pronunciation(word: string): string | undefined {
    return this.decoder.lookup_word(word) ?? undefined;
  }

  /** None of the words may be known yet. */
  addWords(words: [word: string, phones: string][]): void {
    if (words.length) this.decoder.add_words(...words);
  }

  /** The words of the ways are known already. */
  addPhrase(phrase: string, ways: string[][]): void {
    const sounds = (word: string) => this.pronunciation(word) ?? '';
    if (!this.phrases.size)
      this.addWords(numberWords.map((word) => [nameOfOther(word), sounds(word)]));
    const names = ways.flatMap((way) =>
      namesInPhrase(phrase, way).map((name, at): [string, string] => [name, sounds(way[at] ?? '')]),
    );
    this.addWords([[phrase, ways[0]?.map(sounds).join(' ') ?? ''], ...new Map(names)]);
    this.phrases.set(phrase, ways);
  }

  waysToSay(word: string): string[][] {
    return this.phrases.get(word) ?? [[word]];
  }

  /** The library's own grammars multiply the skips of a long text; its plain graph doesn't. */
  private follow(graph: Graph): void {
    const { states, words, skips } = withPhrases(graph, this.phrases);
    const { core, decoder } = this;
    const logmath = core._decoder_logmath(decoder.cdecoder);
    const weight = Number(decoder.get_config('lw'));
    const model = this.withText('text', (name) =>
      core._fsg_model_init(name, logmath, weight, states),
    );
    core._fsg_set_states(model, 0, graph.states - 1);
    const cost = (probability: number) =>
      Math.round(core._logmath_log(logmath, probability) * weight);
    for (const { from, to, word, probability = 1 } of words) {
      const id = this.withText(word, (text) => core._fsg_model_word_add(model, text));
      core._fsg_model_trans_add(model, from, to, cost(probability), id);
    }
    for (const { from, to, probability } of skips) {
      core._fsg_model_null_trans_add(model, from, to, cost(probability));
    }
    if (core._decoder_set_fsg(decoder.cdecoder, model) < 0) throw new Error('graph refused');
  }

  private alignment(align_level: 0 | 1): Segment | undefined {
    try {
      return this.decoder.get_alignment({ align_level });
    } catch (error) {
      // The library gives an empty text when nothing in the recording fits the graph.
      if (error instanceof SyntaxError) return undefined;
      throw error;
    }
  }

  private withText<T>(text: string, work: (address: number) => T): T {
    const bytes = new TextEncoder().encode(`${text}\0`);
    const address = this.core._malloc(bytes.length);
    this.core.HEAPU8.set(bytes, address);
    try {
      return work(address);
    } finally {
      this.core._free(address);
    }
  }
}

const options = {
  samprate: sampleRate,
  // Weighs every sound in every moment: only then can recordings be compared with each other.
  compallsen: true,
  loglevel: 'ERROR',
};

/**
 * How unlikely a way may become before it is given up. A wide search finds more of a free answer; for
 * long recordings it would need hundreds of megabytes.
 */
const wideSearch = { beam: 1e-80, pbeam: 1e-80, wbeam: 1e-60 };
const narrowSearch = { beam: 1e-60, pbeam: 1e-60, wbeam: 1e-40 };
const longRecording = 20 * sampleRate;

/**
 * Digital silence has no spectrum, and spoils the sounds around it. The noise is the same each time,
 * so that a recording always gets the same score.
 */
function withFaintNoise(samples: Float32Array): Float32Array {
  let random = 1;
  return samples.map((sample) => {
    random = (random * 48271) % 2147483647;
    return sample + (random / 2147483647 - 0.5) * 0.001;
  });
}

/** What the library's types leave out. */
interface Core {
  HEAPU8: Uint8Array;
  _malloc(bytes: number): number;
  _free(address: number): void;
  _logmath_log(logmath: number, value: number): number;
  _decoder_logmath(decoder: number): number;
  _decoder_init_feat_s3file(decoder: number, file: number): number;
  _decoder_set_fsg(decoder: number, model: number): number;
  _fsg_model_init(name: number, logmath: number, weight: number, states: number): number;
  _fsg_set_states(model: number, first: number, last: number): void;
  _fsg_model_word_add(model: number, word: number): number;
  _fsg_model_trans_add(model: number, from: number, to: number, cost: number, word: number): void;
  _fsg_model_null_trans_add(model: number, from: number, to: number, cost: number): number;
}
