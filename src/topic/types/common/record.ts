/** The step in which the student speaks: how an answer becomes a request, and where its score goes. */
import { mediaOf } from '@/answering/media';
import type { Recording, RecordRequest } from '@/answering/Recording';
import { scoringRequest } from '@/answering/scoringRequest';
import type { Step } from '@/answering/steps';
import { tones } from '@/answering/tones';
import { topicFolders } from '../../model/paths';
import type { TopicBaseItem, TopicRecord } from '../../model/records';
import { topicManager } from '../../TopicManager';

/**
 * `ding` and `startRecord` are fixed start tones; `item` leaves it to the question, which may bring
 * tones of its own and one for the end.
 */
type Tone = 'ding' | 'startRecord' | 'item';

export const record = (
  answer: TopicRecord,
  item: TopicBaseItem,
  tone: Tone,
  /** The time to speak; several records may share the time that each of them holds. */
  seconds = answer.countdownTime,
): Step => ({
  do: 'record',
  async take(recording: Recording, signal: AbortSignal) {
    const name = recordingName(answer);
    const request: RecordRequest = {
      entity: scoringRequest(answer, `${topicFolders.audioCache}/${name}`),
      // A time of 0 would end the recording at once.
      limit: Math.max(1, seconds) * 1000,
      atLeast: 2000,
      ...(tone === 'item' ? tonesOf(item) : { startTone: tones[tone] }),
    };
    answer.recordResult = await recording.recordAndScore(request, signal);
    answer.localAudioUrl = name;
  },
});

/** Names come from question files too, so only plain characters are kept. */
const recordingName = ({ recordId }: TopicRecord) =>
  `${topicManager.delver?.uniqueIdentify}_${recordId.replace(/\W/g, '')}_${Date.now()}.wav`;

function tonesOf({ recordPromptTone: own, promptTone }: TopicBaseItem) {
  if (!own) {
    return {
      startTone: tones[promptTone],
      endTone: promptTone === 'bi' ? tones.bi : undefined,
    };
  }
  const folder = topicManager.delver?.folder ?? '';
  return {
    startTone: own.playStartAudio ? mediaOf(folder, own.startAudioPath) : undefined,
    endTone: own.playEndAudio ? mediaOf(folder, own.endAudioPath) : undefined,
  };
}
