/*
 * Turns a listening file of unknown shape into a hearing judgment item: the shared listening
 * schema reads it first, and shared helpers then derive the statements, the instruction and the
 * original.
 */
import { topicHintHead } from '../../model/records';
import {
  introOf,
  listeningFile,
  originalOf,
  readingTime,
  selectOf,
} from '../common/parse/listening';
import type { ParseContext } from '../questionType';
import { type HearingJudgment, hearingJudgmentItem } from './item';

/**
 * The single reading time kept in topicHint serves both countdowns of the steps.
 */
export function parseHearingJudgment(file: unknown, { entry }: ParseContext): HearingJudgment {
  const question = listeningFile.read(file);
  return hearingJudgmentItem.create({
    selectList: question.questions.map((each) => selectOf(each, entry)),
    topicHint: topicHintHead.create({
      hintTitle: question.nameConf.name,
      hintText: introOf(question),
      hintAudioUrl: question.originalAudio,
      countdownTime: readingTime(question),
    }),
    emptyHint: topicHintHead.create(),
    listenOriginal: originalOf(question),
  });
}
