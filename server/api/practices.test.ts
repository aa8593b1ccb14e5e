/*
 * Runs every practice through the app's own code against a newly started server: loading, leaving
 * and taking up, submitting, and reading the report back. The helpers turn a placed practice into
 * the form the app uses, load its questions and answer them with a given score. Two further tests
 * cover a server that writes its data differently and a student who asks for the work of another.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { fillAnswers } from '@/answering/submission';
import { takeUp } from '@/answering/takeUp';
import * as exercise from '@/exercise/api';
import { parsePractice } from '@/exercise/loading/parsePractice';
import { PracticeSession } from '@/exercise/model/PracticeSession';
import { idList } from '@/exercise/model/practice';
import type { ExerciseBaseItem } from '@/exercise/model/records';
import { typeOf } from '@/exercise/types';
import type { ExerciseSentenceFollow } from '@/exercise/types/followReading/item';
import { getMentorList } from '@/mentor/api';
import { allPractices } from '../content/practices.ts';
import {
  answer,
  load,
  practiceFor,
  practiceWith,
  slotsOf,
  writesOf,
} from '../testing/practices.ts';
import {
  dataOf,
  expectMedia,
  giveAnswer,
  signIn,
  startServer,
  writtenLoosely,
} from '../testing/server.ts';

const { signal } = new AbortController();

beforeEach(startServer);

describe.each(allPractices.map((each) => [each.name, each] as const))('%s', (_, placed) => {
  const practice = practiceFor(placed);

  it('opens in the app, without what the app cannot read', async () => {
    const items = await load(practice);
    // Questions without answers are those the app cannot read. They have to be left out without
    // disturbing the order of the rest.
    const good = placed.questions.filter(({ answers }) => answers.length);
    expect(items.map(({ topicId }) => topicId)).toEqual(good.map(({ id }) => id));
    for (const item of items) {
      const { sounds, videos } = typeOf(item.biz);
      await expectMedia([...sounds(item), ...(videos?.(item) ?? [])]);
    }
    const followed = items.filter(({ biz }) => ['2015', '2016', '2018', '2023'].includes(biz));
    for (const item of followed as ExerciseSentenceFollow[]) {
      const units = item.recordList;
      await expectMedia(units.flatMap(({ picUrl }) => picUrl || []));
      let end = 0;
      for (const { originalAudioStart: start, originalAudioDuration: length } of units) {
        expect(length, 'run npm run sounds').toBeGreaterThan(200);
        // Sentences cut from one shared recording must not overlap: if the first starts at 0 and
        // lasts 1500, the next may start at 1500 at the earliest. Without a shared recording each
        // one only has to start at 0 or later.
        expect(start).toBeGreaterThanOrEqual(item.audio ? end : 0);
        end = start + length;
      }
    }
  });

  it('can be left and taken up with all answers', async () => {
    for (const fresh of await load(practice)) {
      const { item: codec, slots } = typeOf(fresh.biz);
      const store = (item: ExerciseBaseItem) => JSON.stringify(codec.write(item));
      // An untouched question must survive being stored, or the comparison after taking it up
      // would prove little.
      expect(codec.read(JSON.parse(store(fresh)))).toEqual(fresh);
      // The answers are put in by the reviver while the stored text is parsed, so no type needs
      // code of its own here.
      const item = codec.read(JSON.parse(store(fresh), giveAnswer));
      expect(takeUp(fresh, codec.read(JSON.parse(store(item))))).toEqual(item);
      expect(slots(item).every((slot) => slot.isFinished())).toBe(true);
    }
  });

  it('gives full marks to whoever answers it perfectly, and the answers back', async () => {
    const { recordId } = await answer(practice, 100);
    // The record alone finds the report here; the id of -1 belongs to no practice.
    const submitted = { moduleType: practice.moduleType, id: -1, recordId };
    const report = await dataOf(exercise.getReport(submitted, signal));
    expect(report).toMatchObject({ score: '100', allScore: '100', time: 1 });
    expect(idList(report.quesSubIds)).toBe(practice.quesSubIds);
    const items = await load(practice);
    const { answerContent = {} } = await dataOf(exercise.fetchReportDetail(submitted, signal));
    fillAnswers(items, answerContent, slotsOf);
    const writes = items.flatMap(writesOf);
    // Passes also when nothing was written, as `every` is true for an empty list. The check of the
    // slots further down covers that case.
    expect(writes.every(({ judgeAnswer }) => judgeAnswer?.every(({ isRight }) => isRight))).toBe(
      true,
    );
    // Written answers have been checked by their judgement above, so a practice that holds any
    // ends here.
    if (writes.length) return;
    expect(items.flatMap(slotsOf).every((slot) => slot.isFinished())).toBe(true);
    // A practice counts as spoken if no answer of its first question has a right choice. Only then
    // is an analysis expected on the first question.
    const isSpoken = placed.questions[0]?.answers.every(({ right }) => !right);
    expect(items[0]).toMatchObject({ analyzeMap: isSpoken ? { fluency: 70 } : undefined });
  });
});

it('reads the same from a server that writes numbers and maps otherwise', async () => {
  for (const practice of allPractices) {
    const detail = await dataOf(exercise.getExerciseDetailInfo(practiceFor(practice)));
    // Only the questions are rewritten; parsing must give the same result as for the plain reply.
    const loose = { ...detail, questions: writtenLoosely(detail.questions) };
    expect(parsePractice(loose), practice.name).toEqual(parsePractice(detail));
  }
});

it("keeps a student's work from others, and refuses answers that fit no practice", async () => {
  const practice = practiceFor(practiceWith('My Desk Mate'));
  const { recordId } = await answer(practice, 80);
  const [mentor] = await dataOf(getMentorList(1, signal));
  const ofPractice = { moduleType: practice.moduleType, id: -1, recordId };
  // The same record number is also tried as a homework record, together with a homework that the
  // first student really has.
  const ofHomework = { ...ofPractice, moduleType: 'mentorSync', id: mentor?.homeId ?? 0 } as const;
  // From here on another student asks, so all five requests must fail, the last because an empty
  // list of answers fits no practice.
  await signIn('13800000005');
  const replies = await Promise.all([
    exercise.getReport(ofPractice, signal),
    exercise.fetchReportDetail(ofPractice, signal),
    exercise.getReport(ofHomework, signal),
    exercise.getExerciseInfo(ofHomework.id, signal),
    exercise.submitData(new PracticeSession(practice, []), '[]'),
  ]);
  // Any code but 0 will do, but each refusal must carry a message as text.
  for (const { code, msg } of replies)
    expect([code === 0, msg]).toEqual([false, expect.any(String)]);
});
