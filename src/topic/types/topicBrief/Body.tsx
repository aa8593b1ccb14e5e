import { observer } from 'mobx-react-lite';
import { QuestionPicture } from '@/answering/widgets/QuestionPicture';
import { TopicWidgetMainPoint } from '@/answering/widgets/textBoxes';
import { StepBody } from '../common/StepBody';
import type { BodyProps } from '../questionType';
import type { TopicBrief } from './item';

export default observer(function TopicBriefBody({ item, runner }: BodyProps<TopicBrief>) {
  const { topicHint, topicRecord, mainPoint } = item;
  if (runner.show === 'introduction') {
    return <StepBody title={topicHint.hintTitle} text={topicHint.hintText} />;
  }
  return (
    <StepBody title={topicHint.hintTitle}>
      <TopicWidgetMainPoint content={mainPoint} />
      <QuestionPicture name={topicRecord.recordQuestionPicUrl} />
    </StepBody>
  );
});
