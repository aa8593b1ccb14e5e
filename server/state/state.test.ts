import { mkdtempSync, openSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { State } from './index.ts';

it('what students submitted is never written over, also when a power cut has broken it', () => {
  const folder = mkdtempSync(join(tmpdir(), 'state-'));
  new State(folder).save();
  const file = join(folder, 'state.json');
  const half = readFileSync(file, 'utf8').slice(0, 100);
  writeFileSync(file, half);
  expect(() => new State(folder).save()).toThrow(`${file} is broken`);
  expect(readFileSync(file, 'utf8')).toBe(half);
});

it('answers that are handed in again leave the earlier ones whole until they are there', () => {
  const state = new State(mkdtempSync(join(tmpdir(), 'state-')));
  const attempt = { uid: 1, startTime: 1, endTime: 2, duration: 1, score: 0 };
  const submit = (answers: string) =>
    state.submit(state.saved.practices, { ...attempt, practiceId: 1 }, answers);
  const { id } = submit('tea');
  const earlier = openSync(join(state.folder, 'answers', `${id}.json`), 'r');
  expect(state.answersOf(submit('coffee'))).toBe('coffee');
  expect(readFileSync(earlier, 'utf8')).toBe('"tea"');
});
