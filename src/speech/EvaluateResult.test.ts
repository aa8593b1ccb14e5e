/*
 * Pins how a score is read from an engine's reply, written again, and shortened for the server.
 * One complete reply in the older form serves as the base, and the refusals replace one field of
 * it at a time.
 */
import { expect, it } from 'vitest';
import { evaluateResult, submittedResult } from './EvaluateResult';

const reply = {
  _from: 'zhiyan',
  audioUrl: 'https://storage.test/1.wav',
  begin: 0,
  end: 900,
  fluency: 85.5,
  id: '7',
  integrity: 100,
  accuracy: 70,
  refText: ['Hello'],
  stress: 0,
  tone: 0,
  tipId: 12,
  offlineSpeech: 1,
  alphas: [{ score: 60, oriText: 'hh', text: 'h' }],
};

it('reads the older keys of an engine and its fractions, and writes the newer form', () => {
  const result = evaluateResult.read(reply);
  // 85.5 is rounded to 86, `accuracy` is read as `pronunciation`, the number 12 becomes text and 1
  // becomes true. The missing score and `waveTime` fall back to 0, while missing words stay
  // undefined.
  expect(result).toMatchObject({
    fluency: 86,
    pronunciation: 70,
    tipId: '12',
    offlineSpeech: true,
    score: 0,
    waveTime: 0,
    symbols: [{ score: 60, originalStr: 'hh', text: 'h' }],
    words: undefined,
  });
  const written = evaluateResult.write(result);
  // All 22 fields of the table get a key, even those that are undefined.
  expect(Object.keys(written as object)).toHaveLength(22);
  expect(evaluateResult.read(written)).toEqual(result);
});

it.each([
  { id: 7 },
  { begin: 1.5 },
  { refText: ['a', 1] },
  { words: 'none' },
  { symbols: [{ score: 1, text: 'h' }] },
])('refuses %j', (wrong) => {
  // The last case has no `originalStr` under either of its two keys. A fraction passes for points,
  // but not for `begin`.
  expect(() => evaluateResult.read({ ...reply, ...wrong })).toThrow();
});

it('sends an answer without error spans, sentences and the raw reply', () => {
  // Joined into one text, the keys are checked for their order too: 19 of the 22 remain.
  expect(Object.keys(submittedResult(evaluateResult.create()) as object).join()).toBe(
    '_from,audioUrl,begin,end,error,errorId,fluency,id,integrity,offlineSpeech,pronunciation,' +
      'refText,score,stress,tone,words,symbols,tipId,waveTime',
  );
});
