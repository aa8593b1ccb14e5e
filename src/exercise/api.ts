/** The requests of the practice engine. Homework and practices have paths of their own. */
import type { Submitted } from '@/answering/results/ReportCardController';
import { delivery } from '@/answering/results/upload';
import { answerDetail } from '@/answering/submission';
import { int, type RecordOf, record, rows, text } from '@/base/codec';
import { api } from '@/base/http/api';
import { type QuestionModule, questionModules } from '@/base/modules';
import { exerciseDetail } from './loading/exerciseDetail';
import type { PracticeSession } from './model/PracticeSession';
import { phoneticDetail } from './model/phoneticDetail';
import type { Practice } from './model/practice';
import { readyAnswer } from './model/readyAnswer';
import { answerSheet, reportCard } from './model/report';

/**
 * Decides between the two families of paths, `/stu/mentor` and `/stu/practice`. A homework is
 * known there by `home_id`, a practice by its questions or its place in a book, so path and
 * parameters have to change together.
 */
const isMentor = (module: QuestionModule) => questionModules[module].isMentor;

export const getExerciseInfo = (homeId: number, signal: AbortSignal) =>
  api.get('/stu/mentor/getsyncinfo', { home_id: homeId }, readyAnswer, { signal });

/**
 * Serves homework, dubbing and the other practices with one reply format, `exerciseDetail`; only
 * the path and the extra parameter differ. The order of the checks matters: homework is settled
 * before the module type is compared.
 */
export function getExerciseDetailInfo(
  { moduleType, moduleId, quesSubIds, bookId }: Practice,
  signal?: AbortSignal,
) {
  // The last case has a path alone, so `place` is undefined there. Spreading undefined adds
  // nothing, and the request then carries just the ids of the questions.
  const [path, place] = isMentor(moduleType)
    ? ['/stu/mentor/getsyncdetail', { home_id: moduleId }]
    : moduleType === 'practiceDubbing'
      ? ['/stu/practice/getDubbDetails', { book_id: bookId }]
      : ['/stu/practice/getOralDetails'];
  return api.get(path, { ques_sub_ids: quesSubIds, ...place }, exerciseDetail, { signal });
}

/**
 * The ids and `isSubmit` have no default, unlike the texts, for which an empty string is enough.
 */
const dubbingRelation = record({
  /** The id of its question; the clip is a practice of its own. */
  id: int('id'),
  bookId: int('book_id'),
  name: text('name', ''),
  imgUrl: text('img_url', ''),
  /** As the student reads it, such as 00:31. */
  duration: text('duration', ''),
  isSubmit: int('is_submit'),
});
/** Another clip that the student may like. */
export type DubbingRelation = RecordOf<typeof dubbingRelation>;

export const getDubbingRelation = (
  { typeId, gradeId, questionId }: { typeId: number; gradeId: number; questionId: number },
  signal: AbortSignal,
) =>
  api.get(
    '/stu/practice/getdubbcorrelation',
    { type_id: typeId, grade_id: gradeId, ques_id: questionId },
    rows(dubbingRelation),
    { signal },
  );

/** Tells that the student begins the practice of a sound. */
export const startAnswer = (practiceId: number, collectionId: number) =>
  api.get('/stu/practice/startAnswer', {
    practice_type: 'phonetic',
    practice_id: practiceId,
    collection_id: collectionId,
  });

/** The engine's name for a sound decides how the server looks it up. */
export const getPhoneticDetail = (symbol: string, engine: string, signal: AbortSignal) =>
  api.get(
    '/stu/ques/getphoneinfo',
    { phone: `/${symbol}/`, engine: engine === 'zhiyan' ? 1 : 2 },
    phoneticDetail,
    { signal },
  );

/**
 * Hands in the answers, which `answerContentOf` has already turned into a string. Both paths
 * answer with a `delivery`, so the caller needn't know which one was taken.
 */
export function submitData(
  { moduleType, moduleId, bookId, unitId, sectionId, useDuration, startTime }: PracticeSession,
  answerContent: string,
) {
  // These fields are the same for both paths. The duration is at least 1: a session that counted 0
  // is sent as 1, one of 75 stays 75.
  const answers = {
    answer_content: answerContent,
    duration: Math.max(1, useDuration),
    start_time: startTime,
  };
  // A homework is told by its id alone. A practice has no such id here and is placed by the code
  // of its module with book, unit and section.
  return isMentor(moduleType)
    ? api.post('/stu/mentor/create', { home_id: moduleId, ...answers }, delivery)
    : api.post(
        '/stu/practice/create',
        {
          practice_type: questionModules[moduleType].code,
          book_id: bookId,
          unit_id: unitId,
          section_id: sectionId,
          ...answers,
        },
        delivery,
      );
}

/**
 * A homework's sheet is found by its id, a practice's by the ids of its questions and the code of
 * its module. Both are read as the same `answerSheet`.
 */
export const getAnswerSheet = (
  { moduleType, moduleId, quesSubIds }: PracticeSession,
  signal: AbortSignal,
) =>
  isMentor(moduleType)
    ? api.get('/stu/mentor/sheet', { home_id: moduleId }, answerSheet, { signal })
    : api.get(
        '/stu/practice/answerSheet',
        { ques_sub_ids: quesSubIds, from: questionModules[moduleType].code },
        answerSheet,
        { signal },
      );

/**
 * Names a submission for the report requests below. With record 8 of homework 3 it gives
 * `master_record_id` 8 and `home_id` 3; for a practice it gives `practice_finish_id` 8 and leaves
 * the id out.
 */
const recordOf = ({ moduleType, recordId, id }: Submitted) =>
  isMentor(moduleType)
    ? { master_record_id: recordId, home_id: id }
    : { practice_finish_id: recordId };

/**
 * Path and body both follow from the module type of `submitted`, so its `recordId` must come from
 * a submission of that same kind.
 */
export const getReport = (submitted: Submitted, signal: AbortSignal) =>
  api.post(
    isMentor(submitted.moduleType)
      ? '/stu/mentor/syncRecordans'
      : '/stu/practice/practiceRecordans',
    recordOf(submitted),
    reportCard,
    { signal },
  );

/** What the student answered, with the server's judgement, by the ids of the questions. */
export const fetchReportDetail = (submitted: Submitted, signal: AbortSignal) =>
  api.post(
    isMentor(submitted.moduleType) ? '/stu/mentor/answer' : '/stu/practice/answer',
    recordOf(submitted),
    answerDetail,
    { signal },
  );
