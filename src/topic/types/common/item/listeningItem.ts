/** The item of the listening types that ask about one or more recordings with choice questions. */
import {
  type Codec,
  field,
  flag,
  int,
  integer,
  list,
  listOf,
  map,
  type RecordOf,
  record,
} from '@/base/codec';
import {
  baseItem,
  type TopicBaseItem,
  type TopicSelect,
  topicHintHead,
  topicListenOriginal,
  topicSelect,
} from '../../../model/records';

const numberMap: Codec<Record<number, number>> = {
  read: (value, path = '') =>
    Object.fromEntries(
      Object.entries(map.read(value, path)).map(([key, each]) => [
        integer.read(Number(key), path),
        integer.read(each, `${path}.${key}`),
      ]),
    ),
  write: (value) => value,
};

export const listeningItem = record({
  selectList: list('selectList', topicSelect),
  topicHintList: list('topicHintList', topicHintHead, []),
  listenOriginalList: list('listenOriginalList', topicListenOriginal, []),
  /** The questions of each recording, by their places in `selectList`; none when there is only one. */
  quesMap: list('quesMap', listOf(integer), []),
  /** The recording of each question, the other way round. */
  quesRelation: field('quesRelation', numberMap, {}),
  displayQuestion: flag('displayQuestion'),
  /** The question that is being asked. */
  curSelectIndex: int('curSelectIndex', 0),
  ...baseItem,
});
export type ListeningItem = RecordOf<typeof listeningItem>;

/** The parts of a question about a single recording; what its file lacks is empty. */
export const partsOf = ({ topicHintList, listenOriginalList }: ListeningItem) => ({
  title: topicHintList[0] ?? topicHintHead.create(),
  instruction: topicHintList[1] ?? topicHintHead.create(),
  original: listenOriginalList[0] ?? topicListenOriginal.create(),
});

export const isListeningItem = (item: TopicBaseItem): item is ListeningItem =>
  'quesRelation' in item;

/** Which recording each question belongs to, when the questions are counted through the groups. */
export const relationOf = (groups: readonly (readonly number[])[]): Record<number, number> => ({
  ...groups.flatMap((group, at) => group.map(() => at)),
});

/** The questions of each recording. What belongs to none belongs to the first. */
export function groupsOf({ selectList, quesRelation }: ListeningItem): TopicSelect[][] {
  const groups: TopicSelect[][] = [[]];
  for (const [at, question] of selectList.entries()) {
    const group = quesRelation[at] ?? 0;
    groups[group] = [...(groups[group] ?? []), question];
  }
  return Array.from(groups, (group) => group ?? []);
}
