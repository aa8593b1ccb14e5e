/*
 * Draws the question while its steps run, and the show that a step names decides what is seen.
 */
import { observer } from 'mobx-react-lite';
import { QuestionPicture } from '@/answering/widgets/QuestionPicture';
import { TopicWidgetMainPoint } from '@/answering/widgets/textBoxes';
import { StepBody } from '../common/body/StepBody';
import type { BodyProps } from '../questionType';
import type { TopicBrief } from './item';
import type { Show } from './steps';

export default observer(function TopicBriefBody({ item, show }: BodyProps<TopicBrief, Show>) {
  const { topicHint, topicRecord, mainPoint } = item;
  if (show === 'introduction') {
    return <StepBody title={topicHint.hintTitle} text={topicHint.hintText} />;
  }
  // Whatever show isn't 'introduction' ends up here: the title stays, while the hint text gives
  // way to the main point and the picture.
  return (
    <StepBody title={topicHint.hintTitle}>
      <TopicWidgetMainPoint content={mainPoint} />
      <QuestionPicture name={topicRecord.recordQuestionPicUrl} />
    </StepBody>
  );
});
