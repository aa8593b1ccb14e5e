import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { beforeEach, expect, it, vi } from 'vitest';
import { State } from './index.ts';

const disk = vi.hoisted(() => ({ isFull: false }));
vi.mock('node:fs', async (load) => {
  const real = await load<typeof import('node:fs')>();
  const writeFileSync = (path: string, content: string) => {
    real.writeFileSync(path, disk.isFull ? content.slice(0, 5) : content);
    if (disk.isFull) throw new Error('ENOSPC');
  };
  return { ...real, writeFileSync };
});

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'state-'));
  disk.isFull = false;
});

it('what students submitted is never written over, also when a power cut has broken it', () => {
  new State(folder).save();
  const file = join(folder, 'state.json');
  const half = readFileSync(file, 'utf8').slice(0, 100);
  writeFileSync(file, half);
  expect(() => new State(folder).save()).toThrow(`${file} is broken`);
  expect(readFileSync(file, 'utf8')).toBe(half);
});

it('answers stay whole when they are handed in again and the disk is full', () => {
  const state = new State(folder);
  const { practices } = state.saved;
  const session = { uid: 1, startTime: 1, endTime: 2, duration: 1, score: 80, practiceId: 1 };
  const record = state.submit(practices, session, ['the first time']);
  disk.isFull = true;
  expect(() => state.submit(practices, session, ['again'])).toThrow('ENOSPC');
  expect(new State(folder).answersOf(record)).toEqual(['the first time']);
});
