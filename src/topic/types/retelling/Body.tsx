import { observer } from 'mobx-react-lite';
import { StepBody } from '../common/StepBody';
import type { BodyProps } from '../questionType';
import type { Retelling } from './item';

export default observer(function RetellingBody({ item, runner }: BodyProps<Retelling>) {
  const { topicHint, topicHint2, topicRecord, sceneTipShow } = item;
  const step = runner.curIndex;
  const isTold = step >= 5;
  const text = step === 1 ? topicHint.hintText : topicRecord.recordText;
  return (
    <StepBody
      runner={runner}
      title={topicHint.hintTitle}
      text={isTold ? topicHint2.hintText : text}
      lines={step === 6 && sceneTipShow ? [topicRecord.recordText] : []}
    />
  );
});
