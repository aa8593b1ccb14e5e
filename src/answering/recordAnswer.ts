import {
  answerTypes,
  type EvaluateEntity,
  type EvaluateResult,
  evaluateEntity,
  isEngineMissing,
  isSilent,
  type RecordEvaluateType,
} from '@/speech';
import { fileNameOf } from './ProgressFile';
import type { Recording, RecordRequest } from './Recording';

export interface SpokenAnswer {
  recordId: string;
  recordType: RecordEvaluateType;
  recordRealText: string;
  recordRealTextList: string[];
  keywords: string[];
  unKeywords: string[];
  recordResult: EvaluateResult;
  /** The name of the recording in its folder. */
  localAudioUrl: string;
}

/** The text is for the student. */
class NobodySpoke extends Error {}

/** The network is missing that a score needs. */
export class ScoreWaits extends Error {}

/** Whether an answer that has its recording can be scored later: at the latest when it is handed in. */
export const isScoredLater = (error: unknown): boolean =>
  error instanceof ScoreWaits || isEngineMissing(error);

/** Whether the student has said it, and it has no score yet. */
export const awaitsScore = ({ localAudioUrl, recordResult }: SpokenAnswer): boolean =>
  localAudioUrl !== '' && recordResult.from === '';

export interface AnswerTake extends Omit<RecordRequest, 'entity' | 'onRecorded'> {
  /** The recording is of use without a score too. */
  isKeptUnscored?: boolean;
  /** Silence is no answer: the student can try again at will. */
  needsVoice?: boolean;
  folder: string;
  uniqueIdentify: string;
}

/**
 * Records an answer and has it scored. Until there is a new score, the answer keeps the old one, and
 * silence takes none away.
 */
export async function recordAnswer(
  recording: Recording,
  answer: SpokenAnswer,
  { folder, uniqueIdentify, isKeptUnscored, needsVoice, ...request }: AnswerTake,
  signal: AbortSignal,
): Promise<void> {
  const name = `${fileNameOf(`${uniqueIdentify}_${answer.recordId}`)}_${Date.now()}.wav`;
  const entity = scoringRequest(answer, `${folder}/${name}`);
  const { localAudioUrl, recordResult } = answer;
  let latest = localAudioUrl;
  const onRecorded = () => {
    latest = name;
    // Whoever is interrupted from now on needn't say it again.
    if (request.canWait && !recordResult.from) answer.localAudioUrl = name;
  };
  const take = recording.recordAndScore({ entity, onRecorded, ...request }, signal);
  const result = await take.catch((error) => {
    const isKept = isKeptUnscored || (isScoredLater(error) && !recordResult.from);
    if (!signal.aborted) answer.localAudioUrl = isKept ? latest : localAudioUrl;
    throw error;
  });
  if (isSilent(result)) {
    if (needsVoice) throw new NobodySpoke('未检测到语音');
    if (answer.recordResult.from) return;
  }
  answer.recordResult = result;
  answer.localAudioUrl = name;
}

/** An answer without any text is scored against a text that nobody says. */
export function scoringRequest(answer: SpokenAnswer, path: string): EvaluateEntity {
  const { recordType, keywords, unKeywords, recordRealText, recordRealTextList } = answer;
  const common = { path, recordType, keywords, unKeywords };
  if (answerTypes.includes(recordType) && recordRealTextList.length) {
    const text = recordRealTextList.map(plainPunctuation);
    return evaluateEntity.create({ ...common, text, isMultiAnswer: true });
  }
  if (recordRealText) {
    return evaluateEntity.create({ ...common, text: [plainPunctuation(recordRealText)] });
  }
  if (recordType === 'freedom') return evaluateEntity.create(common);
  return evaluateEntity.create({
    ...common,
    recordType: 'sentence',
    text: ['No valid score text'],
  });
}

const marks: Record<string, string> = {
  '？': '?',
  '，': ',',
  '。': '.',
  '：': ':',
  '；': ';',
  '！': '!',
};
const plainPunctuation = (text: string) =>
  text.replace(/[？，。：；！]/g, (mark) => marks[mark] ?? mark);
