/** The essays that students had corrected. */
import { texts } from './content/texts.ts';
import { Records } from './records.ts';
import type { Correction } from './teacher/correctEssay.ts';
import type { Level } from './teacher/grade.ts';
import { correctEssay } from './teacher/index.ts';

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

  /** What a student may have copied from: the app's own texts, and what others have written. */
  knownTo(uid: number): string[] {
    return [...texts, ...this.all.filter((each) => each.uid !== uid).map(({ text }) => text)];
  }

  private async correct(essay: Essay): Promise<Correction> {
    const { text, level, uid } = essay;
    essay.correction = await correctEssay(text, { level }, this.knownTo(uid));
    this.save(essay);
    return essay.correction;
  }
}
