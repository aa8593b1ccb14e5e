/*
 * Turns a stored retelling question into a SpokenItem with a head, its instructions and one
 * record. The instructions come in two layouts, and the code '2041' chooses between them. Both are
 * first brought into the same order, so times can be matched by position and the steps need not
 * know which layout was read.
 */
import { numberingOf } from '@/answering/numbering';
import { int, integer, text } from '@/answering/questionFields';
import { fail, list, sparse } from '@/base/codec';
import { topicHintHead, topicRecord } from '../../model/records';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import { alternatives, chapter, chapters, commonKeys } from '../common/parse/questionFile';
import { sectionHead } from '../common/parse/spokenFile';
import type { ParseContext } from '../questionType';

const questionFile = sparse({
  ...commonKeys,
  prepareTimes: list('prepare_time', integer),
  recordId: text('ques_id', '0'),
  story: text('title_text'),
  storyAudio: text('title_audio'),
  storyPlays: int('art_play_num', 0),
  betweenPlays: int('cont_monologue_interval_time', 0),
  picture: text('desc_pic'),
  notes: text('desc', ''),
  opening: text('answer_tip'),
  sceneTip: int('scene_tip', 0),
  answerTime: int('answer_time', 0),
  answers: alternatives('answer'),
});

/**
 * Some values travel under general names: the pause between two plays is the countdownTime of the
 * record's own hint, where the steps look for it, while the answering time is the countdownTime of
 * the record.
 */
export function parseInformationParaphrasing(file: unknown, context: ParseContext): SpokenItem {
  const question = questionFile.read(file);
  const instructions = context.biz === '2041' ? newChapters(file) : oldChapters(file);
  // To read the notes after the second instruction, and to prepare after the fourth one.
  const times = [0, question.prepareTimes[0], 0, question.prepareTimes.at(-1)];
  // With prepare_time [20, 50] the times are 0, 20, 0, 50, and [20] alone gives 0, 20, 0, 20.
  // Fewer than four instructions would drop the time to prepare, so the file is refused. A fifth
  // instruction is accepted and gets 0 seconds.
  if (instructions.length < times.length) fail('chap_info', 'an instruction for each time');
  return spokenItem.create({
    topicHintList: [
      sectionHead(file, context, true),
      ...instructions.map(({ text, audio }, at) =>
        topicHintHead.create({
          hintText: text,
          hintAudioUrl: audio,
          countdownTime: times[at] ?? 0,
        }),
      ),
    ],
    recordList: [
      topicRecord.create({
        recordId: question.recordId,
        topicHint: topicHintHead.create({
          hintText: question.opening,
          countdownTime: question.betweenPlays,
        }),
        recordRealText: question.story,
        recordAudioUrl: question.storyAudio,
        recordAudioPlays: question.storyPlays,
        recordQuestionPicUrl: question.picture,
        recordQuestionText: question.notes,
        countdownTime: question.answerTime,
        recordType: 'retellStory',
        ...question.answers,
        ...numberingOf(context.entry, '0'),
      }),
    ],
    sceneTipShow: question.sceneTip === 1,
  });
}

const oldFile = sparse({ chapters });

/** The times to read and to prepare follow instructions without a word. */
function oldChapters(file: unknown) {
  const [first = chapter.create(), ...others] = oldFile.read(file).chapters;
  // Blanks fill the second and the last place, so read and listen become read, blank, listen,
  // blank. Each blank then carries one of the two times.
  return [first, chapter.create(), ...others, chapter.create()];
}

const newFile = sparse({
  chapters: list('chap_info_full', chapter),
  closingAudio: text('xxzs_intro_audio', ''),
});

/**
 * Puts the closing audio last, without a text. After three chapters it is the fourth instruction
 * and plays before the time to prepare; after four it is the fifth and plays when that time is
 * over.
 */
function newChapters(file: unknown) {
  const { chapters, closingAudio } = newFile.read(file);
  return [...chapters, chapter.create({ audio: closingAudio })];
}
