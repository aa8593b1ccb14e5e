/*
 * Writes a selection file by hand, signs in student 7 and checks which id init takes from it.
 */
import { afterEach, expect, it } from 'vitest';
import { files } from '@/platform/files';
import { loginDataManager } from './LoginDataManager';
import { loginInfo } from './records';
import { paperSelection } from './StoredSelection';

// The selection is shared by the cases, and init does nothing while an id is set.
afterEach(() => paperSelection.clear());

it.each([
  ['comes back for the student who made it', { uid: '7', selectId: 12 }, 12],
  ['of another student stays away', { uid: '8', selectId: 12 }, undefined],
  ['that is broken is none', { uid: 7 }, undefined],
])('a selection %s', async (_, stored, selected) => {
  loginDataManager.info = loginInfo.create({ uid: '7' });
  await files.write('/support/paperselectedInfo', JSON.stringify(stored));
  await paperSelection.init();
  expect(paperSelection.id).toBe(selected);
  paperSelection.clear();
  // Reads again, so an id still in the file would come back.
  await paperSelection.init();
  expect(paperSelection.id).toBeUndefined();
});
