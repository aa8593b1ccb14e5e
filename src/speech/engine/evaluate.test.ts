/*
 * Runs evaluate and Evaluation against a real recogniser, opened once and shared by the tests,
 * with short recordings from the fixtures folder. The main recording holds the two sentences of
 * `said`; other situations are made from its samples by cutting, repeating, damping, joining with
 * silence or adding noise. Each test then passes samples and a task through the whole scoring and
 * looks at the result. Scores are mostly held to ranges, while texts, word lists and times are
 * compared exactly.
 */
import { readFileSync } from 'node:fs';
import { beforeAll, describe, expect, it, vi } from 'vitest';
import { readWav, sampleRate } from '@/platform/recorder/wav';
import { modelFolder } from '../../../scripts/speechModel';
import { Evaluation, evaluate } from './evaluate';
import { everydayWords } from './everydayWords';
import { otherWords } from './otherWords';
import { Recogniser } from './recogniser';
import type { EvaluateTask } from './task';

const file = readFileSync(new URL('./fixtures/piano-and-lunch.wav', import.meta.url));
/**
 * The copy into a new Uint8Array gives a buffer that holds just the bytes of the file; the buffer
 * behind a Node Buffer may be larger and shared.
 */
const speech = readWav(new Uint8Array(file).buffer) as Float32Array;
/**
 * Joins the recording to itself without a gap: the modulo leads from its last sample back to
 * sample 0, so the index stays in range for any whole `times`.
 */
const repeated = (times: number) =>
  Float32Array.from({ length: times * speech.length }, (_, at) =>
    Number(speech[at % speech.length]),
  );
/** The same each time. */
const withNoise = (samples: Float32Array, loudness: number) => {
  // Starting from 1 in every call makes the noise repeatable: the next values are 48271 and
  // 182605794. The products stay far below 2^53, so they are exact, and as the modulus is prime,
  // the sequence never gets stuck at 0.
  let random = 1;
  return samples.map((sample) => {
    random = (random * 48271) % 2147483647;
    // The noise lies around zero, within half of `loudness` on either side: 0.05 adds between
    // -0.025 and 0.025.
    return sample + loudness * (random / 2147483647 - 0.5);
  });
};
const said = 'My sister plays the piano. We have lunch at school.';
const unsaid = 'There is a big garden behind the house.';

let recogniser: Recogniser;
beforeAll(async () => {
  recogniser = await Recogniser.open(modelFolder);
});

/**
 * Several texts are joined to one for reading aloud, but are alternatives for the answer types.
 */
const score = (recordType: EvaluateTask['recordType'], ...text: string[]) =>
  evaluate(recogniser, speech, { recordType, text });

describe('reading aloud', () => {
  it('scores what was said high, and the same each time', () => {
    const result = score('paragraph', said);
    expect(result.score).toBeGreaterThan(85);
    expect(result).toMatchObject({ integrity: 100, errChars: [], refText: [said], tipId: '' });
    // The lookbehind splits at the space after a full stop and leaves the full stop with its
    // sentence, which is how the result has to show it.
    expect(result.sentences?.map(({ text }) => text)).toEqual(said.split(/(?<=\.) /));
    expect(result.waveTime).toBeGreaterThan(2500);
    // Holds exactly because waveTime is the difference of the two rounded times. From 0.4204 to
    // 3.5796 seconds it is 3580 - 420 = 3160, where rounding the difference would give 3159.
    expect(result.waveTime).toBe(result.end - result.begin);
    // A second evaluation with the same recogniser must not be influenced by the first.
    expect(score('paragraph', said).score).toBe(result.score);
  });

  it('finds the words that were left out', () => {
    const text = 'My little sister plays the piano. We always have lunch at school.';
    const { words, errChars = [] } = score('paragraph', text);
    // The words keep their punctuation, as in "piano.", and words that weren't said are listed,
    // too.
    expect(words?.map((word) => word.text)).toEqual(text.split(' '));
    expect(words?.filter((word) => word.score < 60).map((word) => word.text)).toEqual([
      'little',
      'always',
    ]);
    // The places count characters of the whole text, the end excluded: "little" is 3 to 9 and
    // "always" 37 to 43.
    expect(errChars.map(({ start, end }) => text.slice(start, end))).toEqual(['little', 'always']);
  });

  it('scores each sentence of a long text as if it had been read alone', () => {
    // The yardstick for all that follows: what each of the two sentences gets when the recording
    // is read just once.
    const alone = score('paragraph', said).sentences?.map((sentence) => sentence.score) ?? [];
    // Turns each sentence's score into a word that can be compared: "unheard" below 20, "due" when
    // it is less than 15 points from the score it got alone. Other scores stay numbers, so that a
    // failure shows them.
    const read = (samples: Float32Array, ...text: string[]) =>
      evaluate(recogniser, samples, { recordType: 'paragraph', text }).sentences?.map(
        ({ score }, at) =>
          score < 20 ? 'unheard' : Math.abs(score - (alone[at % 2] ?? 0)) < 15 ? 'due' : score,
      );
    const both = ['due', 'due'];
    const whole = Array(7).fill(said);
    expect(read(repeated(7), ...whole)).toEqual(whole.flatMap(() => both));
    // `unsaid` is a single sentence, so it has to come twice: only then do the sentences after it
    // keep their even and odd places, by which `read` picks the score to compare with.
    const leftOut = read(repeated(3), said, said, unsaid, unsaid, said);
    expect(leftOut).toEqual([...both, ...both, 'unheard', 'unheard', ...both]);
    // Here the recording has one reading more than the text, which must not lower any sentence.
    const readTwice = read(repeated(3), said, said);
    expect(readTwice).toEqual([...both, ...both]);
    // Half a minute of pure silence between two readings must neither hide the second nor count as
    // hesitation.
    const longPause = [...speech, ...new Float32Array(30 * sampleRate), ...speech];
    expect(read(Float32Array.from(longPause), said, said)).toEqual([...both, ...both]);
  });

  it('takes the moment in which a microphone is still mute for no part of the room', () => {
    // The quiet voice and the noise run through the whole recording, unlike the exact zeros of
    // `mute`, which are quieter than this room ever is.
    const room = withNoise(
      speech.map((sample) => 0.3 * sample),
      0.05,
    );
    const mute = new Float32Array(0.5 * sampleRate);
    // Goes through ordinary arrays, as typed arrays have no way to be concatenated.
    const scoreOf = (...parts: Float32Array[]) =>
      evaluate(recogniser, Float32Array.from(parts.flatMap((part) => [...part])), {
        recordType: 'paragraph',
        text: [said],
      }).score;
    expect(Math.abs(scoreOf(mute, room, mute) - scoreOf(room))).toBeLessThan(4);
  });

  it('finds two sentences in a minute of a noisy room', () => {
    const minute = new Float32Array(60 * sampleRate);
    // Speech fills only the beginning; the rest stays zero until withNoise covers the whole
    // minute.
    minute.set(speech);
    const task: EvaluateTask = { recordType: 'paragraph', text: [said] };
    const { score, tipId } = evaluate(recogniser, withNoise(minute, 0.05), task);
    expect(score).toBeGreaterThan(80);
    // An empty tipId shows that speech was found; otherwise evaluate would set its code for a
    // recording in which nobody spoke.
    expect(tipId).toBe('');
  });

  it.each(['sentence', 'multiAnswer'] as const)(
    'takes little from whoever says a %s twice, or begins it anew',
    (recordType) => {
      const sentence = speech.subarray(0, 1.9 * sampleRate);
      // The cut at 1.4 seconds breaks the sentence off before it is begun anew; the one at 1.9
      // lets it be said twice in full.
      for (const seconds of [1.4, 1.9]) {
        const both = [...speech.subarray(0, seconds * sampleRate), ...sentence];
        const task: EvaluateTask = { recordType, text: ['My sister plays the piano.'] };
        expect(evaluate(recogniser, Float32Array.from(both), task).score).toBeGreaterThan(75);
      }
    },
  );

  it('gives next to nothing for another text', () => {
    expect(score('sentence', unsaid).score).toBeLessThan(20);
    expect(score('word', 'screen').score).toBeLessThan(25);
  });
});

describe('answers', () => {
  it('takes the nearest of several, in any order of its sentences', () => {
    const right = 'We have lunch at school. My sister plays the piano.';
    const result = score('retellStory', unsaid, right);
    // refText tells which alternative was chosen, in the order in which it was written, not in
    // which it was spoken.
    expect(result.refText).toEqual([right]);
    expect(result.score).toBeGreaterThan(85);
    expect(score('multiAnswer', unsaid, 'It is raining.').score).toBeLessThan(20);
  });

  it('counts keywords where the rest is said in other words', () => {
    // The text itself is never said, so a high integrity can only come from the keywords.
    const task: EvaluateTask = { recordType: 'multiAnswer', text: [unsaid] };
    const answer = (keywords: string[], unKeywords: string[] = []) =>
      evaluate(recogniser, speech, { ...task, keywords, unKeywords }).integrity;
    const both = Number(answer(['piano', 'lunch']));
    expect(both).toBeGreaterThan(80);
    // One unwanted word that was said halves the integrity. A precision of -1 allows a difference
    // of less than 5: for 90, anything between 40 and 50.
    expect(answer(['piano', 'lunch'], ['school'])).toBeCloseTo(both / 2, -1);
  });

  it('misses no keyword that only another right answer has', () => {
    // The keyword belongs to the first text alone, while the recording matches the second, which
    // must not suffer from it.
    const text = ['We have dinner at home.', said];
    const task: EvaluateTask = { recordType: 'multiAnswer', text, keywords: ['dinner'] };
    expect(evaluate(recogniser, speech, task).score).toBeGreaterThan(85);
  });

  // In the last three rows only one of five words differs. A plain share of the words would still
  // give 80, but as it is the one that was asked for, 50 is the limit.
  it.each([
    ['My sister plays the piano.', 'sister', 85, 100],
    ['My brother plays the piano.', 'brother', 0, 50],
    ['My sister plays the violin.', 'violin', 0, 50],
    ['We have dinner at school.', 'dinner', 0, 50],
  ])('decides on “%s” by what was asked for, not by the rest', (text, keyword, from, to) => {
    const task: EvaluateTask = { recordType: 'multiAnswer', text: [text], keywords: [keyword] };
    const { score, words = [] } = evaluate(recogniser, speech, task);
    expect(score).toBeGreaterThanOrEqual(from);
    expect(score).toBeLessThanOrEqual(to);
    const heard = words.find((word) => word.text === keyword);
    // Only the first row has a `from` above 60, so only there must the keyword itself be scored as
    // said.
    expect(Number(heard?.score) > 60).toBe(from > 60);
  });

  it('understands free speech only as one of the expected sentences', () => {
    const task: EvaluateTask = { recordType: 'freedom', text: [] };
    const free = (...expected: string[]) => evaluate(recogniser, speech, { ...task, expected });
    // The right sentence comes second, so taking the first one blindly would fail.
    expect(free(unsaid, said).refText).toEqual([said]);
    expect(free(unsaid).refText).toEqual(['***']);
    expect(free().refText).toEqual(['***']);
  });

  it('scores free speech by what was written down of it, and by how sure that is', () => {
    const free = (text: string, sureness: number) =>
      evaluate(recogniser, speech, {
        recordType: 'freedom',
        text: [],
        dictated: { text, sureness },
      });
    expect(free(said, 0.9)).toMatchObject({
      refText: [said],
      score: score('paragraph', said).score,
    });
    // The same words, written down with less certainty, must lose more than 30 percent of their
    // score.
    expect(free(said, 0.55).score).toBeLessThan(0.7 * free(said, 0.9).score);
    expect(free(unsaid, 0.55).refText).toEqual(['***']);
  });

  it('tells the text and the pauses of free speech', () => {
    const twice = Float32Array.from([...speech, ...new Float32Array(sampleRate), ...speech]);
    const heard = (samples: Float32Array, ...expected: string[]) =>
      JSON.parse(
        evaluate(recogniser, samples, { recordType: 'freedom', text: [], expected }).origin ?? '',
      );
    expect(heard(speech, said)).toMatchObject({ text: said, speech: [{ begin: 420, end: 3580 }] });
    // An empty object matches any stretch, but the length of the list counts: there must be
    // exactly two, divided by the second of silence.
    expect(heard(twice)).toMatchObject({ text: '', speech: [{ begin: 420, end: 3580 }, {}] });
  });
});

it.each([
  ['text', { recordType: 'paragraph', text: [`${said} `.repeat(4)] }],
  ['answer', { recordType: 'retellStory', text: [said] }],
] as const)(
  'hears a long %s while it lasts, and scores it like the finished recording',
  (_, task) => {
    const recording = repeated(4);
    // The `as const` above makes the texts read-only, so the task gets a copy.
    const evaluation = new Evaluation(recogniser, { ...task, text: [...task.text] });
    const hear = vi.spyOn(recogniser, 'hear');
    // Each call gets everything from the beginning, not just the new part. The first is empty, and
    // the last still ends before the recording does, so something is left for `score`.
    for (let end = 0; end < recording.length; end += 0.4 * sampleRate) {
      evaluation.hear(recording.subarray(0, end));
    }
    expect(hear).toHaveBeenCalled();
    // From here on, only the calls that `score` makes are counted.
    hear.mockClear();
    // The id is random for each result and has to be left out before two results are compared.
    const { id, ...scores } = evaluation.score(recording);
    // What is left to hear is what the student waits for.
    expect(hear).toHaveBeenCalledTimes(1);
    expect(scores.integrity).toBe(100);
    expect(evaluate(recogniser, recording, { ...task, text: [...task.text] })).toMatchObject(
      scores,
    );
  },
);

it('gives little for another word than the one that was said', () => {
  const sister = speech.subarray(0.6 * sampleRate, 1.05 * sampleRate);
  const alone = new Float32Array(1.6 * sampleRate);
  // The word takes 0.5 to 0.95 seconds of 1.6, with silence around it. Two of these in a row have
  // a pause of 1.15 seconds between the words.
  alone.set(sister, sampleRate / 2);
  const scoreOf = (text: string, samples = alone) =>
    evaluate(recogniser, samples, { recordType: 'word', text: [text] }).score;
  expect(scoreOf('sister')).toBeGreaterThan(80);
  expect(scoreOf('sister', Float32Array.from([...alone, ...alone]))).toBeGreaterThan(80);
  for (const other of ['kitchen', 'chair', 'quiet']) expect(scoreOf(other)).toBeLessThan(50);
});

it('tells a sound that is spoken alone from others', () => {
  const file = readFileSync(new URL('./fixtures/ee-oh-l-s.wav', import.meta.url));
  const sounds = readWav(new Uint8Array(file).buffer) as Float32Array;
  // The order is that of the recording, which has one sound in each second.
  const symbols = ['/i:/', '/əʊ/', '/l/', '/s/'];
  symbols.forEach((said, at) => {
    const sound = sounds.subarray(at * sampleRate, (at + 1) * sampleRate);
    const scores = symbols.map(
      (text) => evaluate(recogniser, sound, { recordType: 'alpha', text: [text] }).score,
    );
    expect(scores[at], said).toBeGreaterThan(70);
    // toSpliced gives a copy without the sound's own score, so the best of the three others is
    // checked. The second argument of expect names the sound when it fails.
    expect(Math.max(...scores.toSpliced(at, 1)), said).toBeLessThan(50);
  });
});

it('tells which sound of a word was another one', () => {
  const file = readFileSync(new URL('./fixtures/think-sink.wav', import.meta.url));
  const words = readWav(new Uint8Array(file).buffer) as Float32Array;
  const read = (samples: Float32Array) => {
    const { score, words } = evaluate(recogniser, samples, { recordType: 'word', text: ['think'] });
    const wrong = words?.[0]?.symbols?.filter(({ score }) => score < 60).map(({ text }) => text);
    // measureSpeech gives a word that stands alone at most 70 when one of its sounds has 60 or
    // less, hence the two limits used here.
    return { isGood: score > 70, wrong };
  };
  expect(read(words.subarray(0, sampleRate))).toEqual({ isGood: true, wrong: [] });
  expect(read(words.subarray(sampleRate))).toEqual({ isGood: false, wrong: ['θ'] });
});

// The columns are the title, the word that is said, the loudness of the noise, the right answers,
// the keyword, and the lowest and highest score.
it.each([
  ['a right short answer', 'sink', 0, ['It is in the sink.', 'In the sink.'], 'sink', 80, 100],
  ['a right word that is hardly clear', 'think', 0, ['I think.', 'They think.'], 'think', 70, 100],
  ['a right word in a noisy room', 'sink', 0.08, ['In the sink.'], 'sink', 75, 100],
  ['another word', 'sink', 0, ['Because they fell asleep.', 'They were asleep.'], 'asleep', 0, 40],
  ['a word that is a bit like it', 'think', 0, ['Four minutes.'], 'four minutes', 0, 40],
])('scores %s that is said alone', (_, said, noise, text, keyword, from, to) => {
  const file = readFileSync(new URL('./fixtures/think-sink.wav', import.meta.url));
  const words = readWav(new Uint8Array(file).buffer) as Float32Array;
  // The first second of the file has "think"; without an end, subarray takes all that follows it,
  // which is "sink".
  const word = words.subarray(...(said === 'think' ? [0, sampleRate] : [sampleRate]));
  const task: EvaluateTask = { recordType: 'multiAnswer', text, keywords: [keyword] };
  // With a loudness of 0 the samples come back unchanged.
  const { score } = evaluate(recogniser, withNoise(word, noise), task);
  expect(score).toBeGreaterThanOrEqual(from);
  expect(score).toBeLessThanOrEqual(to);
});

const halfPastSixFile = readFileSync(new URL('./fixtures/half-past-six.wav', import.meta.url));
const halfPastSix = readWav(new Uint8Array(halfPastSixFile).buffer) as Float32Array;

it('gives nothing for another answer than the right ones', () => {
  const text = ['Next to the bakery.', 'It is in Sunshine Street, next to the bakery.'];
  const task: EvaluateTask = { recordType: 'multiAnswer', text, keywords: ['next to the bakery'] };
  expect(evaluate(recogniser, halfPastSix, task).score).toBeLessThan(20);
});

it('takes a number in any of its usual readings, and no other number', () => {
  const scoreOf = (recordType: EvaluateTask['recordType'], text: string, ...keywords: string[]) =>
    evaluate(recogniser, halfPastSix, { recordType, text: [text], keywords }).score;
  expect(scoreOf('sentence', 'It starts at 6:30.')).toBeGreaterThan(90);
  // Three of the four words are still right, so a reading loses only a part. In the last line,
  // where 7:30 is the keyword, the wrong number decides nearly everything.
  expect(scoreOf('sentence', 'It starts at 7:30.')).toBeLessThan(85);
  expect(scoreOf('multiAnswer', 'It starts at 6:30.')).toBeGreaterThan(90);
  expect(scoreOf('multiAnswer', 'The film begins at 6:30.')).toBeGreaterThan(40);
  // The keyword is spelt out while the text has digits; both must be taken for the same, which
  // lifts the score from above 40 to above 80.
  expect(scoreOf('multiAnswer', 'The film begins at 6:30.', 'half past six')).toBeGreaterThan(80);
  expect(scoreOf('multiAnswer', 'The film begins at 7:30.', '7:30')).toBeLessThan(20);
});

it('knows all words that may be said instead of others', () => {
  // flat(2) unwraps lists nested up to two levels deep. The words that fail are collected, not
  // counted, so that the message names them.
  const unknown = [...[...otherWords].flat(2), ...everydayWords].filter(
    (word) => !recogniser.pronunciation(word),
  );
  expect(unknown).toEqual([]);
});

it('counts one sound for each code of a phonetic symbol', () => {
  const codes = (text: string) => score('alpha', text).symbols?.map((each) => each.originalStr);
  // Four symbols give five codes: the first falls into a vowel and "r", while "tr" is a single
  // sound. A colon and the phonetic length mark mean the same, and an unknown sign stays as it is.
  expect(codes('/ɔ:r/ /tr/ /iː/ /?/')).toEqual(['ao', 'r', 'tr', 'iy', '?']);
});

describe('recordings without speech', () => {
  // Between -0.1 and 0.1, and different in every run, so no result may depend on one particular
  // noise.
  const noise = Float32Array.from({ length: 2 * sampleRate }, () => (Math.random() - 0.5) * 0.2);
  it.each([
    ['silence', new Float32Array(2 * sampleRate)],
    ['noise', noise],
    ['nothing', new Float32Array()],
  ])('score 0 for %s, and still show their words', (_, samples) => {
    for (const recordType of ['alpha', 'word', 'sentence', 'multiAnswer', 'freedom'] as const) {
      const result = evaluate(recogniser, samples, { recordType, text: ['see'] });
      // Without speech both times default to 0, and evaluate puts its own refText and tipId over
      // those of the scorer; the score of 0 has to come from the scorer.
      expect(result).toMatchObject({ score: 0, refText: ['***'], tipId: '90002', waveTime: 0 });
      if (recordType !== 'alpha') expect(result.words).toMatchObject([{ text: 'see', score: 0 }]);
    }
  });
});

it.each([
  ['an empty text', ''],
  ['a Chinese one', '我的妹妹弹钢琴。'],
  ['signs and numbers', '25 well-known iPhones, Xiaozhuang’s & 3.5% — “OK”… (2)'],
  ['two thousand words', 'piano '.repeat(2000)],
])('survives %s', (_, text) => {
  const samples = speech.subarray(0, sampleRate);
  for (const recordType of ['alpha', 'word', 'sentence', 'retellStory', 'freedom'] as const) {
    const result = evaluate(recogniser, samples, { recordType, text: [text] });
    // This also fails for NaN, which a division by an empty text's number of words would give.
    expect(Number.isInteger(result.score)).toBe(true);
  }
});
