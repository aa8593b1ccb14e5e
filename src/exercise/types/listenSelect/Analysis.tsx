/*
 * Draws the analysis of a listening question with options: the recording with its text, the
 * picture that all questions share, and a block for each question. It only reads the item.
 */
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AnalyzeChooseItem } from '@/answering/widgets/AnalyzeChooseItem';
import { AnalyzeListenOriginalText } from '@/answering/widgets/AnalyzeListenOriginalText';
import { QuestionPicture } from '@/answering/widgets/QuestionPicture';
import type { ExerciseModelListenSelect } from './item';

export default function ListenSelectAnalysis({ item }: { item: ExerciseModelListenSelect }) {
  // The title of the hint heads the sheet, and an empty one gives way to topicTitle.
  const { exerciseHint, topicTitle, listenOriginal, optionPic, selectList } = item;
  return (
    <AnalysisSheet title={exerciseHint.hintTitle || topicTitle}>
      <AnalyzeListenOriginalText
        text={listenOriginal.originalText}
        audio={listenOriginal.originalAudioUrl}
      />
      <QuestionPicture name={optionPic} />
      {selectList.map((question) => (
        <AnalyzeChooseItem key={question.selectId} question={question} />
      ))}
    </AnalysisSheet>
  );
}
