import type { ReactNode } from 'react';
import { ReadMarkParagraph } from '@/answering/widgets/ReadMarkParagraph';
import { AnswerScore, RecordAnswerWidget } from '@/answering/widgets/RecordAnswerWidget';
import type { TopicRecord } from '../../../model/records';
import css from './ReadLine.module.css';
import { readMarks } from './readMarks';

interface Props {
  record: TopicRecord;
  biz: string;
  isNumbered?: boolean;
  /** Several lines may share one recording, which then stands elsewhere. */
  withRecording?: boolean;
  /** Further play rows beside the student's recording. */
  children?: ReactNode;
}

/** In the analysis: a word or a sentence that was read, in the colours of its scores. */
export const ReadLine = ({ record, biz, isNumbered, withRecording = true, children }: Props) => (
  <section className={css.line}>
    <ReadMarkParagraph words={readMarks(record, biz, isNumbered)} />
    {withRecording ? (
      <RecordAnswerWidget answer={record}>{children}</RecordAnswerWidget>
    ) : (
      <AnswerScore answer={record} />
    )}
  </section>
);
