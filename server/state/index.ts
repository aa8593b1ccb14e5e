/**
 * What the practice server remembers: who is signed in, what students changed and submitted. All of it
 * lies in files, so that a restart forgets nothing.
 */
import { randomInt, randomUUID } from 'node:crypto';
import { appendFileSync, existsSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { platformTickets, type Student, students } from '../content/students.ts';
import { writeFile } from '../writeFile.ts';
import type { Chat } from './chats.ts';
import { Essays } from './essays.ts';
import { Records } from './records.ts';
import { Voices } from './voices.ts';

export type { Student } from '../content/students.ts';

/** What a student submitted. Its answers lie in a file of their own. */
export interface Submission {
  id: number;
  uid: number;
  /** When the student began, in the app's milliseconds since 1970; 0 when it didn't say. */
  startTime: number;
  /** Seconds since 1970. */
  endTime: number;
  /** Seconds that the student took. */
  duration: number;
  score: number;
}

/** A paper of the exam tab, or a drill. */
export interface Attempt extends Submission {
  paperId: number;
  collectionId: number;
}

/** A practice of a textbook. */
export interface PracticeRecord extends Submission {
  practiceId: number;
}

export interface HomeworkRecord extends Submission {
  homeId: number;
}

interface Saved {
  /** The uid behind each login token; a token that another sign-in has ended has none. */
  sessions: Record<string, number | null>;
  /** What students changed in their profiles, by uid. */
  changes: Record<number, Partial<Student>>;
  /** Students who registered here. */
  registered: Student[];
  /** The uid behind each ticket of the outside platform that was linked here. */
  tickets: Record<string, number>;
  /** Submissions, oldest first. */
  attempts: Attempt[];
  practices: PracticeRecord[];
  homework: HomeworkRecord[];
  /** The exam set that each student worked on last, by uid. */
  lastSets: Record<number, number>;
  /** The textbook that each student follows, by uid. */
  books: Record<number, number>;
  /** The unit that each student opened last, by uid. */
  units: Record<number, number>;
  /** The sound of English that each student practised last, by uid. */
  lastSounds: Record<number, number>;
  /** The book that each student reads, by uid and series. */
  readers: Record<string, number>;
  /** The teaching aid that each student works with, and the grade it was found under, by uid. */
  aids: Record<number, { book: number; grade: number }>;
  /** The tutor's coach that each student chose, by uid. */
  coaches: Record<number, number>;
  /** The textbook whose units each student talks about, by uid. */
  chatBooks: Record<number, number>;
}

type Submitted = 'attempts' | 'practices' | 'homework';

interface Change {
  table: keyof Saved;
  key: string | number;
  value?: unknown;
}

export class State {
  private readonly file: string;
  /** What has changed since the start, a line each: to write all of a school's work takes long. */
  private readonly changeLog: string;
  readonly saved: Saved;
  readonly chats: Records<Chat>;
  readonly essays: Essays;
  readonly voices: Voices;
  /** Codes that were texted, by purpose and phone. They end with the server. */
  private readonly codes = new Map<string, { code: string; until: number }>();

  constructor(readonly folder: string) {
    this.file = join(folder, 'state.json');
    this.changeLog = join(folder, 'changes.jsonl');
    this.saved = {
      sessions: {},
      changes: {},
      registered: [],
      tickets: {},
      attempts: [],
      practices: [],
      homework: [],
      lastSets: {},
      books: {},
      units: {},
      lastSounds: {},
      readers: {},
      aids: {},
      coaches: {},
      chatBooks: {},
      ...this.read(),
    };
    this.takeInChanges();
    this.chats = new Records(join(folder, 'chats'), 80_001);
    this.essays = new Essays(join(folder, 'essays'), 90_001);
    this.voices = new Voices(folder);
  }

  get students(): Student[] {
    return [...students, ...this.saved.registered].map((student) => ({
      ...student,
      ...this.saved.changes[student.uid],
    }));
  }

  /** Opens a session; the student's other sessions end. */
  signIn(student: Student): string {
    const { sessions } = this.saved;
    for (const token of Object.keys(sessions)) {
      if (sessions[token] === student.uid) this.put('sessions', token, null);
    }
    const token = randomUUID();
    this.put('sessions', token, student.uid);
    return token;
  }

  signOut(token: string): void {
    this.put('sessions', token);
  }

  /** Makes the code that is texted to a phone for one purpose. */
  makeCode(scene: string, phone: string): string {
    const code = String(randomInt(100_000, 1_000_000));
    this.codes.set(`${scene} ${phone}`, { code, until: Date.now() + 600_000 });
    return code;
  }

  /** Whether this is the code that was texted; it is good for one use. */
  takeCode(scene: string, phone: string, code: string): boolean {
    const key = `${scene} ${phone}`;
    const sent = this.codes.get(key);
    if (!sent || sent.code !== code || sent.until < Date.now()) return false;
    this.codes.delete(key);
    return true;
  }

  register(student: Omit<Student, 'uid'>): Student {
    const uid = Math.max(...this.students.map((each) => each.uid)) + 1;
    const registered = { ...student, uid };
    this.put('registered', this.saved.registered.length, registered);
    return registered;
  }

  studentOfTicket(ticket = ''): Student | undefined {
    const uid = this.saved.tickets[ticket] ?? platformTickets.get(ticket);
    return this.students.find((each) => each.uid === uid);
  }

  link(ticket: string, uid: number): void {
    this.put('tickets', ticket, uid);
  }

  change(uid: number, change: Partial<Student>): void {
    this.put('changes', uid, { ...this.saved.changes[uid], ...change });
  }

  /** The student's attempts at a paper, newest first. */
  attemptsAt(paperId: number, uid: number): Attempt[] {
    return this.submittedBy(uid, this.saved.attempts).filter((each) => each.paperId === paperId);
  }

  /** What a student submitted of one kind, newest first. */
  submittedBy<T extends Submission>(uid: number, list: T[]): T[] {
    return list.filter((each) => each.uid === uid).reverse();
  }

  /**
   * Adds a submission to those of its kind, and keeps its judged answers. The app hands in again when
   * the reply was lost on the way: a session counts once, as it came last.
   */
  submit<Kind extends Submitted>(
    kind: Kind,
    submission: Omit<Saved[Kind][number], 'id'>,
    answers: unknown,
  ): Saved[Kind][number] {
    const { uid, startTime } = submission;
    const { attempts, practices, homework, [kind]: list } = this.saved;
    const isSame = (each: Submission) => each.uid === uid && each.startTime === startTime;
    const known = startTime ? list.findIndex(isSame) : -1;
    const id = list[known]?.id ?? 70_001 + attempts.length + practices.length + homework.length;
    const added = { id, ...submission } as Saved[Kind][number];
    writeFile(this.answerFile(id), JSON.stringify(answers));
    this.put(kind, known < 0 ? list.length : known, added);
    return added;
  }

  answersOf({ id }: Submission): unknown {
    return JSON.parse(readFileSync(this.answerFile(id), 'utf8'));
  }

  /** Changes an entry of a table for good; without a value it is gone. */
  put<Table extends keyof Saved>(
    table: Table,
    key: string | number,
    value?: Saved[Table][number & keyof Saved[Table]],
  ): void {
    const change = { table, key, value };
    // What a full disk or a kill has cut off ends where the next line begins.
    appendFileSync(this.changeLog, `\n${JSON.stringify(change)}`, { flush: true });
    this.apply(change);
  }

  private apply({ table, key, value }: Change): void {
    Object.assign(this.saved[table], { [key]: value });
  }

  private takeInChanges(): void {
    if (!existsSync(this.changeLog)) return;
    for (const line of readFileSync(this.changeLog, 'utf8').split('\n')) {
      const change = wholeChange(line);
      if (change) this.apply(change);
    }
    try {
      writeFile(this.file, JSON.stringify(this.saved));
      rmSync(this.changeLog);
    } catch (error) {
      // On a full disk they stay where they are.
      console.error(error);
    }
  }

  private answerFile(id: number): string {
    return join(this.folder, 'answers', `${id}.json`);
  }

  /** Whoever began anew beside a broken file would write over what students have submitted. */
  private read(): Partial<Saved> {
    if (!existsSync(this.file)) return {};
    try {
      return JSON.parse(readFileSync(this.file, 'utf8')) as Partial<Saved>;
    } catch (cause) {
      throw new Error(`${this.file} is broken`, { cause });
    }
  }
}

/** Nobody was told that a change is saved whose line was cut off. */
function wholeChange(line: string): Change | undefined {
  try {
    return JSON.parse(line) as Change;
  } catch {
    return undefined;
  }
}
