import { beforeEach, describe, expect, it } from 'vitest';
import { answerContentOf, fillAnswers } from '@/answering/submission';
import { bindClass, searchClass } from '@/base/classes';
import { getSectionGradeList } from '@/base/grades';
import { homeworkModuleOf, type QuestionModule, questionModuleOf } from '@/base/modules';
import * as exercise from '@/exercise/api';
import { idList } from '@/exercise/ExerciseManager';
import { parsePractice } from '@/exercise/loading/parsePractice';
import { ExerciseDelver, type Practice } from '@/exercise/model/ExerciseDelver';
import type { ExerciseBaseItem } from '@/exercise/model/records';
import { isSupported, typeOf } from '@/exercise/types';
import type { ExerciseWrite } from '@/exercise/types/common/exerciseWrite';
import type { ExerciseDubbing } from '@/exercise/types/dubbing/item';
import type { ExerciseSentenceFollow } from '@/exercise/types/followReading/item';
import { unsupported } from '@/exercise/types/unsupported';
import * as home from '@/home/api';
import { type Mentor, noClassCode } from '@/homework/mentor';
import { getHistoryList, getMentorList } from '@/mentor/api';
import * as oral from '@/oral/api';
import * as aid from '@/oral/teachingAid/api';
import * as paper from '@/paper/api';
import { evaluateResult } from '@/speech';
import * as topic from '@/topic/api';
import { getBookList } from '@/ui/books/textbooks';
import { aidPractices } from '../content/aids/index.ts';
import { books, type PlacedPractice, practices } from '../content/books/index.ts';
import { clips } from '../content/clips/index.ts';
import { sounds as allSounds } from '../content/phonetics/index.ts';
import { phoneticPractices } from '../content/phonetics/practices.ts';
import { allPractices } from '../content/practices.ts';
import { dataOf, giveAnswer, signIn, startServer } from '../testing.ts';

const { signal } = new AbortController();

let server: Awaited<ReturnType<typeof startServer>>;

beforeEach(async () => {
  server = await startServer();
});

const practiceWith = (name: string) =>
  practices.find((practice) => practice.name === name) as PlacedPractice;

const practiceFor = ({ book, unit, section, questions }: PlacedPractice): Practice => ({
  uniqueIdentify: '',
  moduleType: questionModuleOf(section.kind),
  moduleId: -1,
  quesSubIds: idList(questions.map(({ id }) => id)),
  bookId: String(book.id),
  unitId: String(unit.id),
  sectionId: String(section.id),
  delverTitle: '',
});

const slotsOf = (item: ExerciseBaseItem) => typeOf(item.biz).slots(item);

const writesOf = (item: ExerciseBaseItem) =>
  ('writeList' in item ? item.writeList : []) as ExerciseWrite[];

const load = async (practice: Practice) =>
  parsePractice(await dataOf(exercise.getExerciseDetailInfo(practice)));

const allAnswers = allPractices.flatMap(({ questions }) =>
  questions.flatMap(({ answers }) => answers),
);

/** Speaks every answer of a practice equally well, chooses and writes what is right, and hands it in. */
async function answer(
  practice: Practice,
  score: number,
  finish: (item: ExerciseBaseItem) => void = () => {},
): Promise<Record<string, unknown>> {
  const items = await load(practice);
  items.forEach(finish);
  const speech = evaluateResult.write(evaluateResult.create({ from: 'test', score, fluency: 70 }));
  for (const slot of items.flatMap(slotsOf)) {
    const right = allAnswers.find(({ id }) => id === slot.id)?.right;
    slot.fill({ stu_score: String(score), user_answer: { answer: right ? [right] : speech } });
  }
  for (const write of items.flatMap(writesOf)) {
    write.answers = write.correctAns.map(([text = '']) => text);
  }
  const delver = new ExerciseDelver(practice, items);
  return (await dataOf(
    exercise.submitData(
      delver,
      answerContentOf(items.filter(isSupported), slotsOf, (item) => ({
        ...typeOf(item.biz).details?.(item),
      })),
    ),
  )) as Record<string, unknown>;
}

/** What the app downloads and shows must be there. */
async function expectMedia(urls: string[]) {
  for (const url of urls) {
    const reply = await server.request(url);
    expect([url, reply.status]).toEqual([url, 200]);
    expect((await reply.blob()).size).toBeGreaterThan(100);
  }
}

describe.each(allPractices.map((each) => [each.name, each] as const))('%s', (_, placed) => {
  const practice = practiceFor(placed);

  it('opens in the app, without what the app cannot read', async () => {
    const items = await load(practice);
    const known = items.filter(({ biz }) => typeOf(biz) !== unsupported);
    const good = placed.questions.filter(({ answers }) => answers.length);
    expect(known.map(({ topicId }) => topicId)).toEqual(good.map(({ id }) => id));
    for (const item of known) {
      const { sounds, videos } = typeOf(item.biz);
      await expectMedia([...sounds(item), ...(videos?.(item) ?? [])]);
    }
    const followed = known.filter(({ biz }) => ['2015', '2016', '2018', '2023'].includes(biz));
    for (const item of followed as ExerciseSentenceFollow[]) {
      const units = item.recordList;
      await expectMedia(units.flatMap(({ picUrl }) => picUrl || []));
      let end = 0;
      for (const { originalAudioStart: start, originalAudioDuration: length } of units) {
        expect(length, 'run npm run sounds').toBeGreaterThan(200);
        expect(start).toBeGreaterThanOrEqual(item.audio ? end : 0);
        end = start + length;
      }
    }
  });

  it('can be left and taken up with all answers', async () => {
    for (const fresh of await load(practice)) {
      const { item: codec, slots } = typeOf(fresh.biz);
      const store = (item: ExerciseBaseItem) => JSON.stringify(codec.write(item));
      expect(codec.read(JSON.parse(store(fresh)))).toEqual(fresh);
      const item = codec.read(JSON.parse(store(fresh), giveAnswer));
      expect(codec.read(JSON.parse(store(item)))).toEqual(item);
      expect(slots(item).every((slot) => slot.isFinished())).toBe(true);
    }
  });

  it('gives full marks to whoever answers it perfectly, and the answers back', async () => {
    const { question_record_id } = await answer(practice, 100);
    const submitted = {
      moduleType: practice.moduleType,
      id: -1,
      recordId: question_record_id as number,
    };
    const report = await dataOf(exercise.getReport(submitted, signal));
    expect(report).toMatchObject({ score: '100', allScore: '100', time: 1 });
    expect(idList(report.quesSubIds)).toBe(practice.quesSubIds);
    const items = await load(practice);
    const { answerContent = {} } = await dataOf(exercise.fetchReportDetail(submitted, signal));
    fillAnswers(items, answerContent, slotsOf);
    const writes = items.flatMap(writesOf);
    expect(writes.every(({ judgeAnswer }) => judgeAnswer?.every(({ isRight }) => isRight))).toBe(
      true,
    );
    if (writes.length) return;
    expect(items.flatMap(slotsOf).every((slot) => slot.isFinished())).toBe(true);
    const isSpoken = placed.questions[0]?.answers.every(({ right }) => !right);
    expect(items[0]).toMatchObject({ analyzeMap: isSpoken ? { fluency: 70 } : undefined });
  });
});

it('lists exam sets and their papers, all or by grade and type', async () => {
  const sets = await dataOf(paper.getPapers(0, 0, signal));
  expect(sets.map(({ examIds }) => examIds.length)).toEqual(sets.map(({ total }) => total));
  await expectMedia(sets.flatMap(({ pic }) => pic ?? []));
  const [, type] = await dataOf(paper.getPapersTypeInfo());
  const narrowed = await dataOf(paper.getPapers(7, type?.id ?? 0, signal));
  expect(narrowed.map(({ examType, grade }) => [examType, grade])).toEqual([
    [type?.name, '七年级'],
  ]);
  for (const { id, examIds } of sets) {
    const { list } = await dataOf(paper.getPaperList(id, 'paper', signal));
    expect(list.map((each) => each.id)).toEqual(examIds);
  }
  expect(await paper.getPaperList(0, 'paper', signal)).toMatchObject({ msg: '该试卷集已下架' });
});

describe('the study tab', () => {
  const icons = async (unitId: number) => {
    const list = await dataOf(home.getSyncAIStudyUnitItemList(0, unitId, signal));
    return list.map(({ finish, total, isOpen }) => (isOpen ? `${finish}/${total}` : 'closed'));
  };

  it('counts what the student submitted, and leads back to the unit that was opened last', async () => {
    const { unit, book, section } = practiceWith('Up So Early');
    expect(await icons(unit.id)).toEqual(['0/2', '0/3', '0/2', '0/6']);
    for (const score of [90, 59.4]) await answer(practiceFor(practiceWith('Up So Early')), score);
    expect(await icons(unit.id)).toEqual(['0/2', '1/3', '0/2', '0/6']);
    const place = { categoryId: book.series.id, bookId: book.id, unitId: unit.id };
    const { total, finish, list } = await dataOf(
      oral.getOralList('practiceSyncAIText', place, signal),
    );
    expect([total, finish, list[0]?.list[0]?.score, list[0]?.id]).toEqual([
      3,
      1,
      '59.5',
      section.id,
    ]);
    const { selectUnit } = await dataOf(home.getSyncAIStudyUnitList(0, signal));
    expect(selectUnit?.id).toBe(unit.id);

    const history = (module: QuestionModule, page = 1) =>
      dataOf(oral.getOralHistoryList(module, book.series.id, page, signal));
    expect((await history('practiceSyncAIText')).map(({ score }) => score)).toEqual(['59.5', '90']);
    expect(await history('practiceSyncAIText', 2)).toEqual([]);
    expect(await history('practiceSyncAIWord')).toEqual([]);
  });

  it('remembers the book that the student has chosen, also one without units', async () => {
    const sections = await dataOf(getSectionGradeList('practice'));
    const offered = await Promise.all(
      sections.flatMap((section) =>
        section.gradeList.map((grade) =>
          dataOf(getBookList('practice', section.id, grade.id, signal)),
        ),
      ),
    );
    const found = offered.flat().flatMap((category) => category.books);
    expect(found.map(({ id }) => id)).toEqual(books.map(({ id }) => id));
    await expectMedia(found.map(({ bookFace }) => bookFace));
    for (const { id, units } of books) {
      await home.getSyncAIStudyUnitList(id, signal);
      const { selectBook, unitList } = await dataOf(home.getSyncAIStudyUnitList(0, signal));
      expect([selectBook?.id, unitList.length]).toEqual([id, units.length]);
      await expectMedia(unitList.map(({ pic }) => pic));
    }
  });
});

it('opens a quality textbook where the student read last, with a history for each category', async () => {
  const categories = await dataOf(home.getQualityTextBookList(signal));
  await expectMedia(categories.map(({ pic }) => pic));
  await expectMedia((await dataOf(home.getSyncList(signal))).map(({ img }) => img));
  for (const { id: categoryId } of categories) {
    const { selectGrade, list } = await dataOf(oral.getBookListForCategory(categoryId));
    expect(selectGrade?.name).toBe('七年级');
    const last = list.at(-1) as oral.GradeBook;
    const book = last.books.at(-1) as oral.Book;
    await expectMedia([book.bookFace]);
    const place = { categoryId, gradeId: last.id, bookId: book.id };
    const unread = await dataOf(oral.getExpandList(place, signal));
    const ids = unread.list.at(-1)?.list.at(-1)?.quesSubIds;
    await answer(practiceFor(allPractices.find(({ id }) => id === ids?.[0]) as PlacedPractice), 80);
    expect(await dataOf(oral.getExpandList(place, signal))).toMatchObject({ finish: 1 });
    expect(await dataOf(oral.getBookListForCategory(categoryId))).toMatchObject({
      selectBook: { id: book.id },
      selectGrade: { id: last.id },
    });
    const history = await dataOf(oral.getOralHistoryList('practiceExpand', categoryId, 1, signal));
    expect(history.map(({ unitName }) => unitName)).toEqual([book.name]);
  }
});

it('keeps the student’s teaching aid, and a history for each', async () => {
  const any = await dataOf(aid.getEduHelpBookList(2, 0, signal));
  for (const book of any?.bookList ?? []) {
    await expectMedia([book.bookPic]);
    await dataOf(aid.chooseEduHelpBook({ ...book, section: 2, gradeId: 7 }));
    const saved = await dataOf(aid.getCurrentEduBook(signal));
    expect(saved?.currentBook).toEqual({ ...book, section: 2, gradeId: 7 });
    const units = await dataOf(aid.getEduHelpBook(book.id, signal));
    const itemsOf = async ({ id }: aid.EduUnit) => {
      const { itemList, classHourList } = await dataOf(aid.getUnitContent(id, signal));
      return [...itemList, ...classHourList.flatMap(({ list }) => list)];
    };
    const items = (await Promise.all(units.map(itemsOf))).flat();
    const recordings = items.filter(({ type }) => type === 'audio');
    await expectMedia(recordings.flatMap(({ sourceUrl, pic }) => [sourceUrl, pic]));
    expect(recordings.every(({ duration }) => duration > 5000)).toBe(true);
    for (const { id, rId, parentId } of items.filter(({ type }) => type === 'exam')) {
      const { list } = await dataOf(paper.getPaperList(parentId, 'paper', signal));
      expect(list).toContainEqual(expect.objectContaining({ id, rId }));
    }
    const exercise = items.find(({ type }) => type === 'sync');
    const placed = aidPractices.find(({ id }) => id === exercise?.id) as PlacedPractice;
    await answer(practiceFor(placed), 80);
    const [first] = units;
    expect(first && (await itemsOf(first))).toContainEqual(
      expect.objectContaining({ id: placed.id, isSubmit: 1, score: 80 }),
    );
    const history = await dataOf(oral.getOralHistoryList('eduTeachExercise', book.id, 1, signal));
    expect(history.map(({ name, sectionName }) => [name, sectionName])).toEqual([
      [placed.name, placed.section.name],
    ]);
  }
});

describe('dubbing', () => {
  const names = (list: { name: string }[]) => list.map(({ name }) => name);

  it('finds clips by stage, grade and type, the stage of the student first', async () => {
    const { studySection, typeList } = await dataOf(oral.getOralComposeFilter(signal));
    expect(names(studySection)).toEqual(['初中', '小学']);
    const find = (sectionId: number, gradeId = 0, typeId = 0) =>
      dataOf(oral.getOralComposeList({ sectionId, gradeId, typeId, page: 1, lastId: 0 }, signal));
    const found = await Promise.all(studySection.map(({ id }) => find(id)));
    expect(names(found.flat()).sort()).toEqual(names(clips).sort());
    await expectMedia(found.flat().map(({ imgUrl }) => imgUrl));
    for (const { id, gradeList } of studySection) {
      for (const grade of gradeList) expect(await find(id, grade.id)).not.toEqual([]);
      for (const type of typeList) expect(await find(id, 0, type.id)).not.toEqual([]);
    }
  });

  it('brings other clips each time, and related ones to each', async () => {
    const first = await dataOf(home.getDubbingList(0, signal));
    const next = await dataOf(home.getDubbingList(first.at(-1)?.id ?? 0, signal));
    expect(names([...first, ...next]).sort()).toEqual(names(clips).sort());
    const [clip] = await load(practiceFor(clips[0] as PlacedPractice));
    const related = await dataOf(exercise.getDubbingRelation(clip as ExerciseDubbing, signal));
    expect(names(related)).not.toContain(clip?.topicTitle);
  });

  it('gives the film back in the report, which the history leads to', async () => {
    const practice = practiceFor(clips[0] as PlacedPractice);
    const film = 'https://storage/film.mp4';
    await answer(practice, 90, (item) => Object.assign(item, { composeVideoUrl: film }));
    const [record] = await dataOf(oral.getOralHistoryList('practiceDubbing', undefined, 1, signal));
    expect(record).toMatchObject({ peiyinName: clips[0]?.name, duration: clips[0]?.time });
    await expectMedia([record?.imgUrl ?? '']);
    const recordId = record?.practiceFinishId ?? 0;
    const submitted = { moduleType: practice.moduleType, id: -1, recordId };
    const { answers } = await dataOf(exercise.getReport(submitted, signal));
    expect(answers).toMatchObject([{ compose: { composeVideo: film } }]);
    await expectMedia([answers[0]?.compose?.imgUrl ?? '']);
  });
});

it('recommends the sound that was practised last, then new ones, and explains every sound', async () => {
  const groups = [
    ...(await dataOf(oral.getOralPhoneticsList('yuanYin', signal))),
    ...(await dataOf(oral.getOralPhoneticsList('fuYin', signal))),
  ];
  const sounds = groups.flatMap(({ list }) => list);
  expect(sounds.map(({ quesId }) => quesId)).toEqual(phoneticPractices.map(({ id }) => id));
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
      exercise.getPhoneticDetail(symbol, 'zhiyan'),
    );
    expect([content.length > 20, words.length, sentence.length]).toEqual([true, 4, 2]);
    await expectMedia([video, ...[...words, ...sentence].map(({ audio }) => audio)]);
  }
  expect(await exercise.getPhoneticDetail('?', 'zhiyan')).toMatchObject({ code: 1 });
});

describe('homework', () => {
  const open = async () => {
    const list = await dataOf(getMentorList(1, signal));
    return Object.fromEntries(list.map(({ name, hwState }) => [name, hwState]));
  };
  const name = 'Unit 1 对话跟读与单词';

  it('of the practice engine comes back until the student has reached its pass mark', async () => {
    const [mentor] = await dataOf(getMentorList(1, signal));
    const { homeId, type, hwType } = mentor as Mentor;
    const { info, quesSubIds } = await dataOf(exercise.getExerciseInfo(homeId, signal));
    const practice: Practice = {
      ...practiceFor(practiceWith('The New Boy')),
      moduleType: homeworkModuleOf(type, hwType),
      moduleId: homeId,
      quesSubIds: idList(quesSubIds),
    };
    expect([info?.name, (await open())[name]]).toEqual([name, 'normal']);
    expect(await answer(practice, 50)).toMatchObject({ score: '50', score_level: 1 });
    expect((await open())[name]).toBe('sendBack');
    const { home_study_id } = await answer(practice, 60);
    expect(await open()).not.toHaveProperty(name);
    const submitted = { ...practice, id: homeId, recordId: home_study_id as number };
    const { answers } = await dataOf(exercise.getReport(submitted, signal));
    expect(answers.map(({ score, pageId }) => [score, pageId])).toEqual([
      ['60', 0],
      ['60', 1],
    ]);
  });

  it('of the exam engine is a paper of its own', async () => {
    const list = await dataOf(getMentorList(1, signal));
    const { homeId, name } = list.find(({ type }) => type === 'exam') as Mentor;
    const { exam, quesList } = await dataOf(topic.getExamInfo('mentorExam', homeId, signal));
    expect([exam?.name, quesList.length > 0]).toEqual([name, true]);
    const { orderDetail } = await dataOf(topic.getTopicDetailInfo('mentorExam', homeId));
    const { answers } = await dataOf(topic.getAnswerSheet('mentorExam', homeId, signal));
    expect(answers.at(-1)?.pageId).toBeLessThan(orderDetail.length);
    const submission = { moduleId: homeId, answerContent: '[]', duration: 9, collectionId: 0 };
    const sent = (await dataOf(topic.submitData('mentorExam', submission))) as {
      home_study_id: number;
    };
    const submitted = {
      moduleType: 'mentorExam',
      id: homeId,
      recordId: sent.home_study_id,
    } as const;
    expect(await dataOf(topic.getReport(submitted, signal))).toMatchObject({ score: '0', time: 9 });
    expect(await dataOf(topic.fetchReportDetail(submitted, signal))).toHaveProperty(
      'answerContent',
    );
    expect(await open()).not.toHaveProperty(name);
  });

  it.each([
    ['课堂练习：两分钟听说热身', 'mentorClassRoom', 'classRoom'],
    ['机房考试：我的校园生活', 'mentorSchoolExam', 'schoolExam'],
  ] as const)('%s has a history of its own', async (name, moduleType, kind) => {
    const list = await dataOf(getMentorList(2, signal));
    const id = list.find((each) => each.name === name)?.homeId ?? 0;
    const { orderDetail } = await dataOf(topic.getTopicDetailInfo(moduleType, id));
    expect(orderDetail.length).toBeGreaterThan(0);
    expect(await dataOf(getHistoryList(kind, 1, signal))).toEqual([]);
    const submission = { moduleId: id, answerContent: '[]', duration: 9, collectionId: 0 };
    await dataOf(topic.submitData(moduleType, submission));
    await dataOf(topic.submitData(moduleType, submission));
    const [latest, first] = await dataOf(getHistoryList(kind, 1, signal));
    expect([latest?.name, first?.name]).toEqual([name, name]);
    const recordId = latest?.hwStudyId ?? 0;
    expect(recordId).toBeGreaterThan(first?.hwStudyId ?? 0);
    const { answers } = await dataOf(topic.getReport({ moduleType, id, recordId }, signal));
    expect(answers.length).toBeGreaterThan(0);
    expect(await dataOf(getHistoryList('homework', 1, signal))).toEqual([]);
  });

  it('is for members of a class, which a student can join once', async () => {
    await signIn('13800000005');
    expect((await getMentorList(1, signal)).code).toBe(noClassCode);
    expect(await dataOf(home.getMentorList(signal))).toBe('noClass');
    expect((await searchClass('99')).data).toBeUndefined();
    expect((await searchClass('80801')).data).toMatchObject({ classNo: '80801' });
    expect((await bindClass('80801')).code).toBe(0);
    expect(Object.keys(await open())).toEqual(['Unit 1 对话跟读']);
    expect((await bindClass('80703')).code).not.toBe(0);
  });
});

it("keeps a student's work from others, and refuses answers that fit no practice", async () => {
  const practice = practiceFor(practiceWith('My Desk Mate'));
  const { question_record_id } = await answer(practice, 80);
  const [mentor] = await dataOf(getMentorList(1, signal));
  const ofPractice = {
    moduleType: practice.moduleType,
    id: -1,
    recordId: question_record_id as number,
  };
  const ofHomework = { ...ofPractice, moduleType: 'mentorSync', id: mentor?.homeId ?? 0 } as const;
  await signIn('13800000005');
  const replies = await Promise.all([
    exercise.getReport(ofPractice, signal),
    exercise.fetchReportDetail(ofPractice, signal),
    exercise.getReport(ofHomework, signal),
    exercise.getExerciseInfo(ofHomework.id, signal),
    exercise.submitData(new ExerciseDelver(practice, []), '[]'),
  ]);
  for (const { code, msg } of replies)
    expect([code === 0, msg]).toEqual([false, expect.any(String)]);
});
