/*
 * Turns a file with a row of words into an item that holds the row twice: as single words, which
 * get the scores, and as one joined record, which is recorded. Both are made from the same lines.
 */
import { numberFor } from '@/answering/numbering';
import { sparse } from '@/base/codec';
import { topicHintHead, topicRecord } from '../../model/records';
import { roundedShare } from '../common/parse/questionFile';
import { linesToRead, readFile } from '../common/parse/readFile';
import type { ParseContext } from '../questionType';
import { type ReadWordThree, readWordThreeItem } from './item';

const questionFile = sparse(readFile);

export function parseReadWordThree(file: unknown, { entry }: ParseContext): ReadWordThree {
  const question = questionFile.read(file);
  const { nameConf, text, audio, prepareTimes, answerTime, lines, plays, showAll } = question;
  const [prepareTime = 0] = prepareTimes;
  // Each word gets a rounded share of both times, while the joined record below keeps them whole.
  const words = linesToRead(question, entry, () => ({
    prepare: roundedShare(prepareTime, lines.length),
    speak: roundedShare(answerTime, lines.length),
    recordType: 'word',
  }));
  // Ids are joined without a space and texts with one before each word: "7" and "8" with red and
  // blue give "78" and " red blue". indexList and contentList follow the order of the words, so
  // the same place means the same word.
  return readWordThreeItem.create({
    recordList: words,
    record: topicRecord.create({
      recordId: words.map(({ recordId }) => recordId).join(''),
      recordText: words.map(({ recordText }) => ` ${recordText}`).join(''),
      recordRealText: words.map(({ recordRealText }) => ` ${recordRealText}`).join(''),
      recordAudioPlays: plays,
      countdownTime: answerTime,
      topicHint: topicHintHead.create({ countdownTime: prepareTime }),
      recordType: 'sentence',
    }),
    topicHint: topicHintHead.create({
      hintTitle: nameConf.name,
      hintText: text,
      hintAudioUrl: audio,
    }),
    showAllContent: showAll,
    indexList: words.map((word) => numberFor(word, 'answer')),
    contentList: words.map(({ recordText }) => recordText),
  });
}
