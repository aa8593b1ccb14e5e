/*
 * Turns the file of a read-words question into a spoken item with one hint and one record for each
 * line. The code in biz decides how the recordings are scored and whether a text is split into
 * several answers. The steps and the page then work from the item alone.
 */
import { sparse } from '@/base/codec';
import type { RecordEvaluateType } from '@/speech';
import { type TopicRecord, topicHintHead } from '../../model/records';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import { roundedShare } from '../common/parse/questionFile';
import { linesToRead, readFile } from '../common/parse/readFile';
import type { ParseContext } from '../questionType';

const questionFile = sparse(readFile);

/**
 * A code that is not listed here falls back to 'word' in parseReadWords.
 */
const readAs: Record<string, RecordEvaluateType> = {
  2031: 'word',
  2033: 'word',
  2034: 'multiAnswer',
  2035: 'sentence',
};

/** The code whose texts are meanings: the student says the word for each. */
export const meanings = '2034';

export function parseReadWords(file: unknown, { biz, entry }: ParseContext): SpokenItem {
  const question = questionFile.read(file);
  const { nameConf, text, audio, prepareTimes, answerTime, lines, showAll } = question;
  const words = linesToRead(question, entry, () => ({
    prepare: roundedShare(prepareTimes.at(-1) ?? 0, lines.length),
    speak: roundedShare(answerTime, lines.length),
    recordType: readAs[biz] ?? 'word',
  }));
  return spokenItem.create({
    topicHintList: [
      topicHintHead.create({
        hintTitle: nameConf.name,
        hintText: text,
        hintAudioUrl: audio,
        countdownTime: prepareTimes[0] ?? 0,
      }),
    ],
    recordList: biz === meanings ? words.map(withAnswers) : words,
    singleShow: !showAll,
  });
}

/** All words that fit a meaning are written in one text. */
function withAnswers(word: TopicRecord): TopicRecord {
  // 'tea|||a tea' becomes ['tea', 'a tea']; a text without the separator becomes a list of one.
  const answers = word.recordRealText.split('|||');
  return { ...word, recordTextList: answers, recordRealTextList: answers };
}
