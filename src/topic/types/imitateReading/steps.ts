/*
 * Orders the sounds, the practice countdown and the recording, and marks with show what the page
 * displays.
 */
import { countdown, play, type Steps } from '@/answering/steps';
import { topicHintHead } from '../../model/records';
import type { SpokenItem } from '../common/item/spokenItem';
import { recordStep } from '../common/steps/recordStep';

export type Show = 'introduction' | 'listening' | 'practising' | 'speaking';

const none = topicHintHead.create();

export const imitateReadingSteps: Steps<SpokenItem, Show> = (item) => {
  // Missing hints are replaced by an empty one, so six steps stand before the recording in any
  // case. The fourth has no default because its absence decides what is played before speaking.
  const [title = none, listen = none, practise = none, speak] = item.topicHintList;
  const model = item.recordList[0]?.recordAudioUrl ?? '';
  return [
    play(title.hintTitleAudio, { show: 'introduction' }),
    play(listen.hintAudioUrl),
    play(model, { show: 'listening' }),
    play(practise.hintAudioUrl, { show: 'practising' }),
    countdown(practise.countdownTime),
    // Without an instruction before speaking, the model is heard once more.
    play(speak ? speak.hintAudioUrl : model, { show: 'speaking' }),
    ...item.recordList.map((text) => recordStep(text, item, 'item')),
  ];
};
