import { runInAction } from 'mobx';
import type { Recording } from '@/answering/Recording';
import { type AnswerTake, recordAnswer, scoringRequest } from '@/answering/recordAnswer';
import { flag, int, isMap, record } from '@/base/codec';
import { debugLog } from '@/base/debugLog';
import { api, isSuccess, wordsOf } from '@/base/http/api';
import { files } from '@/platform/files';
import { cutWav } from '@/platform/recorder/wav';
import { type EvaluateResult, speechEngine } from '@/speech';
import type { TopicRecord } from '../../model/records';

/** Its code and its message are for the student. */
class SplittingFailed extends Error {
  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

/**
 * Records two questions that are asked in one go. Beside the whole, each of two stretches is scored:
 * one from the beginning, and one from where the server hears the second question. The answer
 * changes only when all of it is there.
 */
export async function recordQuestions(
  recording: Recording,
  answer: TopicRecord,
  take: AnswerTake,
  signal: AbortSignal,
): Promise<void> {
  const whole = { ...answer, recordType: 'freedom' as const };
  const expected = answer.recordTextList.filter(Boolean);
  await recordAnswer(recording, whole, { ...take, expected }, signal);
  const { recordResult, localAudioUrl } = whole;

  const { endTime, hasSpecialQuestion } = await findSecondQuestion(recordResult, signal);
  const path = `${take.folder}/${localAudioUrl}`;
  const stretches: EvaluateResult[] = [];
  for (const second of [0, Math.trunc(endTime / 1000)]) {
    const part = await cut(path, stretches.length + 1, second);
    try {
      signal.throwIfAborted();
      stretches.push(await speechEngine.evaluateAudio(scoringRequest(answer, part), { signal }));
    } finally {
      files.delete(part).catch((error) => debugLog(error, 'error'));
    }
  }
  signal.throwIfAborted();

  runInAction(() => {
    const extraData = {
      split_answer: stretches.map(scoresOf),
      has_special_question: hasSpecialQuestion,
    };
    Object.assign(answer, { recordResult, localAudioUrl, extraData });
  });
}

const splitAudio = record({
  /** Where the second question begins, in ms. */
  endTime: int('end_time', 0),
  hasSpecialQuestion: flag('has_special_question', false),
});

async function findSecondQuestion({ origin }: EvaluateResult, signal: AbortSignal) {
  const payload = heardIn(origin);
  const path = '/stu/listen/getSplitAudioTime';
  const reply = await api.postJson(path, { payload }, splitAudio, { signal });
  signal.throwIfAborted();
  if (isSuccess(reply)) return reply.data;
  throw new SplittingFailed(String(reply.code), wordsOf(reply) || noSplit);
}

const noSplit = '获取音频裁剪失败';

function heardIn(origin = '{}'): Record<string, unknown> {
  try {
    const heard: unknown = JSON.parse(origin);
    if (isMap(heard)) return heard;
  } catch {}
  throw new SplittingFailed('-1', noSplit);
}

/** Writes a recording, from a second on, into a file beside it. */
async function cut(path: string, part: number, second: number): Promise<string> {
  const file = await files.blob(path);
  const rest = file && cutWav(await file.arrayBuffer(), second);
  if (!rest) throw new SplittingFailed(String(part), '裁剪失败');
  const partPath = path.replace('.wav', `_${part}.wav`);
  await files.write(partPath, rest);
  return partPath;
}

/** The server takes texts, the score as that of a real number. */
const scoresOf = ({ score, fluency, pronunciation, integrity }: EvaluateResult) => ({
  score: Number.isInteger(score) ? score.toFixed(1) : String(score),
  fluency: String(fluency),
  pronunciation: String(pronunciation),
  integrity: String(integrity),
});
