/** Steps beside the recording that several types have. */
import { countdown, play, type Step, video } from '@/answering/steps';
import type { TopicBreakItem, TopicHintHead } from '../../model/records';

/** An instruction is a video or a sound. */
export const introduction = ({ hintVideoUrl, hintAudioUrl }: TopicHintHead): Step =>
  hintVideoUrl
    ? video(hintVideoUrl, { show: 'introduction' })
    : play(hintAudioUrl, { show: 'introduction' });

/** The rest after a question. One that should sound but has no sound is over at once. */
export function rest({ showBreak, breakTime, showImgAndAudio, audioUrl }: TopicBreakItem): Step {
  const seconds = showBreak && (!showImgAndAudio || audioUrl) ? breakTime : 0;
  return countdown(seconds, { show: 'rest', source: showImgAndAudio ? audioUrl : undefined });
}
