import {
  type EvaluateEntity,
  type EvaluateResult,
  evaluateEntity,
  type RecordEvaluateType,
} from '@/speech';
import { fileNameOf } from './ProgressFile';
import type { Recording, RecordRequest } from './Recording';

interface SpokenAnswer {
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

export interface AnswerTake extends Omit<RecordRequest, 'entity'> {
  /** The recording is of use without a score too. */
  isKeptUnscored?: boolean;
  folder: string;
  uniqueIdentify: string;
}

/** Records an answer and has it scored. Until there is a new score, the answer keeps the old one. */
export async function recordAnswer(
  recording: Recording,
  answer: SpokenAnswer,
  { folder, uniqueIdentify, isKeptUnscored, ...request }: AnswerTake,
  signal: AbortSignal,
): Promise<void> {
  const name = `${fileNameOf(`${uniqueIdentify}_${answer.recordId}`)}_${Date.now()}.wav`;
  const entity = scoringRequest(answer, `${folder}/${name}`);
  try {
    answer.recordResult = await recording.recordAndScore({ entity, ...request }, signal);
    answer.localAudioUrl = name;
  } catch (error) {
    const isRecorded = recording.phase === 'evaluating' && !signal.aborted;
    if (isKeptUnscored && isRecorded) answer.localAudioUrl = name;
    throw error;
  }
}

const severalAnswers = ['multiAnswer', 'retellStory', 'oralAnswerPic'];

/** An answer without any text is scored against a text that nobody says. */
export function scoringRequest(answer: SpokenAnswer, path: string): EvaluateEntity {
  const { recordType, keywords, unKeywords, recordRealText, recordRealTextList } = answer;
  const common = { path, recordType, keywords, unKeywords };
  if (severalAnswers.includes(recordType) && recordRealTextList.length) {
    const text = recordRealTextList.map(plainPunctuation);
    return evaluateEntity.create({ ...common, text, isMutiAnswer: true });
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
