/*
 * Turns the file of a retelling into its item: two hints with their times, and one record that
 * holds the story, the tip and the accepted answers. The steps take their sounds and times from
 * it.
 */
import { numberingOf } from '@/answering/numbering';
import { int, integer, nameConf, text } from '@/answering/questionFields';
import { field, list, maybe, sparse } from '@/base/codec';
import { topicHintHead, topicRecord } from '../../model/records';
import { alternatives, chapters, commonKeys, twoLine } from '../common/parse/questionFile';
import type { ParseContext } from '../questionType';
import { type Retelling, retellingItem } from './item';

/**
 * An absent ques_index stays absent and does not become 0. The story and its sound have no
 * fallback.
 */
const questionFile = sparse({
  ...commonKeys,
  nameConf: field('name_conf', nameConf),
  chapters,
  prepareTimes: list('prepare_time', integer, []),
  recordId: text('ques_id', '0'),
  quesIndex: maybe(int('ques_index')),
  tip: text('desc', ''),
  story: text('title_text'),
  storyAudio: text('title_audio'),
  storyPlays: int('art_play_num', 0),
  answerTime: int('answer_time', 0),
  answers: alternatives('answer'),
  sceneTip: int('scene_tip', 0),
});

export function parseRetelling(file: unknown, { entry }: ParseContext): Retelling {
  const question = questionFile.read(file);
  // The same position picks the chapter and its prepare time: with [10, 30] the first hint gets
  // 10, for before the story, and the second 30, for before the retelling. What is absent becomes
  // empty text or 0.
  const hint = (at: number) =>
    topicHintHead.create({
      hintTitle: question.nameConf.name,
      hintText: twoLine(question.chapters[at]?.text ?? ''),
      hintAudioUrl: question.chapters[at]?.audio ?? '',
      countdownTime: question.prepareTimes[at] ?? 0,
    });
  // Only a scene_tip of 1 shows the tip, so a file without it gives false. A stored item that
  // lacks the flag reads as true instead, so the two cases must not be merged.
  return retellingItem.create({
    topicHint: hint(0),
    retellHint: hint(1),
    topicRecord: topicRecord.create({
      recordId: question.recordId,
      quesIndex: question.quesIndex,
      recordTextTitle: question.topicTitle,
      recordText: question.tip,
      recordRealText: question.story,
      recordAudioUrl: question.storyAudio,
      recordAudioPlays: question.storyPlays,
      countdownTime: question.answerTime,
      recordType: 'retellStory',
      ...question.answers,
      ...numberingOf(entry, '0'),
    }),
    sceneTipShow: question.sceneTip === 1,
  });
}
