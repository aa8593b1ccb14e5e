/** The pages of a session. Each loads when it is first shown. */
import { lazy } from 'react';

export const QuestionPage = lazy(() => import('./question/QuestionPage'));
export const SubmitPage = lazy(() => import('./submit/SubmitPage'));
export const AnswerSheetPage = lazy(() => import('./sheet/AnswerSheetPage'));
