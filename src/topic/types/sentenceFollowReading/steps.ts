import { countdown, each, play, playsOf, type Steps } from '@/answering/steps';
import { topicHintHead } from '../../model/records';
import { introduction, rest } from '../common/prompts';
import { recordStep } from '../common/recordStep';
import type { SpokenItem } from '../common/spokenItem';

export const sentenceFollowReadingSteps: Steps<SpokenItem> = (item) => {
  const [part = topicHintHead.create(), intro = topicHintHead.create()] = item.topicHintList;
  return [
    play(part.hintAudioUrl, { show: 'part' }),
    introduction(intro),
    ...each(
      item.recordList,
      (at) => {
        item.curRecordIndex = at;
      },
      (sentence) => [
        play(sentence.recordAudioUrl, {
          show: 'sentences',
          plays: playsOf(sentence, 'recordAudio'),
        }),
        countdown(sentence.topicHint.countdownTime),
        recordStep(sentence, item, 'item'),
      ],
    ),
    rest(item.topicBreakItem),
  ];
};
