/*
 * Shows the report card in the shared view, without full marks, and puts `DubbingWork` below a
 * part, told which module was handed in.
 */
import { ReportCardView } from '@/answering/results/ReportCardView';
import { useController } from '@/platform/nav';
import { DubbingWork } from './DubbingWork';
import { PracticeReportController } from './PracticeReportController';

export default function ReportCardPage() {
  const controller = useController(PracticeReportController);
  return (
    <ReportCardView
      controller={controller}
      hasFullMarks={false}
      belowOf={(part) => <DubbingWork part={part} module={controller.submitted.moduleType} />}
    />
  );
}
