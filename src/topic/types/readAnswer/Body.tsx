/*
 * Draws one page for each stage of the question: the text and questions to preview, the text to
 * read, the way over to the questions, and then each question. The steps set `show`, and the
 * instruction above the page comes from the hint or record field whose sound that step plays.
 */
import { observer } from 'mobx-react-lite';
import { QuestionList } from '../common/body/QuestionList';
import { ReadingText } from '../common/body/ReadingText';
import { StepBody } from '../common/body/StepBody';
import type { BodyProps } from '../questionType';
import type { ReadAnswer } from './item';
import type { Show } from './steps';

export default observer(function ReadAnswerBody({
  item,
  runner,
  show,
}: BodyProps<ReadAnswer, Show>) {
  const { topicHint, questionsHint, topicRecord, recordList, curRecordIndex } = item;
  const title = topicHint.hintTitle;
  // Undefined when the list is empty, hence the optional access below.
  const question = recordList[curRecordIndex];
  // Shared by the last two stages, so that the question stays the same and only the instruction
  // changes.
  const asked = <QuestionList records={recordList} current={curRecordIndex} single />;
  switch (show) {
    case 'preview':
      return (
        <StepBody title={title} text={topicRecord.topicHint.hintText}>
          <ReadingText {...topicRecord} />
          <QuestionList records={recordList} />
        </StepBody>
      );
    // The instruction for reading lies in recordQuestionText, because the record's own hint
    // already holds that of the preview.
    case 'reading':
      return (
        <StepBody title={title} text={topicRecord.recordQuestionText}>
          <ReadingText {...topicRecord} step={runner.curIndex} />
        </StepBody>
      );
    case 'beforeQuestions':
      return <StepBody title={title} text={questionsHint.hintText} />;
    case 'question':
      return (
        <StepBody title={title} text={question?.topicHint.hintText}>
          {asked}
        </StepBody>
      );
    case 'answering':
      return (
        <StepBody title={title} text={question?.answerHint.hintText}>
          {asked}
        </StepBody>
      );
    // The introduction ends up here.
    default:
      return <StepBody title={title} text={topicHint.hintText} />;
  }
});
