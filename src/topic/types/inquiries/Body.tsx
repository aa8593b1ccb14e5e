import { observer } from 'mobx-react-lite';
import { QuestionLine } from '../common/QuestionLine';
import { StepBody } from '../common/StepBody';
import type { SpokenItem } from '../common/spokenItem';
import type { BodyProps } from '../questionType';

export default observer(function InquiriesBody({ item, runner }: BodyProps<SpokenItem>) {
  const [section, situation, rules] = item.topicHintList;
  const inquiry = item.recordList[item.curRecordIndex];
  const hints = {
    rules,
    inquiry: inquiry?.topicHint,
  }[runner.show ?? ''];
  return (
    <StepBody
      title={section?.hintTitle}
      text={section?.hintText}
      lines={[situation?.hintText ?? '', hints?.hintText ?? '']}
    >
      {runner.show === 'inquiry' && <QuestionLine question={inquiry} />}
    </StepBody>
  );
});
