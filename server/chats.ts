/** The tutor's conversations as the server keeps them, each in a file of its own. */
import { mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Suggestion } from './partner/suggest.ts';
import type { Said } from './partner/turn.ts';

/** What a conversation is about, as the app counts it. */
export const chatTypes = { unit: 1, free: 2, topic: 3 };

/**
 * The coach's opening and the turns of the student. A turn has one answer: however often anyone asks
 * for it, there is never a second one.
 */
export interface Chat {
  id: number;
  uid: number;
  /** One of `chatTypes`. */
  type: number;
  /** That of the unit or topic; 0 in a free conversation. */
  contentId: number;
  coachId: number;
  /** The student has begun the same conversation anew. */
  isArchived?: boolean;
  opening?: Answer;
  turns: StudentTurn[];
}

export interface Answer extends Said {
  /** In seconds since 1970. */
  time: number;
}

export interface StudentTurn {
  text: string;
  /** The address of the student's recording. */
  recordUrl: string;
  /** How long that is, in seconds. */
  duration: number;
  /** The score, as the app sent it. */
  analysis: unknown;
  time: number;
  answer?: Answer;
  suggestion?: Suggestion;
}

export class Chats {
  private readonly folder: string;
  private readonly all: Chat[];

  constructor(data: string) {
    this.folder = join(data, 'chats');
    mkdirSync(this.folder, { recursive: true });
    this.all = readdirSync(this.folder)
      .filter((name) => name.endsWith('.json'))
      .map((name) => JSON.parse(readFileSync(join(this.folder, name), 'utf8')) as Chat)
      .sort((one, other) => one.id - other.id);
  }

  /** The student's conversations, the latest begun first. */
  of(uid: number): Chat[] {
    return this.all.filter((chat) => chat.uid === uid).reverse();
  }

  begin(chat: Pick<Chat, 'uid' | 'type' | 'contentId' | 'coachId'>): Chat {
    const begun: Chat = { id: (this.all.at(-1)?.id ?? 80_000) + 1, ...chat, turns: [] };
    this.all.push(begun);
    this.save(begun);
    return begun;
  }

  save(chat: Chat): void {
    const file = join(this.folder, `${chat.id}.json`);
    writeFileSync(`${file}.new`, JSON.stringify(chat));
    renameSync(`${file}.new`, file);
  }
}
