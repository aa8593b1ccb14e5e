/*
 * Checks what a student finds again after leaving a practice: the place, the answers and the start
 * time. The tests that resume first write a progress file through one session and then let another
 * read it. All sessions share one `practice`, hence one file, even when their questions differ,
 * which is how a homework changed in the meantime is played through. The remaining tests cover the
 * saved form of single questions and the way from a report to a question.
 */
import { beforeAll, expect, it, vi } from 'vitest';
import { files, openFiles } from '@/platform/files';
import { Route } from '@/platform/nav/Route';
import { evaluateResult } from '@/speech';
import { itemCommonSpoken } from '../types/answerQuestion/item';
import { exerciseDubbing } from '../types/dubbing/item';
import { sentenceFollow } from '../types/followReading/item';
import { exerciseRecord, plainItem } from './records';

vi.mock('@/platform/player', () => ({}));
vi.mock('@/base/debugLog', () => ({ debugLog: () => {} }));
/**
 * These modules are imported only after the mocks above are set, because importing them also loads
 * the player and the log.
 */
const { PracticeSession } = await import('./PracticeSession');
const { exerciseFolders } = await import('./paths');
const { exerciseFlow } = await import('../flow');

beforeAll(openFiles);

const practice = {
  uniqueIdentify: 'practice_sync_ai_text_42_-1_[7, 8]',
  moduleType: 'practiceSyncAIText',
  moduleId: -1,
  quesSubIds: '[7, 8]',
  bookId: '1',
  unitId: '2',
  sectionId: '3',
  title: '',
} as const;
const text = (topicId: number) =>
  sentenceFollow.create({ topicId, biz: '2015', recordList: [exerciseRecord.create()] });
const open = () =>
  new PracticeSession(practice, [text(7), plainItem.create({ biz: '2099' }), text(8)]);

it('an interrupted practice comes back with its answers, and a torn file counts as none', async () => {
  const session = open();
  const [first] = session.itemList as ReturnType<typeof text>[];
  if (!first?.recordList[0]) throw new Error('no sentence');
  first.recordList[0].recordResult = evaluateResult.create({ from: 'device', score: 81.5 });
  first.curIndex = 1;
  // Pages count from 1, while `curIndex` counts from 0: page 3 is the question with topicId 8, the
  // last of three.
  session.curPageIndex = 3;
  session.startTime = 5;
  await session.store();

  const later = open();
  await later.resume();
  expect([later.curPageIndex, later.itemList]).toEqual([3, session.itemList]);
  // The server counts it once, however often it is handed in.
  expect(later.startTime).toBe(5);

  const path = `${exerciseFolders.cache}/${practice.uniqueIdentify}.txt`;
  const saved = await files.text(path);
  await files.write(path, saved?.slice(0, 200) ?? '');
  const fresh = open();
  await fresh.resume();
  expect([fresh.curPageIndex, fresh.itemList]).toEqual([1, open().itemList]);
});

it('who has gone on to a question comes back to it, also without an answer', async () => {
  exerciseFlow.session = open();
  // Nothing is stored explicitly here, so the 2 expected below must come from what `toNext` itself
  // saved. The route's callbacks do nothing because no page is on screen.
  exerciseFlow.toNext(new Route(null, {}, { remove: () => {}, exchange: () => {} }));
  const later = open();
  await later.resume();
  expect(later.curPageIndex).toBe(2);
});

it('a question that could not be shown when it was saved is still to come', async () => {
  const session = open();
  session.curPageIndex = 2;
  await session.store();
  const path = `${exerciseFolders.cache}/${practice.uniqueIdentify}.txt`;
  const saved = JSON.parse((await files.text(path)) ?? '');
  // The app of that time knew nothing of the first question, and kept a key of the last otherwise.
  saved.itemList[0] = plainItem.write(plainItem.create({ biz: '2015' }));
  saved.itemList[2].recordList = 'sentences';
  saved.moduleType = 'practice_of_tomorrow';
  await files.write(path, JSON.stringify(saved));
  const later = open();
  await later.resume();
  // Page 2 was saved, but the first question can't be read back from its reduced form. It counts
  // as not done, so the practice returns to page 1. The broken `recordList` of the last question
  // leaves that one as new too.
  expect([later.curPageIndex, later.itemList]).toEqual([1, open().itemList]);
});

/** The questions of a homework, each with the texts to read, whose ids are the texts' first words. */
type Homework = Record<number, string[]>;
/**
 * Without an `order`, the questions come by ascending id, as JavaScript lists integer keys that
 * way whatever their order in the literal. The first word serves as id so that a text can change
 * and still be the same unit: 'I am' and 'I was' are both 'I'.
 */
const given = (homework: Homework, order = Object.keys(homework).map(Number)) =>
  new PracticeSession(
    practice,
    order.map((topicId) => {
      const units = homework[topicId]?.map((recordText) =>
        exerciseRecord.create({ recordId: recordText.split(' ')[0], recordText }),
      );
      return sentenceFollow.create({ topicId, biz: '2015', recordList: units });
    }),
  );

// The saved state is always the same: 7 is done, 8 is half done with 'You are' next, and 9 is
// untouched. The student should land on the first question with something left to say, in the
// order of the new list. So [9, 8, 7] opens 9, and a new question 6 in front opens 6. If nothing
// is left, as with 7 alone, that last question is shown. A new unit 'He is' before the scored 'I
// am' moves the place within question 8 back to 0.
it.each([
  ['goes on where it was', given({ 7: ['Good day'], 8: ['I am', 'You are'], 9: ['Bye'] }), 8, 1],
  [
    'in another order',
    given({ 7: ['Good day'], 8: ['I am', 'You are'], 9: ['Bye'] }, [9, 8, 7]),
    9,
  ],
  ['without the current question', given({ 7: ['Good day'], 9: ['Bye'] }), 9],
  ['without any question that was still to come', given({ 7: ['Good day'] }), 7],
  ['with a new question in front', given({ 6: ['Hi'], 7: ['Good day'], 8: ['I am'] }), 6],
  ['with other texts', given({ 7: ['Good morning'], 8: ['I was', 'You were'], 9: ['Bye'] }), 8, 1],
  ['with more to read', given({ 7: ['Good day'], 8: ['He is', 'I am', 'You are'] }), 8, 0],
])('a homework that was begun, %s', async (_, later, current, unit = 0) => {
  const begun = given({ 7: ['Good day'], 8: ['I am', 'You are'], 9: ['Bye'] });
  const unitsOf = ({ itemList }: typeof begun) =>
    (itemList as ReturnType<typeof text>[]).flatMap(({ recordList }) => recordList);
  // Scores 'Good day' and 'I am', the first two units across the questions, which leaves 'You are'
  // as the second unit of question 8.
  for (const said of unitsOf(begun).slice(0, 2)) {
    said.recordResult = evaluateResult.create({ from: 'device', score: 80 });
  }
  begun.curPageIndex = 2;
  if (begun.curItem) begun.curItem.curIndex = 1;
  await begun.store();

  // Taken before resuming, because the homework's present texts must survive. Only the results may
  // come from the file, not the old wording.
  const texts = unitsOf(later).map(({ recordText }) => recordText);
  await later.resume();
  expect([later.curItem?.topicId, later.curItem?.curIndex]).toEqual([current, unit]);
  expect(unitsOf(later).map(({ recordText }) => recordText)).toEqual(texts);
  for (const { recordId, recordResult } of unitsOf(later)) {
    // Results follow the unit's id, not its position or text: 'Good morning' keeps the 80 given
    // for 'Good day', whereas the added 'He is' has 0.
    expect(recordResult.score).toBe(['Good', 'I'].includes(recordId) ? 80 : 0);
  }
});

it('a saved question also tells other readers what the app works out, and opens without that', () => {
  const clip = exerciseDubbing.create({
    topicId: 9,
    wordList: [],
    recordList: [],
    videoInfo: {
      id: 4,
      title: 'Hi',
      videoTime: '00:09',
      video: 'https://a/clip.mp4',
      videoImg: '',
      videoAudio: '',
    },
  });
  // The detour through JSON text gives the same plain data that a progress file would hold.
  const saved = JSON.parse(JSON.stringify(exerciseDubbing.write(clip)));
  expect(saved).toMatchObject({
    id: 9,
    show_preview: true,
    videoInfo: { local_video: '211bef501e63c10ae29ffe0150afe311.mp4', local_video_audio: '' },
  });
  // These keys are written for others and are not needed for reading: without them the same clip
  // must come back.
  for (const key of ['id', 'book_id', 'show_preview', 'composeVideoPath']) delete saved[key];
  expect(exerciseDubbing.read(saved)).toEqual(clip);

  // The first group has two entries and the second has one, so positions 0 and 1 belong to group 0
  // and position 2 to group 1.
  const asked = itemCommonSpoken.create({ recordList: [], quesMap: [[1, 2], [3]] });
  expect(itemCommonSpoken.write(asked)).toMatchObject({ recordRelation: { 0: 0, 1: 0, 2: 1 } });
});

// The second question has topicId 0, so a modelId of 0 must not be searched for: it would give 1
// instead of the server's 2.
it.each([
  ['where the server says', { modelId: 7, pageId: 0 }, 0],
  ['at its own place, when questions before it are missing', { modelId: 8, pageId: 4 }, 2],
  ['where the server says, when it gives no name', { modelId: 0, pageId: 2 }, 2],
])('a part of the report leads to the question %s', (_, part, place) => {
  expect(open().placeOf(part)).toBe(place);
});
