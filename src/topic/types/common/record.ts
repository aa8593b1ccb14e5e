/** The step in which the student speaks: how a record becomes a request, and where its score goes. */

import { mediaOf } from '@/answering/media';
import type { Recording, RecordRequest } from '@/answering/Recording';
import type { Step } from '@/answering/steps';
import { tones } from '@/answering/tones';
import { type EvaluateEntity, evaluateEntity } from '@/speech';
import { topicFolders } from '../../model/paths';
import type { TopicBaseItem, TopicRecord } from '../../model/records';
import { topicManager } from '../../TopicManager';

/**
 * `ding` and `startRecord` are fixed start tones; `item` leaves it to the question, which may bring
 * tones of its own and one for the end.
 */
type Tone = 'ding' | 'startRecord' | 'item';

export const record = (record: TopicRecord, item: TopicBaseItem, tone: Tone): Step => ({
  do: 'record',
  async take(recording: Recording, signal: AbortSignal) {
    const name = recordingName(record);
    const request: RecordRequest = {
      entity: entityOf(record, `${topicFolders.audioCache}/${name}`),
      // A time of 0 would end the recording at once.
      seconds: Math.max(1, record.countdownTime),
      ...(tone === 'item' ? tonesOf(item) : { startTone: tones[tone] }),
    };
    record.recordResult = await recording.recordAndScore(request, signal);
    record.localAudioUrl = name;
  },
});

/** Names come from question files too, so only plain characters are kept. */
const recordingName = ({ recordId }: TopicRecord) =>
  `${topicManager.delver?.uniqueIdentify}_${recordId.replace(/\W/g, '')}_${Date.now()}.wav`;

const severalAnswers = ['multiAnswer', 'retellStory', 'oralAnswerPic'];

/** A record without any text is scored against a text that nobody says. */
export function entityOf(record: TopicRecord, path: string): EvaluateEntity {
  const { recordType, keywords, unKeywords, recordRealText, recordRealTextList } = record;
  const common = { path, recordType, keywords, unKeywords };
  if (severalAnswers.includes(recordType) && recordRealTextList.length) {
    const text = recordRealTextList.map(plainPunctuation);
    return evaluateEntity.create({ ...common, text, isMutiAnswer: true });
  }
  if (recordRealText) {
    return evaluateEntity.create({ ...common, text: [plainPunctuation(recordRealText)] });
  }
  if (recordType === 'freedom') return evaluateEntity.create(common);
  return evaluateEntity.create({
    ...common,
    recordType: 'sentence',
    text: ['No valid score text'],
  });
}

const marks: Record<string, string> = {
  '？': '?',
  '，': ',',
  '。': '.',
  '：': ':',
  '；': ';',
  '！': '!',
};
const plainPunctuation = (text: string) =>
  text.replace(/[？，。：；！]/g, (mark) => marks[mark] ?? mark);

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
