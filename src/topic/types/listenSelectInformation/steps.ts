/*
 * Builds the steps from the section's introduction through each record, with a prompt and a
 * recording for each question. The steps for hearing a passage are placed inside those of its
 * first question, so curRecordIndex already points into the passage while it plays.
 */
import { countdown, play, playsOf, type Steps } from '@/answering/steps';
import { topicHintHead } from '../../model/records';
import { asked, eachRecord } from '../common/steps/prompts';
import { recordStep } from '../common/steps/recordStep';
import { type ListenSelectInformation, type Passage, passagesOf } from './item';

export type Show = 'introduction' | 'opening' | 'reading' | 'question';

export const listenSelectInformationSteps: Steps<ListenSelectInformation, Show> = (item) => {
  // The second hint is the opening of the first part. It's played here because passagesOf gives an
  // opening just for the second part.
  const [section = topicHintHead.create(), intro = topicHintHead.create()] = item.topicHintList;
  const passages = passagesOf(item);
  return [
    play(section.hintTitleAudio, { show: 'introduction' }),
    play(section.hintAudioUrl),
    play(intro.hintAudioUrl),
    ...eachRecord(item, (question, at) => [
      ...passages.filter(({ start }) => start === at).flatMap(hearing),
      asked(question),
      recordStep(question, item, 'item'),
    ]),
  ];
};

/**
 * This constant stands below its user, which works because it's first needed when steps are built,
 * after the module has loaded.
 */
const hearing = ({ opening, intro, original }: Passage) => [
  ...(opening ? [play(opening.hintAudioUrl, { show: 'opening' })] : []),
  play(intro.hintAudioUrl, { show: 'reading' }),
  countdown(intro.countdownTime),
  play(original.originalAudioUrl, { plays: playsOf(original, 'originalAudio') }),
];
