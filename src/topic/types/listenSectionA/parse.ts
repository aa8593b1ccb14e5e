/*
 * Reads section A into lists that run in parallel: conversation n gives recording n, question n
 * and a group of its own. The steps find the recording by the index of the question, so these
 * lists must keep the same length and order. The hints are built apart from them and carry the
 * opening of the part and the time to prepare.
 */
import { int, text } from '@/answering/questionFields';
import { list, sparse } from '@/base/codec';
import { type ListeningItem, listeningItem, relationOf } from '../common/item/listeningItem';
import { choiceQuestion, selectOf } from '../common/parse/listening';
import { partOpening, partTitleKey } from '../common/parse/questionFile';
import { heard, sectionHints, sectionKeys } from '../common/parse/sectionFile';
import type { ParseContext } from '../questionType';

/** A conversation stands where other questions have their text, and its question beside it. */
const conversation = sparse({
  ...choiceQuestion.fields,
  question: text('stem_text', ''),
  questionAudio: text('stem_audio', ''),
});

const questionFile = sparse({
  ...sectionKeys,
  partTitle: partTitleKey,
  prepareTime: int('prepare_time', 0),
  conversations: list('ques_list', conversation),
});

/**
 * Only the first hint can get the opening of the part, and only the last one the time to prepare;
 * a lone hint gets both. In selectList the fields after selectOf replace what it filled in,
 * because the text and audio of the conversation belong to the recording, not to the question.
 */
export function parseListenSectionA(file: unknown, { module, entry }: ParseContext): ListeningItem {
  const section = questionFile.read(file);
  const { conversations, answerTime, questionPlays } = section;
  // One question for each conversation makes groups of one: three conversations give [[0], [1],
  // [2]].
  const groups = conversations.map((_, at) => [at]);
  return listeningItem.create({
    topicHintList: sectionHints(section).map((hint, at, { length }) => ({
      ...hint,
      ...(at === 0 && partOpening(section.partTitle, module)),
      countdownTime: at === length - 1 ? section.prepareTime : 0,
    })),
    listenOriginalList: conversations.map(({ text, audio }) => heard(section, text, audio)),
    selectList: conversations.map((each) => ({
      ...selectOf(each, entry),
      questionText: each.question,
      questionAudioUrl: each.questionAudio,
      questionAudioPlays: questionPlays,
      countdownTime: answerTime,
    })),
    quesMap: groups,
    quesRelation: relationOf(groups),
    displayQuestion: section.displayQuestion,
  });
}
