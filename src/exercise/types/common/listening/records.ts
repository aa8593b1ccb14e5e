/** What the questions about a recording have in common. */
import { flag, int, type RecordOf, record, text } from '@/base/codec';
import { localSound } from '../../../model/records';

/** What the student is to do. */
export const exerciseHintHead = record({
  hintTitle: text('hintTitle', ''),
  hintText: text('hintText', ''),
  /** The app neither plays it nor waits. */
  hintAudioUrl: text('hintAudioUrl', ''),
  hintAudioTime: int('hintAudioTime', 1),
  hintAudioTimed: int('hintAudioTimed', 1),
  countdownTime: int('countdownTime', 120),
});
export type ExerciseHintHead = RecordOf<typeof exerciseHintHead>;

/** What the student listens to, and what stands beside it. */
export const exerciseListenOriginal = record({
  originalText: text('originalText', ''),
  originalAudioUrl: text('originalAudioUrl', ''),
  originalImageUrl: text('originalImageUrl', ''),
  localAudioUrl: localSound('localAudioUrl'),
  /** Milliseconds. */
  originalAudioDuration: int('originalAudioDuration', 0),
  /** Whether the picture is there while the student answers, and in the analysis. */
  picReplyShow: flag('picReplyShow', false),
  picAnalyzeShow: flag('picAnalyzeShow', false),
  /** A text with gaps. */
  articleText: text('articleText', ''),
});
export type ExerciseListenOriginal = RecordOf<typeof exerciseListenOriginal>;
