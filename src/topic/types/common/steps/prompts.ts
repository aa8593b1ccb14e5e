/** Steps beside the recording that several types have. */
import { countdown, each, play, playsOf, type Step, video } from '@/answering/steps';
import type { TopicBreakItem, TopicHintHead, TopicRecord } from '../../../model/records';

/** An instruction is a video or a sound. */
export const introduction = ({
  hintVideoUrl,
  hintAudioUrl,
}: TopicHintHead): Step<'introduction'> =>
  hintVideoUrl
    ? video(hintVideoUrl, { show: 'introduction' })
    : play(hintAudioUrl, { show: 'introduction' });

interface AskingItem {
  recordList: TopicRecord[];
  curRecordIndex: number;
}

/** The steps of each sub-question in turn. */
export const eachRecord = <Show extends string>(
  item: AskingItem,
  stepsOf: (record: TopicRecord, at: number) => Step<Show>[],
): Step<Show>[] => each(item.recordList, item, 'curRecordIndex', stepsOf);

/** The student hears a sub-question, and its number before it if the paper has that said. */
export const asked = (question: TopicRecord): Step<'question'> =>
  play(question.recordAudioUrl, {
    show: 'question',
    before: question.numberAudio,
    plays: playsOf(question, 'recordQuestionAudio'),
  });

/** Each sub-question in turn: the student hears it, and then speaks. */
export const questionsInTurn = (
  item: AskingItem,
  speak: (question: TopicRecord) => Step<never>,
): Step<'question'>[] => eachRecord(item, (question) => [asked(question), speak(question)]);

/** The rest after a question. One that should sound but has no sound is over at once. */
export function rest({
  showBreak,
  breakTime,
  showImgAndAudio,
  audioUrl,
}: TopicBreakItem): Step<'rest'> {
  const seconds = showBreak && (!showImgAndAudio || audioUrl) ? breakTime : 0;
  const source = showImgAndAudio ? audioUrl : undefined;
  return countdown(seconds, { show: seconds ? 'rest' : undefined, source });
}
