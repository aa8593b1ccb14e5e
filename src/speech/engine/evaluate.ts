/**
 * Scores a recording against what should have been said. Runs wherever the recogniser does: in the
 * app's worker, and in Node for the measuring script and the tests.
 */
import { type EvaluateResult, evaluateResult } from '../EvaluateResult';
import { Answer } from './Answer';
import type { Scores } from './formulas';
import { Reading } from './Reading';
import type { Recogniser } from './recogniser';
import { notUnderstood, scoreFree } from './scoreFree';
import { findSound, scoreSymbols } from './scoreSymbols';
import { type EvaluateTask, isAnswer, isFreeSpeech } from './task';
import { findSpeech } from './voiceActivity';

export const evaluate = (recogniser: Recogniser, samples: Float32Array, task: EvaluateTask) =>
  new Evaluation(recogniser, task).score(samples);

/** The score of one recording. Much of the work is done while the student still speaks. */
export class Evaluation {
  private readonly scorer: {
    hear?(soFar: Float32Array): void;
    score(samples: Float32Array): Scores;
  };

  constructor(
    recogniser: Recogniser,
    private readonly task: EvaluateTask,
  ) {
    const text = task.text.join(' ');
    if (isAnswer(task)) this.scorer = new Answer(recogniser, task);
    else if (task.recordType === 'alpha') {
      this.scorer = { score: (samples) => scoreSymbols(recogniser, samples, text) };
    } else if (isFreeSpeech(task)) {
      this.scorer = { score: (samples) => scoreFree(recogniser, samples, task) };
    } else this.scorer = new Reading(recogniser, text);
  }

  /** Takes what there is so far of a running recording. */
  hear(soFar: Float32Array): void {
    this.scorer.hear?.(soFar);
  }

  score(samples: Float32Array): EvaluateResult {
    const speech = (this.task.recordType === 'alpha' ? findSound : findSpeech)(samples);
    const { start = 0, end = 0 } = speech ?? {};
    return evaluateResult.create({
      from: 'zhiyan',
      id: crypto.randomUUID(),
      offlineSpeech: true,
      begin: Math.round(1000 * start),
      end: Math.round(1000 * end),
      waveTime: Math.round(1000 * end) - Math.round(1000 * start),
      ...this.scorer.score(samples),
      ...(speech ? {} : { refText: [notUnderstood], tipId: nobodySpoke }),
    });
  }
}

const nobodySpoke = '90002';
