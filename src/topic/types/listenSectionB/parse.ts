import { int, integer, text } from '@/answering/questionFields';
import { list, listOf, sparse } from '@/base/codec';
import { topicHintHead } from '../../model/records';
import { type ListeningItem, listeningItem, relationOf } from '../common/item/listeningItem';
import { choiceQuestion, selectOf } from '../common/parse/listening';
import { isWholePaper } from '../common/parse/questionFile';
import { heard, sectionHints, sectionKeys } from '../common/parse/sectionFile';
import type { ParseContext } from '../questionType';

const questionFile = sparse({
  ...sectionKeys,
  /** Seconds to read the questions of each passage. */
  prepareTimes: list('prepare_time', integer),
  /** Seconds to look over all answers at the end. */
  checkTime: int('check_time', 0),
  passages: list('title', sparse({ text: text('text', ''), audio: text('audio', '') })),
  questions: list('ques_list', choiceQuestion),
  groups: list('title_ques_map', listOf(integer), []),
});

export function parseListenSectionB(file: unknown, { module, entry }: ParseContext): ListeningItem {
  const section = questionFile.read(file);
  return listeningItem.create({
    topicHintList: [
      ...sectionHints(section).map((hint, at) => ({
        ...hint,
        // The first introduction is about the section, each other one about a passage.
        countdownTime: section.prepareTimes[at - 2] ?? 0,
      })),
      // Only whole papers end their listening with a check.
      topicHintHead.create({ countdownTime: isWholePaper(module) ? section.checkTime : 0 }),
    ],
    listenOriginalList: section.passages.map(({ text, audio }) => heard(section, text, audio)),
    selectList: section.questions.map((each) => ({
      ...selectOf(each, entry),
      questionAudioUrl: each.audio,
      questionAudioPlays: section.questionPlays,
      countdownTime: section.answerTime,
    })),
    quesMap: section.groups,
    quesRelation: relationOf(section.groups),
    displayQuestion: section.displayQuestion,
  });
}
