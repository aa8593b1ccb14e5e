/*
 * Reads a question with one or two parts into a single item. The passages and questions are shared
 * lists, while chapters, times and plays are read once for each part from fields that differ by a
 * prefix. Hints and records are then laid flat in passage order, and passagesOf relies on exactly
 * that layout to find them again.
 */
import { flag, int, integer, text, two } from '@/answering/questionFields';
import { fail, field, list, listOf, maybe, type RecordOf, sparse } from '@/base/codec';
import { topicHintHead, topicListenOriginal, topicRecord } from '../../model/records';
import { chapter, roundedShare } from '../common/parse/questionFile';
import { answerTo, sectionHead, spokenQuestion } from '../common/parse/spokenFile';
import type { ParseContext } from '../questionType';
import { type ListenSelectInformation, listenSelectInformationItem } from './item';

const questionFile = sparse({
  passages: list('title', sparse({ text: text('text'), audio: text('audio') })),
  /** For each passage, the places of its questions in the list. */
  quesMap: list('title_ques_map', listOf(integer)),
  questions: list(
    'ques_list',
    sparse({
      ...spokenQuestion.fields,
      more: field('ext', sparse({ index: maybe(int('ques_index')), tip: text('answer_tip', '') })),
    }),
  ),
});

/** What holds for all passages of a part. */
const part = (prefix: '' | 'second_') =>
  sparse({
    /** The first one opens the part, the others its passages. */
    chapters: list(`${prefix}chap_info`, chapter, []),
    prepareTimes: list(`${prefix}prepare_time`, integer, []),
    passagePlays: int(`${prefix}art_play_num`, 0),
    plays: int(`${prefix}play_num`, 0),
    answerTime: int(`${prefix}answer_time`, 0),
    singleShow: two(`${prefix}display_question_type`),
    displayQuestion: flag(`${prefix}display_question`, false),
  });
/**
 * The empty prefix reads chap_info, the other one second_chap_info, and so on for each field.
 */
const firstPart = part('');
const secondPart = part('second_');

export function parseListenSelectInformation(
  file: unknown,
  context: ParseContext,
): ListenSelectInformation {
  const { passages, quesMap, questions } = questionFile.read(file);
  const partOne = firstPart.read(file);
  const { answerTime } = partOne;
  // With 20 seconds and six questions, each gets 3 in type 2024. The divisor counts all questions
  // in the file, those of the second part too.
  const first = {
    ...partOne,
    // In one of the two types, its questions share one time.
    answerTime: context.biz === '2024' ? roundedShare(answerTime, questions.length) : answerTime,
  };
  const second = secondPart.read(file);
  // One chapter opens the part, so three chapters mean two passages: 0 and 1 belong to the first
  // part, later ones to the second. Without chapters this is -1, and every passage falls to the
  // second part.
  const inPartOne = first.chapters.length - 1;
  const partOf = (passage: number) => (passage < inPartOne ? first : second);

  // The order of the hints is fixed: section head, first opening, its passages, second opening,
  // its passages. With three chapters in each part, the second opening is hint 4, and passage 2
  // has its introduction at 5, as passagesOf computes.
  return listenSelectInformationItem.create({
    topicHintList: [sectionHead(file, context, true), ...hintsOf(first), ...hintsOf(second)],
    listenOriginalList: passages.map(({ text, audio }, at) =>
      topicListenOriginal.create({
        originalText: text,
        originalAudioUrl: audio,
        originalAudioPlays: partOf(at).passagePlays,
      }),
    ),
    recordList: quesMap.flatMap((places, passage) =>
      places.map((place) => {
        // Records follow the map, not the question list, because passagesOf cuts recordList by the
        // lengths of the map's entries. A place outside the list throws, since skipping it would
        // shift the records of all later passages.
        const question = questions[place] ?? fail('title_ques_map', 'places of questions');
        return topicRecord.create({
          ...answerTo(question, context.entry),
          quesIndex: question.more.index,
          recordTextTitle: question.more.tip,
          recordQuestionAudioPlays: partOf(passage).plays,
          countdownTime: partOf(passage).answerTime,
        });
      }),
    ),
    quesMap,
    passagesInPartOne: inPartOne,
    singleShow: first.singleShow,
    displayQuestion: first.displayQuestion,
    secondSingleShow: second.singleShow,
    secondDisplayQuestion: second.displayQuestion,
  });
}

/**
 * Returns at least one hint even without chapters, so that the hints after it keep their
 * positions. The times start at the first passage: the opening looks at place -1 and gets 0, the
 * next hint gets time 0 of the list.
 */
function hintsOf({ chapters, prepareTimes }: RecordOf<typeof firstPart>) {
  const [opening = chapter.create(), ...passages] = chapters;
  return [opening, ...passages].map(({ text, audio }, at) =>
    topicHintHead.create({
      hintText: text,
      hintAudioUrl: audio,
      countdownTime: prepareTimes[at - 1] ?? 0,
    }),
  );
}
