import { ReportCardView } from '@/answering/results/ReportCardView';
import { useController } from '@/platform/nav';
import { PracticeReportController } from './PracticeReportController';

export default function ReportCardPage() {
  return (
    <ReportCardView controller={useController(PracticeReportController)} hasFullMarks={false} />
  );
}
