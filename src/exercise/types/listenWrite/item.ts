/*
 * Describes the item of a listen-and-write question and how its hint and recording are read. The
 * item keeps both in lists, which parseListenWrite fills with one entry each; the page and the
 * analysis take them through partsOf.
 */
import { list, type RecordOf, record, text } from '@/base/codec';
import { baseItem } from '../../model/records';
import { exerciseWrite } from '../common/listening/exerciseWrite';
import { exerciseHintHead, exerciseListenOriginal } from '../common/listening/records';

export const listenWriteItem = record({
  writeList: list('writeList', exerciseWrite),
  /** The instruction and the recording: there is one of each. */
  topicHintList: list('topicHintList', exerciseHintHead, []),
  listenOriginalList: list('listenOriginalList', exerciseListenOriginal, []),
  /** What the student can choose from. */
  optionText: text('optionText', ''),
  optionPic: text('optionPic', ''),
  ...baseItem,
});
export type ExerciseModelCommonWrite = RecordOf<typeof listenWriteItem>;

/**
 * An empty list is answered with a record made from defaults, so callers can read its fields at
 * once. That record isn't put into the item.
 */
export const partsOf = ({ topicHintList, listenOriginalList }: ExerciseModelCommonWrite) => ({
  hint: topicHintList[0] ?? exerciseHintHead.create(),
  original: listenOriginalList[0] ?? exerciseListenOriginal.create(),
});
