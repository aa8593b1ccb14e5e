/*
 * Shows the results of a role play on one sheet. The dialogue and its main text come first, then
 * each question the student asked, with the partner's reply nested under it, and last the
 * questions the student answered. The two lists are drawn by different widgets, because a reply
 * text belongs only to the questions asked.
 */
import { numberFor } from '@/answering/numbering';
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AnalyzeAnswerQuestionItem } from '@/answering/widgets/AnalyzeAnswerQuestionItem';
import { AnalyzeListenOriginalText } from '@/answering/widgets/AnalyzeListenOriginalText';
import { TopicWidgetMainPoint } from '@/answering/widgets/textBoxes';
import { AnsweredQuestions } from '../common/analysis/AnsweredQuestions';
import type { AnalysisProps } from '../questionType';
import type { RolePlay } from './item';

export default function RolePlayAnalysis({ item }: AnalysisProps<RolePlay>) {
  const { topicHint, topicRecord, videoLocalUrl, quesList, answerList, isVip } = item;
  // `||` rather than `??` matters for the dialogue's sound: an empty audio address must also fall
  // through to the video's.
  return (
    <AnalysisSheet title={topicHint.hintTitle} showBadge={isVip}>
      <AnalyzeListenOriginalText
        text={topicRecord.recordQuestionText}
        audio={topicRecord.recordAudioUrl || videoLocalUrl}
      />
      <TopicWidgetMainPoint
        title={topicRecord.recordQuestionTitle}
        content={topicRecord.recordText}
      />
      {quesList.map((each) => (
        <AnalyzeAnswerQuestionItem
          key={each.recordId}
          answer={each}
          question={numberFor(each, 'analysis') + each.recordQuestionText}
        >
          <AnalyzeListenOriginalText
            title="回答原文"
            text={each.replyText}
            audio={each.recordAudioUrl}
          />
        </AnalyzeAnswerQuestionItem>
      ))}
      <AnsweredQuestions records={answerList} withAudio />
    </AnalysisSheet>
  );
}
