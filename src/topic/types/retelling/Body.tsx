/*
 * Draws the page of a retelling by phase: the task, the notes, or the second instruction for the
 * phases that remain.
 */
import { observer } from 'mobx-react-lite';
import { StepBody } from '../common/body/StepBody';
import type { BodyProps } from '../questionType';
import type { Retelling } from './item';
import type { Show } from './steps';

export default observer(function RetellingBody({ item, show }: BodyProps<Retelling, Show>) {
  const { topicHint, retellHint, topicRecord, sceneTipShow } = item;
  const title = topicHint.hintTitle;
  const notes = topicRecord.recordText;
  switch (show) {
    case 'task':
      return <StepBody title={title} text={topicHint.hintText} />;
    case 'notes':
      return <StepBody title={title} text={notes} />;
    default:
      // The notes are added only while the student speaks, and only if the item allows it;
      // otherwise the list of lines is empty.
      return (
        <StepBody
          title={title}
          text={retellHint.hintText}
          lines={show === 'speaking' && sceneTipShow ? [notes] : []}
        />
      );
  }
});
