import { nameConf, textForm, whole } from '@/answering/questionFields';
import { field, list, record, text } from '@/base/codec';
import { topicHintHead, topicRecord } from '../../model/records';
import { chapter, commonKeys, numberingOf } from '../common/questionFile';
import { type SpokenItem, spokenItem } from '../common/spokenItem';
import type { ParseContext } from '../questionType';

const questionFile = record({
  ...commonKeys,
  nameConf: field('name_conf', nameConf),
  chapters: list('chap_info', chapter, []),
  prepareTime: whole('prepare_time'),
  answerTime: whole('answer_time'),
  recordId: textForm('ques_id', '0'),
  text: text('dis_text'),
  realText: text('real_text'),
  analysisAudio: text('analysis_audio', ''),
});

export function parseReadAloud(file: unknown, { entry }: ParseContext): SpokenItem {
  const question = questionFile.read(file);
  const [intro = chapter.create()] = question.chapters;
  return spokenItem.create({
    topicHintList: [
      topicHintHead.create({
        hintTitle: question.nameConf.name,
        hintText: intro.text,
        hintAudioUrl: intro.audio,
        hintVideoUrl: intro.video,
        countdownTime: question.prepareTime,
      }),
    ],
    recordList: [
      topicRecord.create({
        recordId: question.recordId,
        recordTextTitle: question.topicTitle,
        recordText: question.text,
        recordRealText: question.realText,
        recordAnalyzeAudioUrl: question.analysisAudio,
        countdownTime: question.answerTime,
        recordType: 'paragraph',
        ...numberingOf(entry, '0'),
      }),
    ],
  });
}
