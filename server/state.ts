/**
 * What the practice server remembers: who is signed in, what students changed and submitted. It
 * lies in one JSON file, so that a restart forgets nothing.
 */
import { randomUUID } from 'node:crypto';
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Student, students } from './content/students.ts';

export type { Student } from './content/students.ts';

interface Saved {
  /** The uid behind each login token; a token that another sign-in has ended has none. */
  sessions: Record<string, number | null>;
  /** What students changed in their profiles, by uid. */
  changes: Record<number, Partial<Student>>;
}

export class State {
  private readonly file: string;
  readonly saved: Saved;

  constructor(readonly folder: string) {
    mkdirSync(folder, { recursive: true });
    this.file = join(folder, 'state.json');
    this.saved = { sessions: {}, changes: {}, ...this.read() };
  }

  get students(): Student[] {
    return students.map((student) => ({ ...student, ...this.saved.changes[student.uid] }));
  }

  /** Opens a session; the student's other sessions end. */
  signIn(student: Student): string {
    const { sessions } = this.saved;
    for (const token of Object.keys(sessions)) {
      if (sessions[token] === student.uid) sessions[token] = null;
    }
    const token = randomUUID();
    sessions[token] = student.uid;
    this.save();
    return token;
  }

  signOut(token: string): void {
    delete this.saved.sessions[token];
    this.save();
  }

  change(uid: number, change: Partial<Student>): void {
    this.saved.changes[uid] = { ...this.saved.changes[uid], ...change };
    this.save();
  }

  save(): void {
    writeFileSync(`${this.file}.new`, JSON.stringify(this.saved));
    renameSync(`${this.file}.new`, this.file);
  }

  private read(): Partial<Saved> {
    try {
      return JSON.parse(readFileSync(this.file, 'utf8')) as Partial<Saved>;
    } catch {
      return {};
    }
  }
}
