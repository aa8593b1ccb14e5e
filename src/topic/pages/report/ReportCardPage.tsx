/*
 * Shows the report card of a paper, with the button's label chosen by the same action that decides
 * what the controller's toAgain does. Reports of the module type mentorSchoolExam are shown
 * without time.
 */
import { LegendItem } from '@/answering/results/LegendItem';
import { ReportCardView } from '@/answering/results/ReportCardView';
import { useController } from '@/platform/nav';
import type { ReportCard } from '../../model/report';
import { PaperReportController } from './PaperReportController';

export default function ReportCardPage() {
  const controller = useController(PaperReportController);
  return (
    <ReportCardView
      controller={controller}
      again={controller.action === 'nextQuestion' ? '下一题' : '再做一次'}
      hasTime={controller.submitted.moduleType !== 'mentorSchoolExam'}
      legendOf={legendOf}
    />
  );
}

/**
 * The three counts are taken from the report as they are, not computed here.
 */
const legendOf = ({ correct, error, lost }: ReportCard) => (
  <>
    <LegendItem color="#1dc26d">正确({correct})</LegendItem>
    <LegendItem color="#ff7575">错误({error})</LegendItem>
    <LegendItem color="#ffb01d">失分({lost})</LegendItem>
  </>
);
