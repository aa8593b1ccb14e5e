/** Turns the question files of a paper into the items of a session. */
import { flag, int, text } from '@/answering/questionFields';
import { fail, isMap, maybe, sparse } from '@/base/codec';
import type { QuestionModule } from '@/base/modules';
import { promptToneType, type TopicBaseItem, topicBreakItem } from '../model/records';
import { typeOf } from '../types';
import { commonKeys, isWholePaper, questionEntry } from '../types/common/parse/questionFile';
import type { PaperDetail } from './paperDetail';

const sharedKeys = sparse({
  ...commonKeys,
  playStartAudio: maybe(flag('play_prepare_audio', false)),
  startAudioPath: text('prepare_audio', ''),
  playEndAudio: flag('play_stop_audio', false),
  endAudioPath: text('stop_audio', ''),
  showBreak: flag('has_interval_time', false),
  breakTime: int('interval_time', 0),
  showImgAndAudio: flag('has_interval_res', false),
  imgUrl: text('interval_pic', ''),
  audioUrl: text('interval_audio', ''),
});

/** `fileOf` gives the question file of an entry of the paper's order. */
export async function parsePaper(
  detail: PaperDetail,
  module: QuestionModule,
  fileOf: (entry: PaperDetail['orderDetail'][number]) => Promise<unknown>,
): Promise<TopicBaseItem[]> {
  const items: TopicBaseItem[] = [];
  for (const order of detail.orderDetail) {
    const file = await fileOf(order);
    if (!isMap(file)) return fail(String(order.id), 'a question file');
    items.push(parseQuestion(order.biz, file, detail, module));
  }
  return items;
}

export function parseQuestion(
  biz: string,
  file: Record<string, unknown>,
  detail: PaperDetail,
  module: QuestionModule,
): TopicBaseItem {
  const shared = sharedKeys.read(file);
  const inComputerRoom = module === 'mentorSchoolExam';
  // Papers of the computer room take no numbers and tones from what the server says beside them.
  const entry = (!inComputerRoom && detail.quesList[shared.topicId]) || questionEntry.create();
  const type = typeOf(biz);
  const item = type.parse(file, { biz, module, entry });
  const { playStartAudio, startAudioPath, playEndAudio, endAudioPath } = shared;
  const { showBreak, breakTime, showImgAndAudio, imgUrl, audioUrl } = shared;
  return {
    ...item,
    biz,
    topicId: shared.topicId,
    topicTitle: item.topicTitle || shared.topicTitle,
    resourcesList: shared.resourcesList,
    curFirst: inComputerRoom,
    isVip: entry.isVip,
    promptTone: promptToneType.read(entry.promptTone, 'prompt_tone'),
    // A file that says nothing of the first tone has none of its own.
    recordPromptTone:
      playStartAudio === undefined
        ? undefined
        : { playStartAudio, startAudioPath, playEndAudio, endAudioPath },
    // Only whole papers have breaks.
    topicBreakItem: isWholePaper(module)
      ? { showBreak, breakTime, showImgAndAudio, imgUrl, audioUrl }
      : topicBreakItem.create(),
  };
}
