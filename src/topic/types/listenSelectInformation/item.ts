import { flag, int, integer, list, listOf, type RecordOf, record } from '@/base/codec';
import {
  type TopicHintHead,
  type TopicListenOriginal,
  type TopicRecord,
  topicHintHead,
  topicListenOriginal,
} from '../../model/records';
import { spokenItem } from '../common/item/spokenItem';

export const listenSelectInformationItem = record({
  ...spokenItem.fields,
  /** For each passage, the places of its questions in the question file. */
  quesMap: list('quesMap', listOf(integer)),
  /** So many passages belong to the first part, the others to the second. */
  passagesInPartOne: int('bigQuesCountInPartOne', 0),
  /** How the questions of the second part are shown. */
  secondSingleShow: flag('secondSingleShow', false),
  secondDisplayQuestion: flag('secondDisplayQuestion', true),
});
export type ListenSelectInformation = RecordOf<typeof listenSelectInformationItem>;

export interface Passage {
  /** Opens the second part of the question. */
  opening?: TopicHintHead;
  intro: TopicHintHead;
  original: TopicListenOriginal;
  questions: TopicRecord[];
  /** The place of the first of them among all questions. */
  start: number;
  singleShow: boolean;
  displayQuestion: boolean;
}

/** What is heard, each with all that belongs to it. The answers are in the order of the passages. */
export function passagesOf(item: ListenSelectInformation): Passage[] {
  const { quesMap, passagesInPartOne: inPartOne } = item;
  const hint = (at: number) => item.topicHintList[at] ?? topicHintHead.create();
  let end = 0;
  return quesMap.map((places, at) => {
    const start = end;
    end += places.length;
    const isInPartTwo = at >= inPartOne;
    return {
      opening: at === Math.max(0, inPartOne) ? hint(at + 2) : undefined,
      // The title and the opening of each part stand before the instructions of its passages.
      intro: hint(at + (isInPartTwo ? 3 : 2)),
      original: item.listenOriginalList[at] ?? topicListenOriginal.create(),
      questions: item.recordList.slice(start, end),
      start,
      singleShow: isInPartTwo ? item.secondSingleShow : item.singleShow,
      displayQuestion: isInPartTwo ? item.secondDisplayQuestion : item.displayQuestion,
    };
  });
}
