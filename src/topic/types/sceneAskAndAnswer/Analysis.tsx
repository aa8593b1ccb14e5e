/*
 * Shows an answered item in two headed parts: the questions the student asked, then the
 * recording's text and audio with the answers about it. The sheet takes its title from the first
 * part's hint, since the parser puts a title on that one only.
 */
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AnalyzeListenOriginalText } from '@/answering/widgets/AnalyzeListenOriginalText';
import { AnsweredQuestions } from '../common/analysis/AnsweredQuestions';
import type { AnalysisProps } from '../questionType';
import css from './Analysis.module.css';
import type { SceneAskAnswer } from './item';

export default function SceneAskAnswerAnalysis({ item }: AnalysisProps<SceneAskAnswer>) {
  const { topicHint, quesList, listenOriginal, answerList, isVip } = item;
  return (
    <AnalysisSheet title={topicHint.hintTitle} showBadge={isVip}>
      <h3 className={css.part}>情景提问</h3>
      <AnsweredQuestions records={quesList} />
      <h3 className={css.part}>情景回答</h3>
      <AnalyzeListenOriginalText
        text={listenOriginal.originalText}
        audio={listenOriginal.originalAudioUrl}
      />
      <AnsweredQuestions records={answerList} />
    </AnalysisSheet>
  );
}
