import { field, int, list, type RecordOf, record, text } from '@/base/codec';
import { baseItem, exerciseRecord } from '../../model/records';

const videoInfo = record({
  title: text('title'),
  /** The addresses of the clip, of its cover, and of its sound without the voices. */
  video: text('video'),
  videoImg: text('video_img'),
  videoAudio: text('video_audio'),
});
/** A clip for dubbing. */
export type VideoInfo = RecordOf<typeof videoInfo>;

export const exerciseDubbing = record({
  /** The words that matter in the clip. They are listened to only. */
  wordList: list('wordList', exerciseRecord),
  /** The lines that the student speaks, each a stretch of the clip. */
  recordList: list('recordList', exerciseRecord),
  videoInfo: field('videoInfo', videoInfo),
  typeName: text('type_name', ''),
  typeId: int('type_id', 0),
  gradeId: int('grade_id', 0),
  gradeName: text('grade_name', ''),
  quesInfo: text('ques_info', ''),
  /** The address of the film with the student's voice, once it is uploaded. */
  composeVideoUrl: text('composeVideoUrl', ''),
  ...baseItem,
});
export type ExerciseDubbing = RecordOf<typeof exerciseDubbing>;
