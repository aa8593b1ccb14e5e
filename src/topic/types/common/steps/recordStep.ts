/** The step in which the student speaks. */
import type { Recording } from '@/answering/Recording';
import {
  type AnswerTake,
  awaitsScore,
  isScoredLater,
  recordAnswer,
} from '@/answering/recordAnswer';
import type { RecordingSession, Step } from '@/answering/steps';
import { tones } from '@/answering/tones';
import { files } from '@/platform/files';
import { lengthOf } from '@/platform/mediaElement';
import { topicFolders } from '../../../model/paths';
import type { TopicBaseItem, TopicRecord } from '../../../model/records';

interface Options<Show extends string> extends Pick<Step<Show>, 'show'> {
  /** The time to speak; several records may share the time that each of them holds. */
  seconds?: number;
  /** Runs along without its sound. The student speaks for as long as it lasts. */
  film?: string;
  /** Scores the answer in another way than by itself. */
  record?: (
    recording: Recording,
    answer: TopicRecord,
    take: AnswerTake,
    signal: AbortSignal,
  ) => Promise<void>;
}

export const recordStep = <Show extends string = never>(
  answer: TopicRecord,
  item: TopicBaseItem,
  /** A built-in one, or `item`: the question may bring tones of its own, also one for the end. */
  tone: 'startRecord' | 'ding' | 'item',
  { seconds = answer.countdownTime, film = '', record = recordAnswer, ...step }: Options<Show> = {},
): Step<NoInfer<Show>> => ({
  do: 'record',
  withVideo: film !== '',
  take: async (recording, session, signal) => {
    const folder = topicFolders.audioCache;
    // A full device may have lost the recording.
    if (awaitsScore(answer) && files.isFile(`${folder}/${answer.localAudioUrl}`)) return;
    const source = session.mediaOf(film);
    const length = source ? Math.trunc(await lengthOf(source, signal)) : 0;
    const take = {
      folder,
      uniqueIdentify: session.uniqueIdentify,
      // A time of 0 would end the recording at once.
      limit: Math.max(1, length || seconds) * 1000,
      atLeast: 2000,
      canWait: true,
      ...(tone === 'item' ? tonesOf(item, session) : { startTone: tones[tone] }),
    };
    await record(recording, answer, take, signal).catch((error) => {
      if (!isScoredLater(error)) throw error;
    });
  },
  ...step,
});

function tonesOf(
  { recordPromptTone: own, promptTone }: TopicBaseItem,
  { mediaOf }: RecordingSession,
) {
  if (!own) {
    return {
      startTone: tones[promptTone],
      endTone: promptTone === 'bi' ? tones.bi : undefined,
    };
  }
  return {
    startTone: own.playStartAudio ? mediaOf(own.startAudioPath) : undefined,
    endTone: own.playEndAudio ? mediaOf(own.endAudioPath) : undefined,
  };
}
