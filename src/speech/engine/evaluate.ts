/**
 * Scores a recording against what should have been said. Runs wherever the recogniser does: in the
 * app's worker, and in Node for the measuring script and the tests.
 */
import { sampleRate } from '@/platform/recorder/wav';
import type { EvaluateEntity } from '../EvaluateEntity';
import { type EvaluateResult, evaluateResult } from '../EvaluateResult';
import type { Recogniser } from './recogniser';
import { scoreAnswer } from './scoreAnswer';
import { notUnderstood, scoreExpected } from './scoreExpected';
import { type Scores, scoreReading } from './scoreReading';
import { scoreSymbols } from './scoreSymbols';
import { findSpeech } from './voiceActivity';

export type EvaluateTask = Pick<EvaluateEntity, 'recordType' | 'text'> &
  Partial<Pick<EvaluateEntity, 'keywords' | 'unKeywords'>> & {
    /** Free speech is understood when it is one of these sentences. */
    expected?: string[];
  };

export function evaluate(
  recogniser: Recogniser,
  samples: Float32Array,
  task: EvaluateTask,
): EvaluateResult {
  const speech = findSpeech(samples);
  const { start = 0, end = 0 } = speech ?? {};
  const spoken = samples.subarray(
    Math.max(0, start - margin) * sampleRate,
    speech ? (end + margin) * sampleRate : 0,
  );
  return evaluateResult.create({
    from: 'zhiyan',
    id: crypto.randomUUID(),
    offlineSpeech: true,
    begin: Math.round(1000 * start),
    end: Math.round(1000 * end),
    waveTime: Math.round(1000 * (end - start)),
    ...score(recogniser, spoken, task),
    ...(speech ? {} : { refText: [notUnderstood], tipId: nobodySpoke }),
  });
}

/** Silence that stays around the speech, in seconds; the rest of it only costs time. */
const margin = 1;
const nobodySpoke = '90002';

function score(recogniser: Recogniser, samples: Float32Array, task: EvaluateTask): Scores {
  const text = task.text.join(' ');
  switch (task.recordType) {
    case 'alpha':
      return scoreSymbols(recogniser, samples, text);
    case 'word':
    case 'sentence':
    case 'paragraph':
      return scoreReading(recogniser, samples, text);
    case 'freedom':
      if (!task.text.length) return scoreExpected(recogniser, samples, task.expected ?? []);
  }
  return scoreAnswer(recogniser, samples, task);
}
