import type { ErrChar, Sentence, Word } from '../EvaluateResult';
import { measureSpeech, type SpokenWord } from './formulas';
import { dictionaryWords } from './lexicon';
import type { Heard, Recogniser } from './recogniser';
import { readSentences, type TextWord } from './referenceText';
import { wordSymbols } from './symbols';

interface SpokenTextWord extends TextWord {
  /** The dictionary's words for it. */
  parts: string[];
}

/** A text that somebody should have said, and what the result tells about each word of it. */
export class SpokenText {
  readonly sentences: SpokenTextWord[][];
  /** Everything that is said for the text, in order. */
  readonly parts: string[];

  constructor(
    readonly text: string,
    private readonly recogniser: Recogniser,
  ) {
    const sentences = readSentences(text);
    const parts = dictionaryWords(
      sentences.flat().map((word) => word.spoken),
      recogniser,
    );
    let next = 0;
    this.sentences = sentences.map((words) =>
      words.map((word) => ({ ...word, parts: parts[next++] ?? [] })),
    );
    this.parts = parts.flat();
  }

  /** `spoken` has an entry for each part. */
  describe(spoken: SpokenWord[], silences: Heard[]): TextScores {
    let next = 0;
    const errChars: ErrChar[] = [];
    const sentences = this.sentences.map((sentence): Sentence => {
      const from = next;
      const words = sentence.map((word) => {
        const parts = spoken.slice(next, (next += word.parts.length));
        if (!parts.some(({ heard }) => heard)) errChars.push({ start: word.start, end: word.end });
        return this.describeWord(word, parts);
      });
      const { total, fluency } = measureSpeech(spoken.slice(from, next), silences);
      return {
        text: sentence.map((word) => word.text).join(' '),
        score: Math.round(total),
        fluency: Math.round(fluency),
        words,
      };
    });
    return { sentences, errChars, words: sentences.flatMap(({ words }) => words ?? []) };
  }

  private describeWord(word: SpokenTextWord, spoken: SpokenWord[]): Word {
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

export interface TextScores {
  sentences: Sentence[];
  words: Word[];
  errChars: ErrChar[];
}
