import { numberFor } from '@/answering/numbering';
import { MarkupText } from '@/ui/MarkupText';
import type { TopicRecord } from '../../../model/records';
import { isHeardOnly } from '../item/display';
import { MainText } from './MainText';

interface Props {
  question: TopicRecord | undefined;
  /** Instead of the number that the paper gives it. */
  number?: string;
}

/** What the student has to ask or to answer. */
export const QuestionLine = ({ question, number }: Props) =>
  question && (
    <MainText text={question.recordQuestionText}>
      <QuestionText question={question} number={number} />
    </MainText>
  );

/** The same as one of several. */
export const QuestionText = ({ question, number }: Props & { question: TopicRecord }) => (
  <>
    {number ?? numberFor(question, 'answer')}
    {!isHeardOnly(question) && <MarkupText text={question.recordQuestionText} />}
  </>
);
