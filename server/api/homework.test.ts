/*
 * Takes homework through its whole course on a server started before each test: listed as open,
 * handed in, scored, and found again in the history. Homework for the practice engine is answered
 * at chosen scores, while that for the exam engine is submitted without answers. Classroom
 * exercises and school exams must keep their histories apart from it. The last test signs in a
 * student without a class, who sees homework only after joining one.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { bindClass, searchClass } from '@/base/classes';
import { homeworkModuleOf } from '@/base/modules';
import * as exercise from '@/exercise/api';
import type { Practice } from '@/exercise/model/practice';
import { idList } from '@/exercise/model/practice';
import * as home from '@/home/api';
import { type Mentor, noClassCode } from '@/homework/mentor';
import { getHistoryList, getMentorList } from '@/mentor/api';
import * as topic from '@/topic/api';
import { answer, practiceFor, practiceWith } from '../testing/practices.ts';
import { dataOf, signIn, startServer } from '../testing/server.ts';

const { signal } = new AbortController();

beforeEach(startServer);

describe('homework', () => {
  // Gives the state of each open homework by its name. What is done is missing from the result, so
  // the tests look for the absence of a name. Two homeworks with one name would overwrite each
  // other here.
  const open = async () => {
    const list = await dataOf(getMentorList(1, signal));
    return Object.fromEntries(list.map(({ name, hwState }) => [name, hwState]));
  };
  const name = 'Unit 1 对话跟读与单词';

  it('of the practice engine comes back until the student has reached its pass mark', async () => {
    const [mentor] = await dataOf(getMentorList(1, signal));
    const { homeId, type, hwType } = mentor as Mentor;
    const { info, quesSubIds } = await dataOf(exercise.getExerciseInfo(homeId, signal));
    // The content is that of an ordinary practice, but module, id and question ids are the
    // homework's own, so the server takes the submission as homework.
    const practice: Practice = {
      ...practiceFor(practiceWith('The New Boy')),
      moduleType: homeworkModuleOf(type, hwType),
      moduleId: homeId,
      quesSubIds: idList(quesSubIds),
    };
    expect([info?.name, (await open())[name]]).toEqual([name, 'normal']);
    // The two scores enclose the pass mark: 50 is sent back, 60 is enough. A mark moved to 50 or
    // below, or above 60, breaks the test.
    expect(await answer(practice, 50)).toMatchObject({ score: '50', scoreLevel: 1 });
    expect((await open())[name]).toBe('sendBack');
    const { recordId } = await answer(practice, 60);
    // Passing takes the homework off the open list, while being sent back kept it there.
    expect(await open()).not.toHaveProperty(name);
    const submitted = { ...practice, id: homeId, recordId };
    const { answers } = await dataOf(exercise.getReport(submitted, signal));
    // The homework has two pages, counted from 0, each with its own score.
    expect(answers.map(({ score, pageId }) => [score, pageId])).toEqual([
      ['60', 0],
      ['60', 1],
    ]);
    // What is passed stays so, however badly it goes another time.
    expect(await answer(practice, 40)).toMatchObject({ scoreLevel: 2 });
    expect(await open()).not.toHaveProperty(name);
    const history = await dataOf(getHistoryList('homework', 1, signal));
    // Newest first, and each attempt keeps its own state: 40 stays normal because the homework was
    // already passed, but the earlier 50 remains marked as sent back.
    expect(history.map(({ score, hwState }) => [score, hwState])).toEqual([
      ['40', 'normal'],
      ['60', 'normal'],
      ['50', 'sendBack'],
    ]);
  });

  it('of the exam engine is a paper of its own', async () => {
    const list = await dataOf(getMentorList(1, signal));
    const { homeId, name } = list.find(({ type }) => type === 'exam') as Mentor;
    const { exam, quesList } = await dataOf(topic.getExamInfo('mentorExam', homeId, signal));
    expect([exam?.name, quesList.length > 0]).toEqual([name, true]);
    const { orderDetail } = await dataOf(topic.getTopicDetailInfo('mentorExam', homeId));
    const { answers } = await dataOf(topic.getAnswerSheet('mentorExam', homeId, signal));
    // A pageId is a place in orderDetail, so the last one must stay below its length: with 5
    // entries, 4 at most.
    expect(answers.at(-1)?.pageId).toBeLessThan(orderDetail.length);
    // An empty list of answers still counts as handed in: it scores 0, and the homework leaves the
    // open list.
    const submission = {
      moduleId: homeId,
      answerContent: '[]',
      duration: 9,
      startTime: 1,
      collectionId: 0,
    };
    const { recordId } = await dataOf(topic.submitData('mentorExam', submission));
    const submitted = { moduleType: 'mentorExam', id: homeId, recordId } as const;
    expect(await dataOf(topic.getReport(submitted, signal))).toMatchObject({ score: '0', time: 9 });
    expect(await dataOf(topic.fetchReportDetail(submitted, signal))).toHaveProperty(
      'answerContent',
    );
    expect(await open()).not.toHaveProperty(name);
    const [latest] = await dataOf(getHistoryList('homework', 1, signal));
    // The history shows points out of the total, whereas the report above gives the bare score.
    expect(latest?.score).toBe('0/20');
  });

  it.each([
    ['课堂练习：两分钟听说热身', 'mentorClassRoom', 'classRoom'],
    ['机房考试：我的校园生活', 'mentorSchoolExam', 'schoolExam'],
  ] as const)('%s has a history of its own', async (name, moduleType, kind) => {
    const list = await dataOf(getMentorList(2, signal));
    // The id falls back to 0 if the name isn't listed, and the check on orderDetail then guards
    // against going on with nothing.
    const id = list.find((each) => each.name === name)?.homeId ?? 0;
    const { orderDetail } = await dataOf(topic.getTopicDetailInfo(moduleType, id));
    expect(orderDetail.length).toBeGreaterThan(0);
    // Empty before the first submission, so the two records found later can only come from the
    // loop below.
    expect(await dataOf(getHistoryList(kind, 1, signal))).toEqual([]);
    for (const startTime of [1, 2]) {
      const submission = { moduleId: id, answerContent: '[]', duration: 9, startTime };
      await dataOf(topic.submitData(moduleType, { ...submission, collectionId: 0 }));
    }
    const [latest, first] = await dataOf(getHistoryList(kind, 1, signal));
    expect([latest?.name, first?.name]).toEqual([name, name]);
    const recordId = latest?.hwStudyId ?? 0;
    // Both records bear the same name, so the ids tell them apart: the larger one is newer and
    // must come first.
    expect(recordId).toBeGreaterThan(first?.hwStudyId ?? 0);
    const { answers } = await dataOf(topic.getReport({ moduleType, id, recordId }, signal));
    expect(answers.length).toBeGreaterThan(0);
    // Neither submission may turn up among the homework.
    expect(await dataOf(getHistoryList('homework', 1, signal))).toEqual([]);
  });

  it('is for members of a class, which a student can join once', async () => {
    // Another student, who has no class yet, takes the place of the usual one.
    await signIn('13800000005');
    // An error is expected, so the code is read from the reply itself. The home page's version of
    // the call turns the same case into 'noClass'.
    expect((await getMentorList(1, signal)).code).toBe(noClassCode);
    expect(await dataOf(home.getMentorList(signal))).toBe('noClass');
    expect((await searchClass('99')).data).toBeUndefined();
    expect((await searchClass('80801')).data).toMatchObject({ classNo: '80801' });
    expect((await bindClass('80801')).code).toBe(0);
    // Joining is enough to open the homework of that class, with no new sign-in.
    expect(Object.keys(await open())).toEqual(['Unit 1 对话跟读']);
    // A second class is refused even though the first was joined without trouble.
    expect((await bindClass('80703')).code).not.toBe(0);
  });
});
