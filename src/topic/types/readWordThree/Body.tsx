import { observer } from 'mobx-react-lite';
import { QuestionList } from '../common/QuestionList';
import { StepBody } from '../common/StepBody';
import type { BodyProps } from '../questionType';
import type { ReadWordThree } from './item';

export default observer(function ReadWordThreeBody({ item, runner }: BodyProps<ReadWordThree>) {
  const { hintTitle, hintText } = item.topicHint;
  if (runner.show === 'introduction') return <StepBody title={hintTitle} text={hintText} />;
  return (
    <StepBody title={hintTitle}>
      <QuestionList records={item.recordList} />
    </StepBody>
  );
});
