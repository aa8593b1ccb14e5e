/** All types of question. To add one, make its folder and name it here. */
import type { QuestionType } from './questionType';
import { retelling } from './retelling';
import { unsupported } from './unsupported';

export const questionTypes: readonly QuestionType[] = [retelling];

/** The type of a server code; a code that none has is shown as not supported. */
export const typeOf = (biz: string): QuestionType =>
  questionTypes.find(({ codes }) => codes.includes(biz)) ?? unsupported;
