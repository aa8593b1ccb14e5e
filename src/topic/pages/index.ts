/** The pages of a session. Each loads when it is first shown. */
import { lazyView } from '@/platform/nav';

export const AnswerSheetPage = lazyView(() => import('./sheet/AnswerSheetPage'));
export const ReportCardPage = lazyView(() => import('./report/ReportCardPage'));
export const AnswerAnalyzePage = lazyView(() => import('./analysis/AnswerAnalyzePage'));
