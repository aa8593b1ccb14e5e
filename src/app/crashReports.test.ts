/*
 * Checks what reportCrash and guardErrors hand to the crash channel, where a mock takes the
 * reports. They are sent without being awaited, so the tests wait until the mock has been called.
 */
import { expect, it, vi } from 'vitest';
import { channel } from '@/platform/channel';
import { openFiles, savePreference } from '@/platform/files';
import { guardErrors, reportCrash } from './crashReports';

it('reports an error with its stack, and only once the student has agreed', async () => {
  const report = vi.fn();
  channel('crash').provide(() => ({ report }));
  await openFiles();
  const error = new TypeError('no such page');
  reportCrash(error);
  await savePreference('privacy_agree', true);
  reportCrash(error);
  await vi.waitFor(() => expect(report).toHaveBeenCalled());
  // Exactly one call: the error from before the consent is dropped, not sent later.
  expect(report.mock.calls).toEqual([
    [{ message: 'TypeError: no such page', details: error.stack }],
  ]);
});

it('says what went wrong also where the browser gives no more than a text', async () => {
  const report = vi.fn();
  channel('crash').provide(() => ({ report }));
  await savePreference('privacy_agree', true);
  // guardErrors adds its listeners to the window of that moment, so this one must be in place
  // before.
  vi.stubGlobal('window', new EventTarget());
  guardErrors();
  window.dispatchEvent(
    Object.assign(new Event('error'), { error: null, message: 'Script error.' }),
  );
  await vi.waitFor(() => expect(report).toHaveBeenCalledWith({ message: 'Script error.' }));
});
