/*
 * Turns a stored listening question into a ListeningItem. The item gets two hints in a fixed
 * order, first the names and then the introduction with its reading time, and a single original
 * recording that all its questions share.
 */
import { text } from '@/answering/questionFields';
import { sparse } from '@/base/codec';
import { topicHintHead } from '../../model/records';
import { type ListeningItem, listeningItem } from '../common/item/listeningItem';
import {
  introOf,
  listeningFile,
  originalOf,
  readingTime,
  selectOf,
} from '../common/parse/listening';
import type { ParseContext } from '../questionType';

/**
 * Adds the one key that the shared listening fields lack; its text becomes the hintText of the
 * first hint.
 */
const questionFile = sparse({ ...listeningFile.fields, introTitle: text('intro_title', '') });

export function parseInformationObtain(file: unknown, { entry }: ParseContext): ListeningItem {
  const question = questionFile.read(file);
  return listeningItem.create({
    selectList: question.questions.map((each) => selectOf(each, entry)),
    topicHintList: [
      topicHintHead.create({
        hintTitle: question.nameConf.name,
        hintText: question.introTitle,
      }),
      topicHintHead.create({
        hintText: introOf(question),
        countdownTime: readingTime(question),
      }),
    ],
    listenOriginalList: [originalOf(question)],
    displayQuestion: true,
  });
}
