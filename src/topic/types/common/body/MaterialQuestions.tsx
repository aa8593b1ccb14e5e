import type { TopicHintHead, TopicRecord } from '../../../model/records';
import { QuestionList } from './QuestionList';
import { StepBody } from './StepBody';

interface Props {
  /** What the page shows. */
  show: 'introduction' | 'reading' | 'question';
  hint: TopicHintHead;
  records: readonly TopicRecord[];
  current: number;
  single: boolean;
}

/** A text with questions about it: first the instruction, then all of them to read, then one by one. */
export function MaterialQuestions({ show, hint, records, current, single }: Props) {
  if (show === 'introduction') return <StepBody title={hint.hintTitle} text={hint.hintText} />;
  return (
    <StepBody title={hint.hintTitle} material={records[0]?.recordTextTitle}>
      {show === 'reading' ? (
        <QuestionList records={records} />
      ) : (
        <QuestionList records={records} current={current} single={single} />
      )}
    </StepBody>
  );
}
