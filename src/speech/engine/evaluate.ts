/**
 * Scores a recording against what should have been said. Runs wherever the recogniser does: in the
 * app's worker, and in Node for the measuring script and the tests.
 */
import { type EvaluateResult, evaluateResult } from '../EvaluateResult';
import type { Progress } from './listen';
import type { Recogniser } from './recogniser';
import { scoreAnswer } from './scoreAnswer';
import { notUnderstood, scoreExpected } from './scoreExpected';
import { type Scores, scoreReading } from './scoreReading';
import { scoreSymbols } from './scoreSymbols';
import { type EvaluateTask, isAnswer } from './task';
import { findSpeech } from './voiceActivity';

export function evaluate(
  recogniser: Recogniser,
  samples: Float32Array,
  task: EvaluateTask,
  progress?: Progress,
): EvaluateResult {
  const speech = findSpeech(samples);
  const { start = 0, end = 0 } = speech ?? {};
  return evaluateResult.create({
    from: 'zhiyan',
    id: crypto.randomUUID(),
    offlineSpeech: true,
    begin: Math.round(1000 * start),
    end: Math.round(1000 * end),
    waveTime: Math.round(1000 * end) - Math.round(1000 * start),
    ...score(recogniser, samples, task, progress),
    ...(speech ? {} : { refText: [notUnderstood], tipId: nobodySpoke }),
  });
}

const nobodySpoke = '90002';

function score(
  recogniser: Recogniser,
  samples: Float32Array,
  task: EvaluateTask,
  progress?: Progress,
): Scores {
  if (isAnswer(task)) return scoreAnswer(recogniser, samples, task, progress);
  const text = task.text.join(' ');
  if (task.recordType === 'alpha') return scoreSymbols(recogniser, samples, text);
  if (task.recordType === 'freedom') {
    return scoreExpected(recogniser, samples, task.expected ?? []);
  }
  return scoreReading(recogniser, samples, text);
}
