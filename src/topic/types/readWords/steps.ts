/*
 * Builds the runs of the two read-words types from a common opening and one group of steps for
 * each record. They differ in where the page changes to a single word: at the recording itself, or
 * at the countdown before it.
 */
import { countdown, play, type Steps } from '@/answering/steps';
import { topicHintHead } from '../../model/records';
import type { SpokenItem } from '../common/item/spokenItem';
import { eachRecord } from '../common/steps/prompts';
import { recordStep } from '../common/steps/recordStep';

export type Show = 'introduction' | 'all' | 'word';

/**
 * An item without a hint gets a default one. The two opening steps therefore exist in any case,
 * and the steps of the words keep their numbers.
 */
const opening: Steps<SpokenItem, Show> = ({ topicHintList: [hint = topicHintHead.create()] }) => [
  play(hint.hintAudioUrl, { show: 'introduction' }),
  countdown(hint.countdownTime, { show: 'all' }),
];

/** The student prepares all words, and then says them without a break. */
export const readWordTwoSteps: Steps<SpokenItem, Show> = (item) => [
  ...opening(item),
  ...eachRecord(item, (word) => [recordStep(word, item, 'item', { show: 'word' })]),
];

/** There is time before each word, too. */
export const readWordFourSteps: Steps<SpokenItem, Show> = (item) => [
  ...opening(item),
  ...eachRecord(item, (word) => [
    countdown(word.topicHint.countdownTime, { show: 'word' }),
    recordStep(word, item, 'item'),
  ]),
];
