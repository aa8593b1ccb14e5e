/*
 * Hands the first essay and its correction to the widget.
 */
import { WritingAnalyzeWidget } from '@/answering/essay/WritingAnalyzeWidget';
import type { AnalysisProps } from '../questionType';
import type { TopicWriting, Writing } from './item';

export default function WritingAnalysis({ item }: AnalysisProps<Writing>) {
  // The annotation widens the stored records to TopicWriting, which is what makes the optional
  // aiAnalysis readable.
  const [essay]: TopicWriting[] = item.writingList;
  if (!essay) return null;
  const { answer: content, aiAnalysis: result, corrects } = essay;
  return <WritingAnalyzeWidget essay={{ content, result, corrects, task: essay }} />;
}
