import { derived, field, flag, int, list, type RecordOf, record, text } from '@/base/codec';
import { soundName, videoName } from '../../model/paths';
import { baseItem, exerciseRecord } from '../../model/records';

const videoInfo = record({
  id: int('id', 0),
  title: text('title'),
  /** Its length as the student reads it. */
  videoTime: text('video_time', ''),
  /** The addresses of the clip, of its cover, and of its sound without the voices. */
  video: text('video'),
  videoImg: text('video_img'),
  videoAudio: text('video_audio'),
  localVideo: derived('local_video', (of: { video: string }) => videoName(of.video)),
  localVideoAudio: derived('local_video_audio', (of: { videoAudio: string }) =>
    soundName(of.videoAudio),
  ),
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
  bookId: int('book_id', 0),
  gradeId: int('grade_id', 0),
  gradeName: text('grade_name', ''),
  quesInfo: text('ques_info', ''),
  /** The student hasn't begun to dub. */
  showPreview: flag('show_preview', true),
  /** The film has a place of its own until it is uploaded. */
  composeVideoPath: derived('composeVideoPath', () => ''),
  /** The address of the film with the student's voice, once it is uploaded. */
  composeVideoUrl: text('composeVideoUrl', ''),
  id: derived('id', (of: { topicId: number }) => of.topicId),
  ...baseItem,
});
export type ExerciseDubbing = RecordOf<typeof exerciseDubbing>;
