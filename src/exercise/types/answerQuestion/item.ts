import { derived, integer, list, listOf, type RecordOf, record } from '@/base/codec';
import { baseItem, type ExerciseRecord, exerciseRecord } from '../../model/records';
import {
  type ExerciseHintHead,
  type ExerciseListenOriginal,
  exerciseHintHead,
  exerciseListenOriginal,
} from '../common/listening/records';

export const itemCommonSpoken = record({
  /** The questions that the student answers aloud. */
  recordList: list('recordList', exerciseRecord),
  /** For each recording an instruction, the recording, and a list as long as its questions. */
  topicHintList: list('topicHintList', exerciseHintHead, []),
  listenOriginalList: list('listenOriginalList', exerciseListenOriginal, []),
  quesMap: list('quesMap', listOf(integer), []),
  /** The place of the list that each question stands in. */
  recordRelation: derived('recordRelation', ({ quesMap }: { quesMap: number[][] }) =>
    Object.fromEntries(quesMap.flatMap((list, at) => list.map(() => at)).entries()),
  ),
  ...baseItem,
});
export type ExerciseItemCommonSpoken = RecordOf<typeof itemCommonSpoken>;

/** A recording with its questions. */
export interface QuestionGroup {
  hint: ExerciseHintHead;
  original: ExerciseListenOriginal;
  units: ExerciseRecord[];
  /** The place of its first question among all. */
  first: number;
}

/** What belongs to no recording belongs to the last one. */
export function groupsOf(item: ExerciseItemCommonSpoken): QuestionGroup[] {
  const lengths = item.quesMap.length ? item.quesMap.map(({ length }) => length) : [0];
  let first = 0;
  const groups = lengths.map((length, at) => {
    const end = at < lengths.length - 1 ? first + length : undefined;
    const group = {
      hint: item.topicHintList[at] ?? exerciseHintHead.create(),
      original: item.listenOriginalList[at] ?? exerciseListenOriginal.create(),
      units: item.recordList.slice(first, end),
      first,
    };
    first += length;
    return group;
  });
  const asked = groups.filter(({ units }) => units.length);
  return asked.length ? asked : groups;
}
