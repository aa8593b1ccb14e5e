/** The requests of the practice engine. Homework and practices have paths of their own. */
import type { Submitted } from '@/answering/results/ReportCardController';
import { answerDetail } from '@/answering/submission';
import { api } from '@/base/http/api';
import { type QuestionModule, questionModules } from '@/base/modules';
import { exerciseDetail } from './loading/exerciseDetail';
import type { ExerciseDelver, Practice } from './model/ExerciseDelver';
import { readyAnswer } from './model/readyAnswer';
import { answerSheet, reportCard } from './model/report';

const isMentor = (module: QuestionModule) => questionModules[module].isMentor;

export const getExerciseInfo = (homeId: number, signal: AbortSignal) =>
  api.get('/stu/mentor/getsyncinfo', { home_id: homeId }, readyAnswer, { signal });

export const getExerciseDetailInfo = ({ moduleType, moduleId, quesSubIds }: Practice) =>
  isMentor(moduleType)
    ? api.get(
        '/stu/mentor/getsyncdetail',
        { ques_sub_ids: quesSubIds, home_id: moduleId },
        exerciseDetail,
      )
    : api.get('/stu/practice/getOralDetails', { ques_sub_ids: quesSubIds }, exerciseDetail);

export function submitData(
  { moduleType, moduleId, bookId, unitId, sectionId, useDuration }: ExerciseDelver,
  answerContent: string,
) {
  const answers = { answer_content: answerContent, duration: Math.max(1, useDuration) };
  return isMentor(moduleType)
    ? api.post('/stu/mentor/create', { home_id: moduleId, ...answers })
    : api.post('/stu/practice/create', {
        practice_type: questionModules[moduleType].code,
        book_id: bookId,
        unit_id: unitId,
        section_id: sectionId,
        ...answers,
      });
}

export const getAnswerSheet = (
  { moduleType, moduleId, quesSubIds }: ExerciseDelver,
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

const recordOf = ({ moduleType, recordId, id }: Submitted) =>
  isMentor(moduleType)
    ? { master_record_id: recordId, home_id: id }
    : { practice_finish_id: recordId };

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
