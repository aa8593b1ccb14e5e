/** The pages of a session. Each loads when it is first shown. */
import { lazy } from 'react';

export const QuestionPage = lazy(() => import('./question/QuestionPage'));
export const AnswerSheetPage = lazy(() => import('./sheet/AnswerSheetPage'));
export const ReportCardPage = lazy(() => import('./report/ReportCardPage'));
export const AnswerAnalyzePage = lazy(() => import('./analysis/AnswerAnalyzePage'));
