/*
 * Plays the section, the situation and the rules in four opening steps, then adds the steps that
 * inquire makes for each record.
 */
import { play, type Steps } from '@/answering/steps';
import { topicHintHead } from '../../model/records';
import type { SpokenItem } from '../common/item/spokenItem';
import { inquire } from '../common/steps/inquire';
import { eachRecord } from '../common/steps/prompts';

export type Show = 'situation' | 'rules' | 'inquiry';

export const inquiriesSteps: Steps<SpokenItem, Show> = (item) => {
  const none = topicHintHead.create();
  // Absent hints become blank ones, so the opening keeps its four steps and the inquiries start at
  // index 4 in any case.
  const [section = none, situation = none, rules = none] = item.topicHintList;
  return [
    play(section.hintTitleAudio, { show: 'situation' }),
    play(section.hintAudioUrl),
    play(situation.hintAudioUrl),
    play(rules.hintAudioUrl, { show: 'rules' }),
    ...eachRecord(item, inquire(item)),
  ];
};
