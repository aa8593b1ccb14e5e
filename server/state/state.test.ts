import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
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
