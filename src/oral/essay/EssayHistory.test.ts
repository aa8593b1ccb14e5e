/*
 * Checks that the history is asked for again when its page is uncovered, with a server that gives
 * no points first and 18 afterwards.
 */
import { expect, it, vi } from 'vitest';
import { nav } from '@/platform/nav';

const getAIWritingHistory = vi.hoisted(() => vi.fn());
vi.mock('./api', () => ({ getAIWritingHistory }));
const { EssayHistory } = await import('./EssayHistory');

it('shows the points of an essay once the student comes back from its correction', async () => {
  const page = nav.open(null);
  getAIWritingHistory.mockResolvedValueOnce({ code: 0, msg: '', data: [{ id: 1, score: '' }] });
  const { list } = page.controller(EssayHistory);
  await vi.waitFor(() => expect(list.items).toMatchObject([{ score: '' }]));
  // Has to be in place before the page is uncovered, since that triggers the second request.
  getAIWritingHistory.mockResolvedValueOnce({ code: 0, msg: '', data: [{ id: 1, score: '18' }] });
  nav.open(null).close();
  await vi.waitFor(() => expect(list.items).toMatchObject([{ score: '18' }]));
});
