/** The answers of a row of words: the student says it in one go, but each word is judged by itself. */
import { type AnswerSlot, recorded } from '@/answering/slots';
import { type EvaluateResult, evaluateResult } from '@/speech';
import type { ReadWordThree } from './item';

export const slotsOfRow = ({ record: row, recordList }: ReadWordThree): AnswerSlot[] =>
  recordList.map((word, at) => ({
    ...recorded(word),
    // The server gives each word its own result back.
    isFinished: () => recorded(row).isFinished() || recorded(word).isFinished(),
    submit: () =>
      recorded({
        ...word,
        recordResult: resultOf(word.recordRealText, row.recordResult),
      }).submit(),
    // There is a single recording to score and to send.
    score: at === 0 ? recorded(row).score : undefined,
    upload: at === 0 ? recorded(row).upload : undefined,
  }));

/** What the recording of the row says of one of its texts; the last place counts if there are several. */
function resultOf(text: string, { from, audioUrl, words = [] }: EvaluateResult): EvaluateResult {
  const parts = text.trim().split(/\s+/);
  const at = words.findLastIndex((_, at) =>
    parts.every((part, next) => words[at + next]?.text === part),
  );
  const found = at < 0 ? [] : words.slice(at, at + parts.length);
  const score = found.reduce((sum, word) => sum + word.score, 0) / Math.max(1, found.length);
  const { stress = 0, tone = 0 } = found[0] ?? {};
  return evaluateResult.create({ from, audioUrl, score, stress, tone, words: found });
}
