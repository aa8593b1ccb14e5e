import { Answer } from './Answer';
import { ramp, type Scores } from './formulas';
import { Reading } from './Reading';
import type { Recogniser } from './recogniser';
import type { EvaluateTask } from './task';
import { findSpeech } from './voiceActivity';

/** Free speech is compared with what was understood of it. */
export function scoreFree(
  recogniser: Recogniser,
  samples: Float32Array,
  { dictated, expected = [] }: EvaluateTask,
): Scores {
  const text = dictated ? dictated.text : nearest(recogniser, samples, expected);
  const reading = new Reading(recogniser, text).score(samples);
  // The sound hardly bears out what was guessed of Chinese speech, or of another sentence.
  if ((reading.integrity ?? 0) < 60 && (dictated?.sureness ?? 0) < 0.75) {
    return { refText: [notUnderstood], origin: heardOf(samples, '') };
  }
  return {
    ...(dictated ? lowerUnsure(reading, dictated.sureness) : reading),
    origin: heardOf(samples, text, dictated?.sureness),
  };
}

/** The small recogniser can't take dictation, but it tells which of a few sentences was said. */
function nearest(recogniser: Recogniser, samples: Float32Array, expected: string[]): string {
  const [first = ''] = expected;
  if (expected.length < 2) return first;
  return new Answer(recogniser, { text: expected }).score(samples).refText?.[0] ?? first;
}

/**
 * What the recogniser is unsure of was hardly said well. Its doubts about a single word say less: it
 * also expects good grammar.
 */
function lowerUnsure(reading: Scores, sureness: number): Scores {
  const lower = (score = 0) => Math.round(score * ramp(sureness, 0.3, 0.8));
  const sentences = reading.sentences?.map((sentence) => ({
    ...sentence,
    score: lower(sentence.score),
    words: sentence.words?.map((word) => ({ ...word, score: lower(word.score) })),
  }));
  return {
    ...reading,
    score: lower(reading.score),
    integrity: lower(reading.integrity),
    sentences,
    words: sentences?.flatMap(({ words = [] }) => words),
  };
}

/** What a server may want to know of free speech: its text, how sure that is, and its pauses. */
const heardOf = (samples: Float32Array, text: string, sureness?: number) =>
  JSON.stringify({
    text,
    sureness,
    speech:
      findSpeech(samples)?.runs.map(({ start, end }) => ({
        begin: Math.round(1000 * start),
        end: Math.round(1000 * end),
      })) ?? [],
  });

export const notUnderstood = '***';
