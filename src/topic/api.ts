/** The requests of the exam engine. The module of a paper decides which paths serve it. */
import type { Submitted } from '@/answering/results/ReportCardController';
import { delivery } from '@/answering/results/upload';
import { answerDetail } from '@/answering/submission';
import { int, optional, record } from '@/base/codec';
import { api, type Params } from '@/base/http/api';
import { type QuestionModule, questionModules } from '@/base/modules';
import { paperDetail } from './loading/paperDetail';
import { readyAnswer } from './model/readyAnswer';
import { answerSheet, classRoomReport, reportCard } from './model/report';
import { trainHistory } from './model/trainHistory';

const nextQuestion = record({
  quesId: int('ques_id', 0),
  quesSubId: int('ques_sub_id', 0),
  collectionId: int('collection_id', 0),
});

/** Picks the row of a module: a drill, one of the homeworks, or a paper. */
function routeOf<T>(
  module: QuestionModule,
  routes: Partial<Record<QuestionModule, T>> & { mentor: T; paper: T },
): T {
  return routes[module] ?? (questionModules[module].isMentor ? routes.mentor : routes.paper);
}

/** What the student reads of a paper before beginning. */
export function getExamInfo(module: QuestionModule, id: number, signal: AbortSignal) {
  const [path, params] = routeOf<[string, Params]>(module, {
    stuSpecial: ['/stu/stuspecial/getQuesInfo', { ques_sub_id: id }],
    mentor: ['/stu/mentor/getexaminfo', { home_id: id }],
    paper: ['/stu/paper/getexaminfo', { id }],
  });
  return api.get(path, params, readyAnswer, { signal });
}

/** The earlier attempts at a paper or a drill. */
export const getTrainHistoryList = (module: QuestionModule, id: number, signal: AbortSignal) =>
  api.post(
    module === 'paper' ? '/stu/exam/history' : '/stu/stuspecial/history',
    { [module === 'stuSpecial' ? 'ques_id' : 'master_id']: id },
    optional(trainHistory),
    { signal },
  );

export function getTopicDetailInfo(module: QuestionModule, id: number, signal?: AbortSignal) {
  const home = { home_id: id };
  const [path, params] = routeOf<[string, Params]>(module, {
    stuSpecial: [
      '/stu/practice/getOralDetails',
      { ques_sub_ids: `[${id}]`, from: questionModules.stuSpecial.code },
    ],
    mentorSchoolExam: ['/stu/schoolExam/getExamInfo', home],
    mentor: ['/stu/mentor/getexampackinfo', home],
    paper: ['/stu/paper/getexampackinfo', { id }],
  });
  return api.post(path, params, paperDetail, { signal });
}

/** Tells the server that a paper is begun. */
export const startAnswer = (collectionId: number, practiceId: number, signal: AbortSignal) =>
  api.get(
    '/stu/practice/startAnswer',
    { practice_type: 'paper', collection_id: collectionId, practice_id: practiceId },
    undefined,
    { signal },
  );

interface Submission {
  moduleId: number;
  answerContent: string;
  duration: number;
  startTime: number;
  collectionId: number;
}

export function submitData(
  module: QuestionModule,
  { moduleId, answerContent, duration, startTime, collectionId }: Submission,
) {
  const answers = { answer_content: answerContent, duration, start_time: startTime };
  const [path, params] = routeOf<[string, Params]>(module, {
    stuSpecial: [
      '/stu/practice/create',
      { practice_type: questionModules.stuSpecial.code, ...answers, collection_id: collectionId },
    ],
    mentor: ['/stu/mentor/create', { home_id: moduleId, ...answers }],
    paper: ['/stu/exam/create', { id: moduleId, ...answers, collection_id: collectionId }],
  });
  return api.post(path, params, delivery);
}

/** The parts of a paper that is being answered. */
export function getAnswerSheet(module: QuestionModule, id: number, signal: AbortSignal) {
  const [path, params] = routeOf<[string, Params]>(module, {
    stuSpecial: ['/stu/stuspecial/answerSheet', { ques_sub_id: id }],
    // The server names this path with two slashes.
    mentor: ['/stu//mentor/sheet', { home_id: id }],
    paper: ['/stu/paper/answerSheet', { id }],
  });
  return api.post(path, params, answerSheet, { signal });
}

const recordOf = ({ moduleType, recordId, id }: Submitted): Params =>
  routeOf<Params>(moduleType, {
    stuSpecial: { practice_finish_id: recordId },
    mentor: { master_record_id: recordId, home_id: id },
    paper: { master_record_id: recordId },
  });

export function getReport(paper: Submitted, signal: AbortSignal) {
  const path = routeOf(paper.moduleType, {
    stuSpecial: '/stu/stuspecial/recordAns',
    mentorSchoolExam: '/stu/schoolExam/recordAns',
    mentorClassRoom: '/stu/classRoom/recordAns',
    mentor: '/stu/mentor/recordans',
    paper: '/stu/exam/recordans',
  });
  return api.post(path, recordOf(paper), reportCard, { signal });
}

/** The report of a lesson's exercise, as a list of what it consisted of. */
export const getClassRoomReport = (homeId: number, recordId: number, signal: AbortSignal) =>
  api.post(
    '/stu/classRoom/recordAns',
    { master_record_id: recordId, home_id: homeId },
    classRoomReport,
    { signal },
  );

/** What the student answered, with the server's judgement, by the ids of the questions. */
export function fetchReportDetail(paper: Submitted, signal: AbortSignal) {
  const path = routeOf(paper.moduleType, {
    stuSpecial: '/stu/practice/answer',
    mentorSchoolExam: '/stu/schoolExam/answer',
    mentor: '/stu/mentor/answer',
    paper: '/stu/exam/answer',
  });
  return api.post(path, recordOf(paper), answerDetail, { signal });
}

/** The drill that follows another; `extraArguments` come from the list of drills. */
export const getNextQuestionInfo = (extraArguments: Params, signal?: AbortSignal) =>
  api.post('/stu/stuspecial/getNextQues', extraArguments, nextQuestion, { signal });
