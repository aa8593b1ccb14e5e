/**
 * Two questions that are asked in one go. Beside the whole recording, each of two stretches is scored:
 * one from the beginning, and one from where the server hears the second question. Without a network,
 * that waits until the answers are handed in.
 */
import { runInAction } from 'mobx';
import type { Recording } from '@/answering/Recording';
import {
  type AnswerTake,
  isScoredLater,
  recordAnswer,
  ScoreWaits,
  scoringRequest,
} from '@/answering/recordAnswer';
import { type AnswerSlot, isSpoken, recorded } from '@/answering/slots';
import { flag, int, isMap, record } from '@/base/codec';
import { debugLog } from '@/base/debugLog';
import { api, isSuccess, isTrouble, wordsOf } from '@/base/http/api';
import { files } from '@/platform/files';
import { cutWav } from '@/platform/recorder/wav';
import { type EvaluateResult, evaluateEntity, speechEngine } from '@/speech';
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

export function twoQuestions(answer: TopicRecord): AnswerSlot {
  const slot = recorded(answer);
  return {
    ...slot,
    submit: () => ({ ...slot.submit(), ...answer.extraData }),
    fill(judged) {
      slot.fill(judged);
      answer.extraData = { has_special_question: judged.has_special_question };
    },
    async score(folder) {
      const path = `${folder}/${answer.localAudioUrl}`;
      if (!answer.localAudioUrl || answer.extraData) return;
      if (!isSpoken(answer.recordResult)) {
        // It may not be without a text.
        const entity = evaluateEntity.create({ path, recordType: 'freedom', text: [''] });
        answer.recordResult = await speechEngine.evaluateAudio(entity, expectedOf(answer));
      }
      await scoreStretches(answer, folder);
    },
  };
}

/** The recording is kept, also when the student leaves the question before it is scored. */
export async function recordQuestions(
  recording: Recording,
  answer: TopicRecord,
  take: AnswerTake,
  signal: AbortSignal,
): Promise<void> {
  if (!isSpoken(answer.recordResult)) {
    const whole = { ...answer, recordType: 'freedom' as const };
    const request = { ...take, ...expectedOf(answer) };
    await recordAnswer(recording, whole, request, signal).finally(() => keep(answer, whole));
  }
  recording.phase = 'evaluating';
  await scoreStretches(answer, take.folder, signal).catch((error) => {
    // Nothing can be done with this recording: the next try is a new one.
    if (!signal.aborted && !isScoredLater(error)) keep(answer, topicRecord.create());
    throw error;
  });
}

/** The engine understands a free speaker better who probably says one of these. */
const expectedOf = ({ recordTextList }: TopicRecord) => ({
  expected: recordTextList.filter(Boolean),
});

const keep = (answer: TopicRecord, { recordResult, localAudioUrl }: TopicRecord) =>
  runInAction(() => Object.assign(answer, { recordResult, localAudioUrl }));

async function scoreStretches(answer: TopicRecord, folder: string, signal?: AbortSignal) {
  const { endTime, hasSpecialQuestion } = await findSecondQuestion(answer.recordResult, signal);
  const path = `${folder}/${answer.localAudioUrl}`;
  const stretches: EvaluateResult[] = [];
  for (const second of [0, Math.trunc(endTime / 1000)]) {
    const part = await cut(path, stretches.length + 1, second);
    try {
      signal?.throwIfAborted();
      stretches.push(await speechEngine.evaluateAudio(scoringRequest(answer, part), { signal }));
    } finally {
      files.delete(part).catch((error) => debugLog(error, 'error'));
    }
  }
  signal?.throwIfAborted();
  answer.extraData = {
    split_answer: stretches.map(scoresOf),
    has_special_question: hasSpecialQuestion,
  };
}

const splitAudio = record({
  /** Where the second question begins, in ms. */
  endTime: int('end_time', 0),
  hasSpecialQuestion: flag('has_special_question', false),
});

async function findSecondQuestion({ origin }: EvaluateResult, signal?: AbortSignal) {
  const payload = heardIn(origin);
  const path = '/stu/listen/getSplitAudioTime';
  const reply = await api.postJson(path, { payload }, splitAudio, { signal });
  signal?.throwIfAborted();
  if (isSuccess(reply)) return reply.data;
  if (isTrouble(reply)) throw new ScoreWaits(reply.msg);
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
