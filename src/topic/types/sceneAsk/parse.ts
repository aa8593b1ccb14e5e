/*
 * Lets the shared parser build the item, then replaces the time of each record with the file's
 * undivided `answer_time`. Records are copied, not changed: 20 seconds and two questions give 20
 * and 20.
 */
import { int } from '@/answering/questionFields';
import { sparse } from '@/base/codec';
import type { SpokenItem } from '../common/item/spokenItem';
import { parseIntroducedQuestions } from '../common/parse/introducedQuestions';
import type { ParseContext } from '../questionType';

const times = sparse({ answerTime: int('answer_time') });

/** Unlike in other types, each answer has the whole time. */
export function parseSceneAsk(file: unknown, context: ParseContext): SpokenItem {
  const { answerTime } = times.read(file);
  const item = parseIntroducedQuestions(file, context);
  return {
    ...item,
    recordList: item.recordList.map((each) => ({ ...each, countdownTime: answerTime })),
  };
}
