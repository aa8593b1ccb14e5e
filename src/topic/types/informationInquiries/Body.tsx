/*
 * Switches the page between the instruction, the situation alone, and the situation with the
 * current inquiry, following show and curQuesListIndex.
 */
import { observer } from 'mobx-react-lite';
import { QuestionLine } from '../common/body/QuestionLine';
import { StepBody } from '../common/body/StepBody';
import type { BodyProps } from '../questionType';
import type { InformationInquiries } from './item';
import type { Show } from './steps';

export default observer(function InformationInquiriesBody({
  item,
  show,
}: BodyProps<InformationInquiries, Show>) {
  const { topicHint, instructionHint, quesList, curQuesListIndex } = item;
  const title = topicHint.hintTitle;
  if (show === 'instruction') return <StepBody title={title} text={instructionHint.hintText} />;
  // Outside the inquiry steps, or with an index beyond the list, there is no inquiry and its line
  // is left out. Index 0 is printed as '1、'.
  const inquiry = show === 'inquiry' ? quesList[curQuesListIndex] : undefined;
  return (
    <StepBody title={title} text={topicHint.hintText} lines={[inquiry?.topicHint.hintText ?? '']}>
      {inquiry && <QuestionLine question={inquiry} number={`${curQuesListIndex + 1}、`} />}
    </StepBody>
  );
});
