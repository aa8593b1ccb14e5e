/** The exam engine: it runs papers, drills and homework from their preparation page to the report. */
import { lazyView, type NamedPage } from '@/platform/nav';
import { onDemand } from '@/ui/onDemand';
import type { ReportArguments } from './flow';
import type { ClassRoomReportArguments } from './pages/report/ClassRoomReportCardListPage';

export { topicCaches } from './model/paths';
export { isPaperBegun } from './model/progress';
export { openPaper } from './openPaper';

const flowCode = onDemand(() => import('./flow'));
const classRoomCode = onDemand(() => import('./pages/report/ClassRoomReportCardListPage'));

/** Opens the report of an earlier submission. */
export async function openReportCard(report: ReportArguments): Promise<void> {
  const engine = await flowCode();
  engine?.topicFlow.openReportCard(report);
}

/** Opens what the student did in a lesson, part by part. */
export async function openClassRoomReport(report: ClassRoomReportArguments): Promise<void> {
  const page = await classRoomCode();
  page?.openClassRoomReport(report);
}

export const topicPages: NamedPage[] = [
  { name: '/topic/readyAnswer', view: lazyView(() => import('./pages/prepare/ReadyAnswerPage')) },
  { name: '/topic/history', view: lazyView(() => import('./pages/history/TrainHistoryPage')) },
];
