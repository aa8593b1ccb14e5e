import { AnalyzeAnswerQuestionItem } from '@/answering/widgets/AnalyzeAnswerQuestionItem';
import { MarkupText } from '@/ui/MarkupText';
import { numberFor, type TopicRecord } from '../../model/records';

interface Props {
  records: readonly TopicRecord[];
  /** Whether the questions can be heard again. */
  withAudio?: boolean;
}

/** In the analysis: the sub-questions of a spoken question with all that belongs to them. */
export const AnsweredQuestions = ({ records, withAudio }: Props) =>
  records.map((record) => (
    <AnalyzeAnswerQuestionItem
      key={record.recordId}
      answer={record}
      question={
        <MarkupText
          text={numberFor(record, 'analysis') + (record.recordText || record.recordQuestionText)}
        />
      }
      questionAudio={withAudio ? record.recordAudioUrl : undefined}
    />
  ));
