import { observer } from 'mobx-react-lite';
import { VideoPlayer } from '@/answering/VideoPlayer';
import { ReadingText } from '../common/ReadingText';
import { StepBody } from '../common/StepBody';
import type { BodyProps } from '../questionType';
import type { ReadingAloud } from './item';
import type { Show } from './steps';

export default observer(function ReadingAloudBody({
  item,
  runner,
  show,
}: BodyProps<ReadingAloud, Show>) {
  const { topicHint, topicHint2, topicHint3, topicHint4 } = item;
  const text = <ReadingText {...item.topicRecord} step={runner.curIndex} />;
  const hints: Record<Show, typeof topicHint> = {
    opening: topicHint,
    film: topicHint,
    beforePractice: topicHint2,
    practice: topicHint2,
    beforeModel: topicHint3,
    model: topicHint3,
    beforeSpeaking: topicHint4,
    speaking: topicHint4,
  };
  return (
    <StepBody title={topicHint.hintTitle} text={hints[show].hintText}>
      {(show === 'film' || show === 'speaking') && (
        <VideoPlayer
          key={show}
          source={item.videoLocalUrl}
          runner={runner}
          fullScreen
          instead={text}
        />
      )}
      {(show === 'practice' || show === 'model') && text}
    </StepBody>
  );
});
