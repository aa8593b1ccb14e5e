import { numberFor } from '@/answering/numbering';
import { AnalyzeAnswerQuestionItem } from '@/answering/widgets/AnalyzeAnswerQuestionItem';
import { MarkupText } from '@/ui/MarkupText';
import type { TopicRecord } from '../../../model/records';

interface Props {
  records: readonly TopicRecord[];
  /** Whether the questions can be heard again. */
  withAudio?: boolean;
  /** What was wrong with an answer. */
  warningOf?: (record: TopicRecord) => string | undefined;
}

/** In the analysis: the sub-questions of a spoken question with all that belongs to them. */
export const AnsweredQuestions = ({ records, withAudio, warningOf }: Props) =>
  records.map((record) => (
    <AnalyzeAnswerQuestionItem
      key={record.recordId}
      answer={record}
      warning={warningOf?.(record)}
      question={
        <MarkupText
          text={numberFor(record, 'analysis') + (record.recordText || record.recordQuestionText)}
        />
      }
      questionAudio={withAudio ? record.recordAudioUrl : undefined}
    />
  ));
