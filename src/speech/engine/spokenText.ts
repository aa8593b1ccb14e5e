/*
 * Links a reference text to the recogniser's dictionary words and turns measurements of speech
 * back into scores for its sentences and words. The constructor lays the parts of all words end to
 * end in one list, and each word keeps its offset there. `describe` expects its measurements in
 * that same order and uses the offsets to cut out each word's share.
 */
import type { ErrChar, Sentence, Word } from '../EvaluateResult';
import { measureSpeech, type SpokenWord } from './formulas';
import { dictionaryWords } from './lexicon';
import type { Heard, Recogniser } from './recogniser';
import { readSentences, type TextWord } from './referenceText';
import { wordSymbols } from './symbols';

interface SpokenTextWord extends TextWord {
  /** The dictionary's words for it, and their place among those of the whole text. */
  parts: string[];
  at: number;
}

/** A text that somebody should have said, and what the result tells about each word of it. */
export class SpokenText {
  /** Everything that is said for the text, in order. */
  readonly parts: string[];
  private readonly sentences: SpokenTextWord[][];

  constructor(
    readonly text: string,
    private readonly recogniser: Recogniser,
  ) {
    const sentences = readSentences(text);
    const spoken = sentences.flat().map((word) => word.spoken);
    // One iterator serves both nested loops below, so they must visit the words in the order of
    // `spoken`, or parts would land on the wrong word.
    const entries = dictionaryWords(spoken, recogniser).values();
    this.parts = [];
    this.sentences = sentences.map((words) =>
      words.map((word) => {
        const parts = entries.next().value ?? [];
        // `push` returns the new length: with 3 parts there already, adding 2 gives 5, and 5 - 2
        // makes `at` 3.
        return { ...word, parts, at: this.parts.push(...parts) - parts.length };
      }),
    );
  }

  get spokenSentences(): string[][] {
    return this.sentences.map((words) => words.flatMap((word) => word.parts));
  }

  /** `spoken` has an entry for each part. */
  describe(spoken: SpokenWord[], silences: Heard[]): TextScores {
    const partsOf = ({ at, parts }: SpokenTextWord) => spoken.slice(at, at + parts.length);
    const sentences = this.sentences.map((words): Sentence => {
      const { total, fluency } = measureSpeech([words.flatMap(partsOf)], silences);
      return {
        text: words.map((word) => word.text).join(' '),
        score: Math.round(total),
        fluency: Math.round(fluency),
        words: words.map((word) => this.describeWord(word, partsOf(word))),
      };
    });
    // A word goes into `errChars` only if none of its parts was heard; one heard part out of two
    // keeps it out.
    return {
      sentences,
      words: sentences.flatMap(({ words = [] }) => words),
      errChars: this.sentences
        .flat()
        .filter((word) => !partsOf(word).some(({ heard }) => heard))
        .map(({ start, end }) => ({ start, end })),
    };
  }

  private describeWord(word: SpokenTextWord, spoken: SpokenWord[]): Word {
    // Here `at` counts within the word, as `spoken` is already its own slice. A part without
    // phones gets its dictionary sounds at score 0, so its symbols still appear.
    const phones = word.parts.flatMap((part, at) => {
      const heard = spoken[at]?.phones ?? [];
      return heard.length ? heard : this.unheard(part);
    });
    const score = spoken.reduce((sum, each) => sum + each.score, 0) / spoken.length;
    return {
      fragment: { start: word.start, end: word.end },
      score: Math.round(score),
      stress: 0,
      stressRef: 0,
      text: word.text,
      tone: 0,
      toneRef: 0,
      symbols: wordSymbols(word.text, phones),
    };
  }

  private unheard(part: string): SpokenWord['phones'] {
    const sounds = this.recogniser.pronunciation(part)?.split(' ') ?? [];
    return sounds.map((name) => ({ name, score: 0 }));
  }
}

interface TextScores {
  sentences: Sentence[];
  words: Word[];
  errChars: ErrChar[];
}
