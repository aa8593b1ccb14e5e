/*
 * Checks which answer files the cache lets go: by age when recordings need room, by student when
 * somebody cleans up. A saved progress file protects the recording whose name stands in it, so
 * each test writes both kinds.
 */
import { expect, it } from 'vitest';
import { eventBus } from '@/base/EventBus';
import { loginDataManager, loginInfo } from '@/base/stores';
import { files } from '@/platform/files';
import { makeRoom, offerCacheCleaning } from './cache';

const at = (ms: number) => 1_800_000_000_000 + ms;

it('the oldest recordings make room, but none of an answer that isn’t handed in yet', async () => {
  const [practice, paper, tutor] = ['exercise', 'topic', 'spoken'].map(
    (engine) => `/support/useAnswers/${engine}/audioCache`,
  );
  const kept = `practice_7_${at(1)}.wav`;
  // The first number in the name of `older` has thirteen digits too. The last one must count, or
  // this file would pass for the youngest.
  const recordings = {
    old: `${paper}/paper_1_${at(2)}.wav`,
    older: `${practice}/practice_9999999999999_${at(0)}.wav`,
    young: `${practice}/practice_8_${at(4)}.wav`,
    said: `${tutor}/__${at(3)}.wav`,
    kept: `${practice}/${kept}`,
  };
  for (const path of Object.values(recordings)) await files.write(path, 'x'.repeat(10));
  const progress = '/support/useAnswers/exercise/cache/practice.txt';
  await files.write(progress, JSON.stringify({ localAudioUrl: kept }));

  const left = () =>
    Object.entries(recordings).flatMap(([name, path]) => (files.isFile(path) ? name : []));
  // Four recordings count, 40 bytes in all; the kept one doesn't. 40 falls to exactly 0, which is
  // still room enough.
  await makeRoom(40);
  expect(left()).toHaveLength(5);
  // From the youngest down, 25 falls to 15, 5, -5 and -15, so `old` and `older` go.
  await makeRoom(25);
  expect(left()).toEqual(['young', 'said', 'kept']);
  await makeRoom(0);
  expect(left()).toEqual(['kept']);
  expect(files.isFile(progress)).toBe(true);
});

it('who cleans up a shared phone loses the own answers, and nobody else’s', async () => {
  const folder = '/support/useAnswers/exercise';
  const answersOf = async (uid: string, practice: string) => {
    const recording = `${folder}/audioCache/${uid}.wav`;
    const progress = `${folder}/cache/mentor_sync_${uid}_${practice}.txt`;
    await files.write(recording, 'spoken');
    await files.write(progress, JSON.stringify({ localAudioUrl: `${uid}.wav` }));
    return [recording, progress];
  };
  const own = await answersOf('7', '5_-1');
  // The 7 stands second in this name, so it must not make the file the progress of student 7.
  const others = await answersOf('8', '7_-1');
  loginDataManager.info = loginInfo.create({ uid: '7' });
  offerCacheCleaning();
  expect(await eventBus.ask('event_app_get_cache_size', 'answerCache')).toBeGreaterThan(0);
  await eventBus.ask('event_app_clean_cache_size', 'answerCache');
  expect(own.some((path) => files.isFile(path))).toBe(false);
  expect(others.every((path) => files.isFile(path))).toBe(true);
  // Zero although the files of 8 remain: the size counts only what cleaning would delete.
  expect(await eventBus.ask('event_app_get_cache_size', 'answerCache')).toBe(0);
});
