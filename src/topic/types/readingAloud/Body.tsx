/*
 * Draws the page of a reading-aloud question. The phase set by the current step picks the
 * instruction, and whether the film, the text or neither stands below it.
 */
import { observer } from 'mobx-react-lite';
import { VideoPlayer } from '@/answering/VideoPlayer';
import { ReadingText } from '../common/body/ReadingText';
import { StepBody } from '../common/body/StepBody';
import type { BodyProps } from '../questionType';
import type { ReadingAloud } from './item';
import type { Show } from './steps';

export default observer(function ReadingAloudBody({
  item,
  runner,
  show,
}: BodyProps<ReadingAloud, Show>) {
  const { topicHint, practiceHint, modelHint, speakingHint } = item;
  // Used in two places: by itself while practising and hearing the model, and handed to the player
  // as what it may show instead.
  const text = <ReadingText {...item.topicRecord} step={runner.curIndex} />;
  // Each phase needs an entry, or the Record type does not compile. The phases of a pair share a
  // hint, so the instruction stays on the page once its sound is over.
  const hints: Record<Show, typeof topicHint> = {
    opening: topicHint,
    film: topicHint,
    beforePractice: practiceHint,
    practice: practiceHint,
    beforeModel: modelHint,
    model: modelHint,
    beforeSpeaking: speakingHint,
    speaking: speakingHint,
  };
  // The key differs between 'film' and 'speaking', so the second run gets a new player and not the
  // state of the first.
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
