import { int, string, text } from '@/answering/questionFields';
import { list, sparse } from '@/base/codec';

/** Pictures to look at, one after the other, and to talk about. They are stored as the question file has them. */
export const topicDescPic = sparse({
  prepareMainPicTime: int('prepare_main_pic_time', 1),
  prepareSubPicTime: int('prepare_sub_pic_time', 1),
  descAudio: text('desc_audio', ''),
  descPic: text('desc_pic', ''),
  descSubPic: list('desc_sub_pic', string, []),
  desc: text('desc', ''),
});
