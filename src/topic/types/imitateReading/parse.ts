import { numberingOf } from '@/answering/numbering';
import { textForm, whole } from '@/answering/questionFields';
import { int, list, maybe, record, text } from '@/base/codec';
import { topicHintHead, topicRecord } from '../../model/records';
import { chapter, commonKeys } from '../common/questionFile';
import { sectionHead } from '../common/spokenFile';
import { type SpokenItem, spokenItem } from '../common/spokenItem';
import type { ParseContext } from '../questionType';

const questionFile = record({
  ...commonKeys,
  chapters: list('chap_info', chapter),
  prepareTime: whole('prepare_time'),
  answerTime: whole('answer_time'),
  recordId: textForm('ques_id'),
  quesIndex: maybe(int('ques_index')),
  text: text('dis_text'),
  realText: text('real_text'),
  audio: text('real_audio'),
  analysisAudio: text('analysis_audio', ''),
});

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
