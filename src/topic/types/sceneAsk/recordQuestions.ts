import { runInAction } from 'mobx';
import type { Recording } from '@/answering/Recording';
import { type AnswerTake, recordAnswer, scoringRequest } from '@/answering/recordAnswer';
import { isSpoken } from '@/answering/slots';
import { flag, int, isMap, record } from '@/base/codec';
import { debugLog } from '@/base/debugLog';
import { api, isSuccess, wordsOf } from '@/base/http/api';
import { files } from '@/platform/files';
import { nav } from '@/platform/nav';
import { cutWav } from '@/platform/recorder/wav';
import { type EvaluateResult, speechEngine } from '@/speech';
import { showCommonDialog } from '@/ui/CommonDialog';
import { type TopicRecord, topicRecord } from '../../model/records';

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
 * one from the beginning, and one from where the server hears the second question. Until the server
 * can be asked, the recording is kept, also when the student leaves the question meanwhile.
 */
export async function recordQuestions(
  recording: Recording,
  answer: TopicRecord,
  take: AnswerTake,
  signal: AbortSignal,
): Promise<void> {
  if (!isSpoken(answer.recordResult)) {
    const whole = { ...answer, recordType: 'freedom' as const };
    const expected = answer.recordTextList.filter(Boolean);
    await recordAnswer(recording, whole, { ...take, expected }, signal);
    keep(answer, whole);
  }
  try {
    const extraData = await scoreStretches(answer, take.folder, signal);
    runInAction(() => {
      answer.extraData = extraData;
    });
  } catch (error) {
    // Nothing can be done with this recording: the next try is a new one.
    if (!signal.aborted) keep(answer, topicRecord.create());
    if (error !== recordAgain) throw error;
    await recordQuestions(recording, answer, take, signal);
  }
}

const keep = (answer: TopicRecord, { recordResult, localAudioUrl }: TopicRecord) =>
  runInAction(() => Object.assign(answer, { recordResult, localAudioUrl }));

async function scoreStretches(answer: TopicRecord, folder: string, signal: AbortSignal) {
  const { endTime, hasSpecialQuestion } = await findSecondQuestion(answer.recordResult, signal);
  const path = `${folder}/${answer.localAudioUrl}`;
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
  return { split_answer: stretches.map(scoresOf), has_special_question: hasSpecialQuestion };
}

const splitAudio = record({
  /** Where the second question begins, in ms. */
  endTime: int('end_time', 0),
  hasSpecialQuestion: flag('has_special_question', false),
});

/** The student doesn't want to wait for the server with what was said. */
const recordAgain = new Error('the student records again');

async function findSecondQuestion({ origin }: EvaluateResult, signal: AbortSignal) {
  const payload = heardIn(origin);
  const path = '/stu/listen/getSplitAudioTime';
  for (;;) {
    const reply = await api.postJson(path, { payload }, splitAudio, { signal });
    signal.throwIfAborted();
    if (isSuccess(reply)) return reply.data;
    const choice = await showCommonDialog(
      {
        content: `网络异常，请检查网络后重试(${reply.code}-${wordsOf(reply) || noSplit})`,
        confirmContent: '重试',
        cancelContent: '重新录音',
      },
      signal,
    );
    // The back key leads away from the question.
    if (!choice) nav.back();
    signal.throwIfAborted();
    if (choice === 'cancel') throw recordAgain;
  }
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
  await files.keep(partPath, rest);
  return partPath;
}

/** The server takes texts, the score as that of a real number. */
const scoresOf = ({ score, fluency, pronunciation, integrity }: EvaluateResult) => ({
  score: Number.isInteger(score) ? score.toFixed(1) : String(score),
  fluency: String(fluency),
  pronunciation: String(pronunciation),
  integrity: String(integrity),
});
