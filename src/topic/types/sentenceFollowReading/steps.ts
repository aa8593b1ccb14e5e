import { countdown, each, play, playsOf, type Steps } from '@/answering/steps';
import { topicHintHead } from '../../model/records';
import { introduction, rest } from '../common/prompts';
import { record } from '../common/record';
import type { SpokenItem } from '../common/spokenItem';

export const sentenceFollowReadingSteps: Steps<SpokenItem> = (item) => {
  const [part = topicHintHead.create(), intro = topicHintHead.create()] = item.topicHintList;
  return [
    play(part.hintAudioUrl),
    introduction(intro),
    ...each(
      item.recordList,
      (at) => {
        item.curRecordIndex = at;
      },
      (sentence) => [
        play(sentence.recordAudioUrl, { plays: playsOf(sentence, 'recordAudio') }),
        countdown(sentence.topicHint.countdownTime),
        record(sentence, item, 'item'),
      ],
    ),
    rest(item.topicBreakItem),
  ];
};
