/*
 * Checks which work mode applies before and after a choice is stored.
 */
import { beforeAll, expect, it } from 'vitest';
import { openFiles, savePreference } from '@/platform/files';
import { getWorkMode, saveWorkMode } from './WorkMode';

beforeAll(openFiles);

it('a type leads in its usual way until the student chooses one for all', async () => {
  expect([getWorkMode('follow'), getWorkMode('speed')]).toEqual(['follow', 'speed']);
  await saveWorkMode('speed');
  expect(getWorkMode('follow')).toBe('speed');
  // Neither 'follow' nor 'correct', so getWorkMode falls back to 'speed', although 'follow' is
  // passed as usual.
  await savePreference('exercise_work_mode', 'something old');
  expect(getWorkMode('follow')).toBe('speed');
});
