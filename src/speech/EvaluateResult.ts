import {
  anything,
  type Codec,
  field,
  int,
  integer,
  list,
  maybe,
  type RecordOf,
  record,
  string,
  text,
} from '@/base/codec';

/** A whole number of points. Some engines give fractions. */
const points = (keys: string | string[]) =>
  field(keys, {
    ...integer,
    read: (value, path) =>
      integer.read(typeof value === 'number' ? Math.round(value) : value, path),
  });

/** A span of characters; `end` is the first one after it. */
const errChar = record({ end: int('end'), start: int('start') });
export type ErrChar = RecordOf<typeof errChar>;

/** One scored sound. */
const symbol = record({
  score: points('score'),
  originalStr: text(['originalStr', 'oriText']),
  text: text('text'),
});
export type Symbol = RecordOf<typeof symbol>;

const word = record({
  fragment: field('fragment', errChar),
  score: points('score'),
  stress: int('stress'),
  stressRef: int('stressRef'),
  text: text('text'),
  tone: int('tone'),
  toneRef: int('toneRef'),
  symbols: maybe(list('symbols', symbol)),
});
export type Word = RecordOf<typeof word>;

const sentence = record({
  fluency: points('fluency'),
  score: points('score'),
  text: text('text'),
  words: maybe(list('words', word)),
});
export type Sentence = RecordOf<typeof sentence>;

/** Engines and old answers write some values in another type. */
const lenient = <T>(convert: (value: unknown) => T): Codec<T> => ({
  read: convert,
  write: anything.write,
});
const asFlag = lenient((value) => (typeof value === 'number' ? value > 0 : value === true));
const asReal = lenient((value) => (typeof value === 'number' ? value : 0));
const asText = lenient(String);

const table = record({
  /** The engine that scored; empty as long as nothing was. */
  from: text('_from'),
  /** Where the recording can be played, from any device. */
  audioUrl: text('audioUrl'),
  /** When the speech begins and ends in the recording, in milliseconds. */
  begin: int('begin'),
  end: int('end'),
  /** The words of the text that weren't said. */
  errChars: maybe(list('errChars', errChar)),
  error: maybe(text('error')),
  errorId: maybe(int('errorId')),
  fluency: points('fluency'),
  id: text('id'),
  integrity: points('integrity'),
  offlineSpeech: field('offlineSpeech', asFlag, false),
  pronunciation: points(['pronunciation', 'accuracy']),
  /** What was heard; "***" when that is unknown. */
  refText: list('refText', string),
  score: field('score', asReal, 0),
  sentences: maybe(list('sentences', sentence)),
  stress: int('stress'),
  tone: int('tone'),
  words: maybe(list('words', word)),
  symbols: maybe(list(['symbols', 'alphas'], symbol)),
  /** The engine's own reply. */
  origin: maybe(text('origin')),
  /** "90002": nobody spoke. "90006": it wasn't English. */
  tipId: field('tipId', asText, ''),
  /** How long the speech lasts, in milliseconds. */
  waveTime: int('waveTime', 0),
});
export type EvaluateResult = RecordOf<typeof table>;

/** Nobody spoke: the score of 0 is that of a quiet room. */
export const isSilent = ({ tipId }: EvaluateResult): boolean => tipId === '90002';

const empty: EvaluateResult = {
  from: '',
  audioUrl: '',
  begin: 0,
  end: 0,
  errChars: [],
  error: '',
  errorId: 0,
  fluency: 0,
  id: '',
  integrity: 0,
  offlineSpeech: false,
  pronunciation: 0,
  refText: [],
  score: 0,
  sentences: [],
  stress: 0,
  tone: 0,
  words: [],
  symbols: [],
  origin: '',
  tipId: '',
  waveTime: 0,
};

/** The engine's score of one recording. `create()` gives the result of one that has none yet. */
export const evaluateResult = {
  ...table,
  create: (values?: Partial<EvaluateResult>): EvaluateResult => ({
    ...structuredClone(empty),
    ...values,
  }),
};

const { errChars, sentences, origin, ...submitted } = table.fields;
const submission = record(submitted);

/** The shorter form that goes to the server with an answer. */
export const submittedResult = (result: EvaluateResult): unknown => submission.write(result);
