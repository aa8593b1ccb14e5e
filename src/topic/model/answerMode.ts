import { oneOf } from '@/base/codec';

/** As practice a step can be skipped, in an examination none. */
export const answerMode = oneOf({ practice: 1, examination: 2 });
export type AnswerMode = ReturnType<typeof answerMode.read>;
