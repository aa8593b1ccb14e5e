/*
 * Lays out the run of the two-part item: the scene, the questions to ask, the second instruction,
 * the recording, and the questions to answer. Both parts go through one builder that gets the
 * part's hint and its pair of shows, while each part moves its own index.
 */
import { countdown, each, play, playsOf, type Steps } from '@/answering/steps';
import type { TopicHintHead, TopicRecord } from '../../model/records';
import { recordStep } from '../common/steps/recordStep';
import type { SceneAskAnswer } from './item';

export type Show = 'scene' | 'asks' | 'ask' | 'beforeListening' | 'answers' | 'answer';

export const sceneAskAnswerSteps: Steps<SceneAskAnswer, Show> = (item) => {
  // With part time 10 and record time 5, two questions give countdown 10, record, countdown 5,
  // record: position 0 takes the part's time, later ones their record's.
  const { topicHint, quesList, answeringHint, listenOriginal, answerList } = item;
  /** The first one is prepared with all of them in view, and has a time of its own. */
  const speak =
    (part: TopicHintHead, show: [all: Show, one: Show]) => (record: TopicRecord, at: number) => [
      countdown(at ? record.topicHint.countdownTime : part.countdownTime, {
        show: show[at ? 1 : 0],
      }),
      recordStep(record, item, 'startRecord', { show: show[1] }),
    ];
  return [
    play(topicHint.hintAudioUrl, { show: 'scene' }),
    ...each(quesList, item, 'curQuesListIndex', speak(topicHint, ['asks', 'ask'])),
    play(answeringHint.hintAudioUrl, { show: 'beforeListening' }),
    play(listenOriginal.originalAudioUrl, {
      show: 'answers',
      plays: playsOf(listenOriginal, 'originalAudio'),
    }),
    ...each(answerList, item, 'curAnsListIndex', speak(answeringHint, ['answers', 'answer'])),
  ];
};
