/*
 * Shows the instruction during the introduction, and the whole row of words after it. No word is
 * marked as current, because all are read in a single recording.
 */
import { observer } from 'mobx-react-lite';
import { QuestionList } from '../common/body/QuestionList';
import { StepBody } from '../common/body/StepBody';
import type { BodyProps } from '../questionType';
import type { ReadWordThree } from './item';
import type { Show } from './steps';

export default observer(function ReadWordThreeBody({ item, show }: BodyProps<ReadWordThree, Show>) {
  const { hintTitle, hintText } = item.topicHint;
  if (show === 'introduction') return <StepBody title={hintTitle} text={hintText} />;
  return (
    <StepBody title={hintTitle}>
      <QuestionList records={item.recordList} />
    </StepBody>
  );
});
