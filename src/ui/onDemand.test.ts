import { expect, it, vi } from 'vitest';
import { UnreachableError } from '@/platform/importing';

const toast = vi.fn();
// The arrow looks toast up only when it is called.
vi.mock('./toast', () => ({ toast: (text: string) => toast(text) }));
const { onDemand } = await import('./onDemand');

it('code that could not be loaded is loaded by the next tap, and then once for all', async () => {
  // The first tap fails and keeps nothing, the second loads, the third gets the kept code: three
  // taps, two loads.
  const load = vi.fn().mockRejectedValueOnce(new UnreachableError()).mockResolvedValue('code');
  const code = onDemand(load);
  expect(await code()).toBeUndefined();
  expect(toast).toHaveBeenCalledWith('网络异常，请检查网络后重试');
  expect([await code(), await code()]).toEqual(['code', 'code']);
  expect(load).toHaveBeenCalledTimes(2);
});
