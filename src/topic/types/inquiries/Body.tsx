/*
 * Shows the page of an inquiry question. The situation stays in view in every state, while the
 * line below it follows the running step, and curRecordIndex picks the question to show.
 */
import { observer } from 'mobx-react-lite';
import { QuestionLine } from '../common/body/QuestionLine';
import { StepBody } from '../common/body/StepBody';
import type { SpokenItem } from '../common/item/spokenItem';
import type { BodyProps } from '../questionType';
import type { Show } from './steps';

export default observer(function InquiriesBody({ item, show }: BodyProps<SpokenItem, Show>) {
  const [section, situation, rules] = item.topicHintList;
  // This is undefined when the list has no record at the index, hence the optional reads below.
  const inquiry = item.recordList[item.curRecordIndex];
  // The type of rules includes undefined, so the situation state can leave the second line empty.
  const hints: Record<Show, typeof rules> = {
    situation: undefined,
    rules,
    inquiry: inquiry?.topicHint,
  };
  return (
    <StepBody
      title={section?.hintTitle}
      text={section?.hintText}
      lines={[situation?.hintText ?? '', hints[show]?.hintText ?? '']}
    >
      {show === 'inquiry' && <QuestionLine question={inquiry} />}
    </StepBody>
  );
});
