import { expect, it } from 'vitest';
import { string } from '../codec';
import type { Reply } from '../http/api';
import { StudentRecord } from './StudentRecord';

it('an older reply never takes the place of a newer one', async () => {
  const answers: ((reply: Reply<string>) => void)[] = [];
  const fetch = () => new Promise<Reply<string>>((answer) => answers.push(answer));
  const record = new StudentRecord('name', string, fetch);
  const updates = [record.update(), record.update()];
  for (const name of ['new', 'old']) answers.pop()?.({ code: 0, msg: '', data: name });
  await Promise.all(updates);
  expect(record.value).toBe('new');
});
