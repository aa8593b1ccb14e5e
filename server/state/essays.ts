/** The essays that students had corrected. */
import type { Paper } from '../content/papers/index.ts';
import { texts } from '../content/texts.ts';
import type { Judged } from '../scoring.ts';
import type { Correction } from '../teacher/correctEssay.ts';
import type { Level } from '../teacher/expected.ts';
import { correctEssay } from '../teacher/index.ts';
import { Records } from './records.ts';

export interface Essay {
  id: number;
  uid: number;
  text: string;
  level: Level;
  /** In seconds since 1970. */
  time: number;
  correction?: Correction;
}

export class Essays extends Records<Essay> {
  /** What the teacher is reading at the moment. */
  private readonly running = new Map<Essay, Promise<Correction>>();

  async correctionOf(essay: Essay): Promise<Correction> {
    if (essay.correction) return essay.correction;
    const work = this.running.get(essay) ?? this.correct(essay);
    this.running.set(essay, work);
    return work.finally(() => this.running.delete(essay));
  }

  /** Corrects the essays among a student's answers, which gives them their points. */
  async mark({ questions }: Pick<Paper, 'questions'>, judged: Judged, uid: number): Promise<void> {
    for (const { id, answers } of questions) {
      for (const [at, { essay, marks }] of answers.entries()) {
        const answer = judged[id]?.answers[at];
        const { content } = (answer?.user_answer.answer ?? {}) as { content?: unknown };
        const text = String(content ?? '');
        if (!answer || !essay || !text.trim()) continue;
        const correction = await correctEssay(text, { ...essay, marks }, this.knownTo(uid));
        const { score } = correction.grading;
        const is_right = Number(score) === marks ? 1 : 0;
        Object.assign(answer, { ai_analysis: correction, stu_score: score, is_right });
      }
    }
  }

  /** What a student may have copied from: the app's own texts, and what others have written. */
  private knownTo(uid: number): string[] {
    return [...texts, ...this.all.filter((each) => each.uid !== uid).map(({ text }) => text)];
  }

  private async correct(essay: Essay): Promise<Correction> {
    const { text, level, uid } = essay;
    essay.correction = await correctEssay(text, { level }, this.knownTo(uid));
    this.save(essay);
    return essay.correction;
  }
}
