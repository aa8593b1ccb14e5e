/*
 * Joins two shared groups of fields into one file description, reads the file once, and lets
 * shared helpers derive the introduction and the answers from that same result.
 */
import { sparse } from '@/base/codec';
import {
  answersTo,
  introducedFile,
  introductionOf,
  spokenQuestions,
} from '../common/parse/spokenFile';
import type { ParseContext } from '../questionType';
import { type SceneAnswer, sceneAnswerItem } from './item';

const questionFile = sparse({ ...introducedFile, ...spokenQuestions });

export function parseSceneAnswer(file: unknown, { entry }: ParseContext): SceneAnswer {
  const question = questionFile.read(file);
  return sceneAnswerItem.create({
    topicHint: introductionOf(question),
    recordList: answersTo(question, entry),
    singleShow: question.singleShow,
  });
}
