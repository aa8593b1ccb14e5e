/** The step in which the student speaks. */
import { mediaOf } from '@/answering/media';
import { recordAnswer } from '@/answering/recordAnswer';
import type { Step } from '@/answering/steps';
import { tones } from '@/answering/tones';
import { topicFolders } from '../../model/paths';
import type { TopicBaseItem, TopicRecord } from '../../model/records';
import { topicManager } from '../../TopicManager';

export const record = (
  answer: TopicRecord,
  item: TopicBaseItem,
  /** `item`: the question may bring tones of its own, also one for the end. */
  tone: 'ding' | 'item',
  /** The time to speak; several records may share the time that each of them holds. */
  seconds = answer.countdownTime,
): Step => ({
  do: 'record',
  take: (recording, signal) => {
    const take = {
      folder: topicFolders.audioCache,
      uniqueIdentify: topicManager.delver?.uniqueIdentify ?? '',
      // A time of 0 would end the recording at once.
      limit: Math.max(1, seconds) * 1000,
      atLeast: 2000,
      ...(tone === 'item' ? tonesOf(item) : { startTone: tones.ding }),
    };
    return recordAnswer(recording, answer, take, signal);
  },
});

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
