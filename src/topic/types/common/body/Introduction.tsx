/*
 * Shows an instruction within the common look of a step.
 */
import type { StepRunner } from '@/answering/StepRunner';
import { VideoPlayer } from '@/answering/VideoPlayer';
import type { TopicHintHead } from '../../../model/records';
import { StepBody } from './StepBody';

interface Props {
  title: string;
  /**
   * May be undefined when the item has no hints: StepBody then falls back to an empty text, and no
   * video appears.
   */
  hint: TopicHintHead | undefined;
  runner: StepRunner;
}

/** An instruction: its video, or else its text while it sounds. */
export const Introduction = ({ title, hint, runner }: Props) => (
  <StepBody title={title} text={hint?.hintVideoUrl ? '' : hint?.hintText}>
    {hint?.hintVideoUrl && <VideoPlayer source={hint.hintVideoUrl} runner={runner} />}
  </StepBody>
);
