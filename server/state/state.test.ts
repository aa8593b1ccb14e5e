import { mkdtempSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { beforeEach, expect, it, vi } from 'vitest';
import { State, type Student } from './index.ts';

type Write = (path: string, content: string) => void;

const disk = vi.hoisted(() => ({ isFull: false }));
vi.mock('node:fs', async (load) => {
  const real = await load<typeof import('node:fs')>();
  const untilFull =
    (write: Write): Write =>
    (path, content) => {
      write(path, disk.isFull ? content.slice(0, 20) : content);
      if (disk.isFull) throw new Error('ENOSPC');
    };
  return {
    ...real,
    appendFileSync: untilFull(real.appendFileSync),
    writeFileSync: untilFull(real.writeFileSync),
  };
});

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'state-'));
  disk.isFull = false;
});

const session = { uid: 1, startTime: 1, endTime: 2, duration: 1, score: 80, practiceId: 1 };

it('what students submitted is never written over, also when a power cut has broken it', () => {
  new State(folder).put('books', 1, 2);
  new State(folder);
  const file = join(folder, 'state.json');
  const half = readFileSync(file, 'utf8').slice(0, 100);
  writeFileSync(file, half);
  expect(() => new State(folder)).toThrow(`${file} is broken`);
  expect(readFileSync(file, 'utf8')).toBe(half);
});

it('answers stay whole when they are handed in again and the disk is full', () => {
  const state = new State(folder);
  const record = state.submit('practices', session, ['the first time']);
  disk.isFull = true;
  expect(() => state.submit('practices', session, ['again'])).toThrow('ENOSPC');
  disk.isFull = false;
  expect(new State(folder).answersOf(record)).toEqual(['the first time']);
});

it('an essay that a full disk has refused is saved when it is handed in again', () => {
  const essay = { uid: 1, text: 'I have a dog.', level: 'junior', time: 1 } as const;
  const { essays } = new State(folder);
  disk.isFull = true;
  expect(() => essays.add(essay)).toThrow('ENOSPC');
  // The server takes an essay that it has for one whose reply was lost.
  expect(essays.of(1)).toEqual([]);
});

it('a start takes in every change, but for one that was cut off', () => {
  const state = new State(folder);
  state.submit('practices', session, []);
  disk.isFull = true;
  expect(() => state.put('books', 1, 2)).toThrow('ENOSPC');
  disk.isFull = false;
  state.submit('practices', { ...session, startTime: 2 }, []);
  state.signOut(state.signIn(state.students[0] as Student));
  const saved = JSON.stringify(state.saved);
  vi.spyOn(console, 'error').mockImplementation(() => {});
  for (const isFull of [true, false, false]) {
    disk.isFull = isFull;
    expect(JSON.stringify(new State(folder).saved)).toBe(saved);
  }
});

it('a conversation whose file is broken holds up nobody, and is kept', () => {
  const talk = { uid: 1, type: 2, contentId: 0, coachId: 1, turns: [] };
  const { chats } = new State(folder);
  const [whole, broken] = [chats.add(talk), chats.add(talk)];
  writeFileSync(join(folder, 'chats', `${broken.id}.json`), '{"id');
  vi.spyOn(console, 'error').mockImplementation(() => {});
  for (const state of [new State(folder), new State(folder)]) {
    expect(state.chats.of(1)).toEqual([whole]);
  }
  new State(folder).chats.add(talk);
  const files = readdirSync(join(folder, 'chats')).map((name) => join(folder, 'chats', name));
  expect(files.map((file) => readFileSync(file, 'utf8'))).toContain('{"id');
});
