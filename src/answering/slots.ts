/**
 * The answers of a question in the order in which they are submitted. The submission, the answer
 * sheet and the analysis all walk the same list.
 */
import { isMap } from '@/base/codec';
import { hasArrived, uploadFile } from '@/base/http/upload';
import { type EvaluateResult, evaluateResult, speechEngine, submittedResult } from '@/speech';
import { correctionIn, type WritingAiAnalyzeModel } from './essay/correction';
import { awaitsScore, type SpokenAnswer, scoringRequest } from './recordAnswer';

export interface AnswerSlot {
  id: string;
  /** Whether the student has given this answer. */
  isFinished(): boolean;
  /** The answer as the server takes it. It is asked for at every change, so it changes nothing. */
  submit(): Record<string, unknown>;
  /** Takes the server's judgement of the answer; an empty one when it wasn't given. */
  fill(judged: Record<string, unknown>): void;
  /** Scores a recording of the folder that has no score yet. */
  score?(folder: string): Promise<void>;
  /** Sends a recording of the folder that hasn't found its way to the server yet. */
  upload?(folder: string): Promise<void>;
}

/** A score with its full marks, as the server writes them. They are known in the analysis only. */
export interface Scored {
  scoreText?: string;
  fullScoreText?: string;
}

interface Chosen extends Scored {
  selectId: string;
  selectedIndex: string[];
}

/** What the server says of one gap that the student has filled. */
export interface JudgeAnswerItem {
  txt: string;
  isRight: boolean;
}

interface Written extends Scored {
  writeId: string;
  /** What stands in each gap. */
  answers: string[];
  judgeAnswer?: JudgeAnswerItem[];
}

interface Essay extends Scored {
  writeId: string;
  answer: string;
  /** How many English words it has. */
  count: number;
  aiAnalysis?: WritingAiAnalyzeModel;
}

export type HeardAnswer = Pick<EvaluateResult, 'from' | 'audioUrl'>;

/** Whether the student has spoken. The score counts even when the recording never reached the server. */
export const isSpoken = ({ from, audioUrl }: HeardAnswer) => Boolean(from || audioUrl);

const unscored = { is_right: 0, origin_score: 0, logic_score: 0 };

/** An answer whose points the server alone knows. */
const unjudged = (id: string, type: string, answer: unknown) => ({
  ques_id: id,
  ...unscored,
  stu_score: 0,
  stu_logic_score: 0,
  judge_answer: [],
  user_answer: { ques_id: id, type, answer },
});

/**
 * An answer that was spoken. Some types submit it under the id "0"; `details` go with the answer.
 */
export const recorded = (
  record: SpokenAnswer & Scored,
  outerId = record.recordId,
  details?: () => Record<string, unknown>,
): AnswerSlot => ({
  id: record.recordId,
  isFinished: () => record.recordResult.from !== '' || record.localAudioUrl !== '',
  submit: () => ({
    ques_id: outerId,
    ...unscored,
    stu_score: record.recordResult.score,
    stu_logic_score: record.recordResult.score,
    judge_answer: [],
    user_answer: {
      ques_id: record.recordId,
      type: 'record',
      ...details?.(),
      answer: submittedResult(record.recordResult),
      origin_speech_answer: parsed(record.recordResult.origin),
    },
  }),
  fill(judged) {
    const { answer } = asMap(judged.user_answer);
    record.recordResult =
      isMap(answer) && Object.keys(answer).length
        ? evaluateResult.read(answer)
        : evaluateResult.create();
    takeScore(record, judged);
  },
  async score(folder) {
    if (!awaitsScore(record)) return;
    const request = scoringRequest(record, `${folder}/${record.localAudioUrl}`);
    record.recordResult = await speechEngine.evaluateAudio(request);
  },
  async upload(folder) {
    const { recordResult, localAudioUrl } = record;
    const { from, audioUrl } = recordResult;
    if (!from || (audioUrl && (await hasArrived(audioUrl)))) return;
    recordResult.audioUrl = await uploadFile(`${folder}/${localAudioUrl}`);
  },
});

export const chosen = (select: Chosen): AnswerSlot => ({
  id: select.selectId,
  isFinished: () => select.selectedIndex.length > 0,
  submit: () => unjudged(select.selectId, 'choice', select.selectedIndex),
  fill(judged) {
    const { answer } = asMap(judged.user_answer);
    select.selectedIndex = Array.isArray(answer) ? answer.map(String) : [];
    takeScore(select, judged);
  },
});

export const written = (write: Written): AnswerSlot => ({
  id: write.writeId,
  // The first gap decides: whoever left it out has still something to do.
  isFinished: () => Boolean(write.answers[0]),
  submit: () => unjudged(write.writeId, 'fillblank', write.answers),
  fill(judged) {
    const blanks = Array.isArray(judged.judge_answer) ? judged.judge_answer.filter(isMap) : [];
    write.judgeAnswer = blanks.map(({ txt, is_right }) => ({
      txt: String(txt ?? ''),
      isRight: is_right === 1,
    }));
    takeScore(write, judged);
  },
});

/** An essay, which comes back corrected. */
export const composed = (essay: Essay): AnswerSlot => ({
  id: essay.writeId,
  isFinished: () => essay.answer !== '',
  submit: () => unjudged(essay.writeId, 'writing', { content: essay.answer, count: essay.count }),
  fill(judged) {
    essay.answer = String(asMap(asMap(judged.user_answer).answer).content ?? '');
    takeScore(essay, judged);
    essay.aiAnalysis = correctionIn(judged.ai_analysis);
  },
});

const asMap = (value: unknown) => (isMap(value) ? value : {});

function takeScore(answer: Scored, { stu_score, origin_score }: Record<string, unknown>): void {
  answer.scoreText = String(stu_score ?? 0);
  answer.fullScoreText = String(origin_score ?? 0);
}

function parsed(origin: string | undefined): unknown {
  try {
    return origin ? JSON.parse(origin) : null;
  } catch {
    return null;
  }
}
