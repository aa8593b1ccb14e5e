/** The requests of the exam engine. The module of a paper decides which paths serve it. */
import type { Codec } from '@/base/codec';
import { api, type Params, type Reply } from '@/base/http/api';
import { type QuestionModule, questionModules } from '@/base/modules';
import { paperDetail } from './loading/paperDetail';

/** Picks the row of a module: a drill, one of the homeworks, or a paper. */
function routeOf<T>(
  module: QuestionModule,
  routes: Partial<Record<QuestionModule, T>> & { mentor: T; paper: T },
): T {
  return routes[module] ?? (questionModules[module].isMentor ? routes.mentor : routes.paper);
}

export function getTopicDetailInfo(module: QuestionModule, id: number) {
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
  return api.post(path, params, paperDetail);
}

/** Tells the server that a paper is begun. */
export const startAnswer = (collectionId: number, practiceId: number) =>
  api.get('/stu/practice/startAnswer', {
    practice_type: 'paper',
    collection_id: collectionId,
    practice_id: practiceId,
  });

interface Submission {
  moduleId: number;
  answerContent: string;
  duration: number;
  collectionId: number;
}

export function submitData<T>(
  module: QuestionModule,
  { moduleId, answerContent, duration, collectionId }: Submission,
  data: Codec<T>,
): Promise<Reply<T>> {
  const answers = { answer_content: answerContent, duration };
  const [path, params] = routeOf<[string, Params]>(module, {
    stuSpecial: [
      '/stu/practice/create',
      { practice_type: questionModules.stuSpecial.code, ...answers, collection_id: collectionId },
    ],
    mentor: ['/stu/mentor/create', { home_id: moduleId, ...answers }],
    paper: ['/stu/exam/create', { id: moduleId, ...answers, collection_id: collectionId }],
  });
  return api.post(path, params, data);
}
