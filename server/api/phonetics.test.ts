/*
 * Checks the sounds through the app's own API functions, with a newly started server for each
 * test. It practises two sounds, then compares the recommendations, and last reads the explanation
 * of every sound with its media.
 */
import { beforeEach, expect, it } from 'vitest';
import * as exercise from '@/exercise/api';
import * as home from '@/home/api';
import * as oral from '@/oral/api';
import { sounds as allSounds } from '../content/phonetics/index.ts';
import { phoneticPractices } from '../content/phonetics/practices.ts';
import { answer, practiceFor } from '../testing/practices.ts';
import { dataOf, expectMedia, startServer } from '../testing/server.ts';

const { signal } = new AbortController();

beforeEach(startServer);

it('recommends the sound that was practised last, then new ones, and explains every sound', async () => {
  const groups = [
    ...(await dataOf(oral.getOralPhoneticsList('yuanYin', signal))),
    ...(await dataOf(oral.getOralPhoneticsList('fuYin', signal))),
  ];
  const sounds = groups.flatMap(({ list }) => list);
  expect(sounds.map(({ quesId }) => quesId)).toEqual(phoneticPractices.map(({ id }) => id));
  // Both practices score 70, but only the second is the last one done. The first ranks behind all
  // new sounds and so falls off the list of four.
  for (const practice of phoneticPractices.slice(0, 2)) {
    await exercise.startAnswer(practice.id, 0);
    await answer(practiceFor(practice), 70);
  }
  const recommended = await dataOf(home.getPhoneticList(signal));
  expect(recommended.map(({ score, lastDo }) => [score, lastDo])).toEqual([
    ['70', true],
    ...Array(3).fill(['', false]),
  ]);
  for (const { symbol } of allSounds) {
    const { content, video, words, sentence } = await dataOf(
      exercise.getPhoneticDetail(symbol, 'zhiyan', signal),
    );
    expect([content.length > 20, words.length, sentence.length]).toEqual([true, 4, 2]);
    await expectMedia([video, ...[...words, ...sentence].map(({ audio }) => audio)]);
  }
  // An unknown symbol has to be refused, not explained with empty content.
  expect(await exercise.getPhoneticDetail('?', 'zhiyan', signal)).toMatchObject({ code: 1 });
});
