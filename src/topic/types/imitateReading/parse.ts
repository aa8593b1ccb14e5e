/*
 * Turns the file of a text to imitate into the shared spoken item. The result has a list of hints,
 * which the steps and the page read by position, and a single record that holds the text, the
 * model audio and the answer time.
 */
import { numberingOf } from '@/answering/numbering';
import { int, text } from '@/answering/questionFields';
import { maybe, sparse } from '@/base/codec';
import { topicHintHead, topicRecord } from '../../model/records';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import { chapters, commonKeys } from '../common/parse/questionFile';
import { sectionHead } from '../common/parse/spokenFile';
import type { ParseContext } from '../questionType';

const questionFile = sparse({
  ...commonKeys,
  chapters,
  prepareTime: int('prepare_time', 0),
  answerTime: int('answer_time', 0),
  recordId: text('ques_id', ''),
  quesIndex: maybe(int('ques_index')),
  text: text('dis_text'),
  realText: text('real_text'),
  audio: text('real_audio'),
  analysisAudio: text('analysis_audio', ''),
});

/**
 * The section head takes index 0 and the chapters follow, so chapter n lands at index n + 1. With
 * two chapters and a prepare_time of 50, the hint at index 2 gets a countdown of 50 and the one at
 * index 1 gets 0. The model audio falls back with ||, because an absent sound may be an empty
 * string, which ?? would keep.
 */
export function parseImitateReading(file: unknown, context: ParseContext): SpokenItem {
  const question = questionFile.read(file);
  return spokenItem.create({
    topicHintList: [
      sectionHead(file, context, false),
      ...question.chapters.map(({ text, audio }, at) =>
        topicHintHead.create({
          hintText: text,
          hintAudioUrl: audio,
          // The student practises after the second instruction.
          countdownTime: at === 1 ? question.prepareTime : 0,
        }),
      ),
    ],
    recordList: [
      topicRecord.create({
        recordId: question.recordId,
        quesIndex: question.quesIndex,
        recordTextTitle: question.topicTitle,
        recordText: question.text,
        recordRealText: question.realText,
        recordAudioUrl: question.audio || question.analysisAudio,
        countdownTime: question.answerTime,
        recordType: 'paragraph',
        ...numberingOf(context.entry, '0'),
      }),
    ],
  });
}
