/*
 * Runs the follow-reading parser, its step list and the marks of an evaluated line. The first two
 * work on one small file, and a case passes in only the fields it changes. Its odd times make the
 * rounding of shared times visible.
 */
import { expect, it } from 'vitest';
import { countdown, play, video } from '@/answering/steps';
import { evaluateResult } from '@/speech';
import { topicRecord } from '../../model/records';
import { readMarks } from '../common/analysis/readMarks';
import { questionEntry } from '../common/parse/questionFile';
import { parseSentenceFollowReading } from './parse';
import { sentenceFollowReadingSteps } from './steps';

const file = {
  id: 31,
  model_type_name: 'Read after me',
  name_conf: { name: '跟读句子' },
  title_map: { index_in_part: 1, second_title: 'Part two', second_audio: 'part.mp3' },
  intro_text: 'Listen and repeat.',
  intro_audio: 'intro.mp3',
  prepare_time: [5, 9],
  answer_time: 61,
  ques_list: ['1', '2'].map((id) => ({
    id,
    dis_text: `Sentence ${id}`,
    real_text: `Sentence ${id}`,
    real_audio: `${id}.mp3`,
  })),
};
const parse = (biz: string, changes = {}) =>
  parseSentenceFollowReading(
    { ...file, ...changes },
    { biz, module: 'paper', entry: questionEntry.create() },
  );
const record = { do: 'record' };

it('keeps the stored step numbers, whatever the number of sentences', () => {
  const item = parse('2004');
  const steps = sentenceFollowReadingSteps(item);
  // The part's step stays although this code gives it no audio, and so does the closing countdown,
  // at 0, although the file has no break.
  expect(steps).toMatchObject([
    play(''),
    play('intro.mp3'),
    ...[play('1.mp3'), countdown(5), record],
    ...[play('2.mp3'), countdown(5), record],
    countdown(0),
  ]);
  // The index is noted after entering each step. It is 0 through the two opening steps and the
  // three of the first sentence, then 1 from the second sentence's playing step to the end.
  const sentences = steps.map((step) => {
    step.enter?.();
    return item.curRecordIndex;
  });
  expect(sentences).toEqual([0, 0, 0, 0, 0, 1, 1, 1, 1]);

  const pause = {
    showBreak: true,
    breakTime: 60,
    showImgAndAudio: true,
    imgUrl: '',
    audioUrl: 'tea',
  };
  // With no sentences the three fixed steps remain. The file still has its introduction audio
  // here, so this also shows that a video takes precedence over it.
  const empty = {
    ...parse('2004', { ques_list: [], intro_video: 'intro.mp4' }),
    topicBreakItem: pause,
  };
  expect(sentenceFollowReadingSteps(empty)).toMatchObject([
    play(''),
    video('intro.mp4'),
    countdown(60, { source: 'tea' }),
  ]);
});

it('gives sentences of a part their own times, and all others a share', () => {
  const times = (biz: string) =>
    parse(biz).recordList.map(({ countdownTime, topicHint }) => [
      topicHint.countdownTime,
      countdownTime,
    ]);
  expect(times('2047')).toEqual([
    [5, 61],
    [9, 61],
  ]);
  // The 5 is not the first preparation time but half of the last one: 9 / 2 = 4.5, rounded up.
  expect(times('2014')).toEqual([
    [5, 31],
    [5, 31],
  ]);
  // The file has a part title in both cases, but only 2047 takes it over.
  expect(parse('2047').topicHintList[0]).toMatchObject({ hintText: 'Part two' });
  expect(parse('2004').topicHintList[0]).toMatchObject({ hintText: '' });
});

it('marks phonetic symbols with the sounds that were heard for them', () => {
  const marks = (
    recordText: string,
    scores: number[],
    biz = '2013',
    words = [{ text: 'whole', score: 7 }],
  ) =>
    readMarks(
      topicRecord.create({
        recordText,
        recordResult: evaluateResult.create({
          audioUrl: 'own.wav',
          symbols: scores.map((score, at) => ({ score, text: `s${at}`, originalStr: '' })),
          words: words as never,
        }),
      }),
      biz,
    )
      .filter(({ text }) => text)
      .map(({ text, score }) => `${text.trim()} ${score}`);

  // The symbol /ju:/ takes two sounds, whose scores 70 and 81 average 75.5 and come out as 75.
  // Then /e/ takes the third and shows the sound that was heard, s2.
  expect(marks('/ju:/ /e/', [70, 81, 90])).toEqual(['/ju:/ 75', '/s2/ 90']);
  // After /e/ one sound is left, too few for /ju:/, which therefore gets no mark.
  expect(marks('/e/ /ju:/', [70, 81])).toEqual(['/s0/ 70']);
  // Without sounds the written text is kept with the score -1, and the scored words follow it.
  expect(marks('/e/', [])).toEqual(['/e/ -1', 'whole 7']);
  expect(marks('not a word', [], '2004', [])).toEqual(['not a word -1']);
  // Under 2004 the sounds are ignored and the word scores count; "the" has none and is left out.
  expect(marks('the whole', [70], '2004')).toEqual(['whole 7']);
});
