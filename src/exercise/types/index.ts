/** All types of practice. To add one, make its folder and name it here. */

import { answerQuestion } from './answerQuestion';
import { wordListenWrite } from './dictation';
import { dubbing } from './dubbing';
import type { ExerciseType } from './exerciseType';
import {
  phoneticTrain,
  pronunciation,
  sentenceFollowReading,
  wordsFollowReading,
} from './followReading';
import { listenSelect } from './listenSelect';
import { listenWrite } from './listenWrite';
import { unsupported } from './unsupported';

const exerciseTypes: readonly ExerciseType[] = [
  sentenceFollowReading,
  wordsFollowReading,
  pronunciation,
  phoneticTrain,
  dubbing,
  answerQuestion,
  wordListenWrite,
  listenSelect,
  listenWrite,
];

/** The type of a server code; a code that none has is shown as not supported. */
export const typeOf = (biz: string): ExerciseType =>
  exerciseTypes.find(({ codes }) => codes.includes(biz)) ?? unsupported;

/** Questions that can't be answered in this app aren't submitted. */
export const isSupported = ({ biz }: { biz: string }): boolean => typeOf(biz) !== unsupported;
