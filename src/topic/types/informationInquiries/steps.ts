/*
 * Turns an item into its timeline: the instruction recording, a countdown over the situation, then
 * the steps of inquire for each entry of quesList, with curQuesListIndex telling which entry is at
 * hand.
 */
import { countdown, each, play, type Steps } from '@/answering/steps';
import { inquire } from '../common/steps/inquire';
import type { InformationInquiries } from './item';

export type Show = 'instruction' | 'situation' | 'inquiry';

export const informationInquiriesSteps: Steps<InformationInquiries, Show> = (item) => [
  play(item.instructionHint.hintAudioUrl, { show: 'instruction' }),
  countdown(item.topicHint.countdownTime, { show: 'situation' }),
  ...each(item.quesList, item, 'curQuesListIndex', inquire(item)),
];
