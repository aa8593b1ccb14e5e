import { observer } from 'mobx-react-lite';
import { StepBody } from '../common/StepBody';
import type { BodyProps } from '../questionType';
import type { Retelling } from './item';

export default observer(function RetellingBody({ item, runner }: BodyProps<Retelling>) {
  const { topicHint, topicHint2, topicRecord, sceneTipShow } = item;
  const title = topicHint.hintTitle;
  const notes = topicRecord.recordText;
  switch (runner.show) {
    case 'task':
      return <StepBody title={title} text={topicHint.hintText} />;
    case 'notes':
      return <StepBody title={title} text={notes} />;
    default:
      return (
        <StepBody
          title={title}
          text={topicHint2.hintText}
          lines={runner.show === 'speaking' && sceneTipShow ? [notes] : []}
        />
      );
  }
});
