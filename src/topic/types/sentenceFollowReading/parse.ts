import { nameConf, one, whole, wholeList } from '@/answering/questionFields';
import { field, list, record, text } from '@/base/codec';
import type { RecordEvaluateType } from '@/speech';
import { topicHintHead, topicRecord } from '../../model/records';
import {
  chapter,
  commonKeys,
  numberingOf,
  partOpening,
  partTitleKey,
  roundedShare,
} from '../common/questionFile';
import { type SpokenItem, spokenItem } from '../common/spokenItem';
import type { ParseContext } from '../questionType';

const sentence = record({
  id: text('id'),
  text: text('dis_text'),
  realText: text('real_text'),
  audio: text('real_audio', ''),
  analysisAudio: text('analysis_audio', ''),
});

const questionFile = record({
  ...commonKeys,
  ...chapter.fields,
  nameConf: field('name_conf', nameConf),
  partTitle: partTitleKey,
  prepareTimes: wholeList('prepare_time'),
  answerTime: whole('answer_time'),
  plays: whole('art_play_num', 1),
  sentences: list('ques_list', sentence),
  showAll: one('sentence_display_type'),
  displayQuestion: one('display_question', true),
});

const readAs: Record<string, RecordEvaluateType> = {
  2010: 'paragraph',
  2012: 'word',
  2013: 'alpha',
  2028: 'word',
};

/** The code whose sentences have times of their own, and that can open a part of a paper. */
const inParts = '2047';

export function parseSentenceFollowReading(
  file: unknown,
  { biz, module, entry }: ParseContext,
): SpokenItem {
  const question = questionFile.read(file);
  const { partTitle, prepareTimes, answerTime, sentences } = question;
  const timesOf = (at: number) =>
    biz === inParts
      ? { prepare: prepareTimes[at] ?? 0, answer: answerTime }
      : {
          prepare: roundedShare(prepareTimes.at(-1) ?? 0, sentences.length),
          answer: roundedShare(answerTime, sentences.length),
        };

  return spokenItem.create({
    topicHintList: [
      topicHintHead.create({
        hintTitle: question.nameConf.name,
        ...(biz === inParts && partOpening(partTitle, module)),
      }),
      topicHintHead.create({
        hintText: question.text,
        hintAudioUrl: question.audio,
        hintVideoUrl: question.video,
      }),
    ],
    recordList: sentences.map((each, at) =>
      topicRecord.create({
        recordId: each.id,
        recordText: each.text,
        recordRealText: each.realText,
        recordAudioUrl: each.audio,
        recordAnalyzeAudioUrl: each.analysisAudio,
        recordAudioTime: question.plays,
        countdownTime: timesOf(at).answer,
        topicHint: topicHintHead.create({ countdownTime: timesOf(at).prepare }),
        recordType: readAs[biz] ?? 'sentence',
        ...numberingOf(entry, each.id),
      }),
    ),
    singleShow: !question.showAll,
    displayQuestion: question.displayQuestion,
  });
}
