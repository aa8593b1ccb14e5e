import { beforeAll, expect, it } from 'vitest';
import { openFiles } from '@/platform/files';
import { ProgressFile } from './ProgressFile';

beforeAll(openFiles);

it('keeps up with a fast writer, and stays deleted', async () => {
  const file = new ProgressFile('/support/useAnswers', 'dictation');
  const letters = [...'library'].map((_, at, word) => file.write(word.slice(0, at + 1).join('')));
  await Promise.all(letters);
  expect(await file.read()).toBe('library');

  void file.write('basket');
  void file.write('basketball');
  await file.delete();
  await file.write('too late');
  expect(file.exists).toBe(false);
});
