import { derived, field, flag, list, maybe, type RecordOf, record, text } from '@/base/codec';
import { type EvaluateResult, evaluateResult } from '@/speech';
import { soundName, videoName } from '../../model/paths';
import { baseItem, exerciseRecord } from '../../model/records';

/** How a sound is made: the student watches it and says the sound alone. */
export const phoneticMemorize = record({
  id: text('id'),
  title: text('title'),
  /** What the student says, and what the engine compares with. */
  text: text('text'),
  audio: text('audio'),
  /** The address of the film. */
  video: text('video'),
  /** The explanation. */
  content: text('content'),
  /** The symbol. */
  phonetic: text('phonetic'),
  realtext: text('realtext'),
  localVideoPath: derived('localVideoPath', (of: { video: string }) => videoName(of.video)),
  /** The name of the student's recording. */
  localAudioUrl: text('localAudioUrl', ''),
  recordResult: field<EvaluateResult>('recordResult', evaluateResult, evaluateResult.create()),
});
export type ExercisePhoneticMemorize = RecordOf<typeof phoneticMemorize>;

export const sentenceFollow = record({
  /** The units that the student reads after the model. */
  recordList: list('recordList', exerciseRecord),
  /** The sound of the whole text, of which each unit is a stretch. Words have a sound each. */
  audio: text('audio', ''),
  localAudioUrl: derived('localAudioUrl', (of: { audio: string }) => soundName(of.audio) || null),
  /** The student hasn't left the film of the sound yet. */
  showPhoneticMemorize: flag('showPhoneticMemorize', true),
  /** The sound that the units have in common, where they practise one. */
  phoneticMemorize: maybe(field('phoneticMemorize', phoneticMemorize)),
  ...baseItem,
});
export type ExerciseSentenceFollow = RecordOf<typeof sentenceFollow>;
