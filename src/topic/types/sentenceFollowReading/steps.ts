/*
 * Makes the run of a follow-reading item: the part's opening, the introduction, three steps for
 * each sentence, and a break. A sentence is heard, prepared and recorded, and its plays are
 * counted on its own record.
 */
import { countdown, play, playsOf, type Steps } from '@/answering/steps';
import { topicHintHead } from '../../model/records';
import type { SpokenItem } from '../common/item/spokenItem';
import { eachRecord, introduction, rest } from '../common/steps/prompts';
import { recordStep } from '../common/steps/recordStep';

export type Show = 'part' | 'introduction' | 'sentences';

export const sentenceFollowReadingSteps: Steps<SpokenItem, Show> = (item) => {
  // Missing hints become fresh heads, so the sentences start at the third step in any case.
  const [part = topicHintHead.create(), intro = topicHintHead.create()] = item.topicHintList;
  return [
    play(part.hintAudioUrl, { show: 'part' }),
    introduction(intro),
    ...eachRecord(item, (sentence) => [
      play(sentence.recordAudioUrl, { show: 'sentences', plays: playsOf(sentence, 'recordAudio') }),
      countdown(sentence.topicHint.countdownTime),
      recordStep(sentence, item, 'item'),
    ]),
    rest(item.topicBreakItem),
  ];
};
