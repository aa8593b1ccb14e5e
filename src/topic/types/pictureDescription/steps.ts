/*
 * Builds the steps of a picture description: introduction, the full picture with its opening
 * audio, each single picture for the same time, then preparation, recording and a rest.
 */
import { countdown, each, play, type Steps } from '@/answering/steps';
import { topicHintHead } from '../../model/records';
import type { SpokenItem } from '../common/item/spokenItem';
import { topicDescPic } from '../common/item/topicDescPic';
import { introduction, rest } from '../common/steps/prompts';
import { recordStep } from '../common/steps/recordStep';

export type Show = 'introduction' | 'story' | 'part';

export const pictureDescriptionSteps: Steps<SpokenItem, Show> = (item) => {
  const [hint = topicHintHead.create()] = item.topicHintList;
  const [pictures = topicDescPic.create()] = item.descPicList;
  // The single pictures borrow curRecordIndex, which the body reads to choose the picture. The
  // countdown after them sets the show back to 'story', or the last single picture would stay in
  // place of the full one.
  return [
    introduction(hint),
    play(pictures.descAudio, { show: 'story' }),
    countdown(pictures.prepareMainPicTime),
    ...each(pictures.descSubPic, item, 'curRecordIndex', () => [
      countdown(pictures.prepareSubPicTime, { show: 'part' }),
    ]),
    countdown(hint.countdownTime, { show: 'story' }),
    ...item.recordList.map((story) => recordStep(story, item, 'item')),
    rest(item.topicBreakItem),
  ];
};
