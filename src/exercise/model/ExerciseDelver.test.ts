/*
 * Checks how a practice survives being stored and resumed, working on real progress files. A saved
 * ExerciseDelver is read back by a second one built from the same `practice`, since both derive
 * the file's name from `uniqueIdentify`. Two tests then damage that file, by cutting it short or
 * by changing single keys, and compare the outcome with an untouched instance from `open()`. The
 * last cases need no file: they look up which question a part of the report leads to.
 */
import { beforeAll, expect, it, vi } from 'vitest';
import { files, openFiles } from '@/platform/files';
import { evaluateResult } from '@/speech';
import { sentenceFollow } from '../types/followReading/item';
import { exerciseRecord, plainItem } from './records';

vi.mock('@/platform/player', () => ({}));
vi.mock('@/base/debugLog', () => ({ debugLog: () => {} }));
/**
 * Imported with `await import` after the mocks, so that the player and the log are already
 * replaced when this module loads what it depends on.
 */
const { ExerciseDelver } = await import('./ExerciseDelver');
const { exerciseFolders } = await import('./paths');

beforeAll(openFiles);

const practice = {
  uniqueIdentify: 'practice_sync_ai_text_42_-1_[7, 8]',
  moduleType: 'practiceSyncAIText',
  moduleId: -1,
  quesSubIds: '[7, 8]',
  bookId: '1',
  unitId: '2',
  sectionId: '3',
  delverTitle: '',
} as const;
const text = (topicId: number) =>
  sentenceFollow.create({ topicId, biz: '2015', recordList: [exerciseRecord.create()] });
const open = () =>
  new ExerciseDelver(practice, [text(7), plainItem.create({ biz: '2099' }), text(8)]);

it('an interrupted practice comes back with its answers, and a torn file counts as none', async () => {
  const delver = open();
  const [first] = delver.itemList as ReturnType<typeof text>[];
  if (!first?.recordList[0]) throw new Error('no sentence');
  first.recordList[0].recordResult = evaluateResult.create({ from: 'device', score: 81.5 });
  first.curIndex = 1;
  delver.curPageIndex = 3;
  await delver.store();

  const later = open();
  await later.resume();
  expect([later.curPageIndex, later.itemList]).toEqual([3, delver.itemList]);

  const path = `${exerciseFolders.cache}/${practice.uniqueIdentify}.txt`;
  const saved = await files.text(path);
  // The first 200 characters are an unfinished piece of JSON. The practice is then expected to
  // start on page 1 with untouched questions, instead of failing.
  await files.write(path, saved?.slice(0, 200) ?? '');
  const fresh = open();
  await fresh.resume();
  expect([fresh.curPageIndex, fresh.itemList]).toEqual([1, open().itemList]);
});

it('a question that could not be shown when it was saved begins afresh, the others stay', async () => {
  const delver = open();
  delver.curPageIndex = 2;
  await delver.store();
  const path = `${exerciseFolders.cache}/${practice.uniqueIdentify}.txt`;
  const saved = JSON.parse((await files.text(path)) ?? '');
  // The app of that time knew nothing of the first question, and kept a key of the last otherwise.
  saved.itemList[0] = plainItem.write(plainItem.create({ biz: '2015' }));
  saved.itemList[2].recordList = 'sentences';
  saved.moduleType = 'practice_of_tomorrow';
  await files.write(path, JSON.stringify(saved));
  const later = open();
  await later.resume();
  expect([later.curPageIndex, later.itemList]).toEqual([2, open().itemList]);
});

// The questions have the topicIds 7, 0 and 8. A modelId of 8 is found at index 2, although pageId
// 4 lies past the end. A modelId of 0 counts as no name: looked up, it would match the plain
// question at index 1, but pageId 2 is expected to win.
it.each([
  ['where the server says', { modelId: 7, pageId: 0 }, 0],
  ['at its own place, when questions before it are missing', { modelId: 8, pageId: 4 }, 2],
  ['where the server says, when it gives no name', { modelId: 0, pageId: 2 }, 2],
])('a part of the report leads to the question %s', (_, part, place) => {
  expect(open().placeOf(part)).toBe(place);
});
