import { int } from '@/answering/questionFields';
import { sparse } from '@/base/codec';
import { parseIntroducedQuestions } from '../common/introducedQuestions';
import type { SpokenItem } from '../common/spokenItem';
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
