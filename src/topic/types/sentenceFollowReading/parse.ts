/*
 * Builds a spoken item from a follow-reading file. The question code decides how times are dealt
 * out, whether the first hint gets a part opening, and how a line is evaluated. The steps and the
 * body read the two hints by position, so their order must stay.
 */
import { flag } from '@/answering/questionFields';
import { sparse } from '@/base/codec';
import type { RecordEvaluateType } from '@/speech';
import { topicHintHead } from '../../model/records';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import { partOpening, partTitleKey, roundedShare } from '../common/parse/questionFile';
import { linesToRead, readFile } from '../common/parse/readFile';
import type { ParseContext } from '../questionType';

const questionFile = sparse({
  ...readFile,
  partTitle: partTitleKey,
  displayQuestion: flag('display_question', true),
});

/**
 * Codes that are not listed are evaluated as sentences.
 */
const readAs: Record<string, RecordEvaluateType> = {
  2010: 'paragraph',
  2012: 'word',
  2013: 'alpha',
  2028: 'word',
};

/** The code whose sentences have times of their own, and that can open a part of a paper. */
const inParts = '2047';

export function parseSentenceFollowReading(
  file: unknown,
  { biz, module, entry }: ParseContext,
): SpokenItem {
  const question = questionFile.read(file);
  const { partTitle, prepareTimes, answerTime, lines } = question;
  // In 2047 a line has its own preparation time, or 0 if the list is too short, and the full
  // answer time. Elsewhere the last preparation time and the answer time are split over the lines:
  // 9 and 61 over two lines give 5 and 31.
  const timesOf = (at: number) =>
    biz === inParts
      ? { prepare: prepareTimes[at] ?? 0, speak: answerTime }
      : {
          prepare: roundedShare(prepareTimes.at(-1) ?? 0, lines.length),
          speak: roundedShare(answerTime, lines.length),
        };

  // Spreading false adds no fields, so other codes keep just the title.
  return spokenItem.create({
    topicHintList: [
      topicHintHead.create({
        hintTitle: question.nameConf.name,
        ...(biz === inParts && partOpening(partTitle, module)),
      }),
      topicHintHead.create({
        hintText: question.text,
        hintAudioUrl: question.audio,
        hintVideoUrl: question.video,
      }),
    ],
    recordList: linesToRead(question, entry, (at) => ({
      ...timesOf(at),
      recordType: readAs[biz] ?? 'sentence',
    })),
    singleShow: !question.showAll,
    displayQuestion: question.displayQuestion,
  });
}
