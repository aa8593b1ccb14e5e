import { debugLog } from '@/base/debugLog';
import { busy } from './busy';
import { toast } from './toast';

/**
 * Code that loads when it is first needed. Without a network it gives nothing: the student has read
 * why, and the next tap tries again.
 */
export function onDemand<Code>(load: () => Promise<Code>): () => Promise<Code | undefined> {
  let code: Code | undefined;
  return async () => {
    try {
      code ??= await busy(undefined, load);
    } catch (error) {
      debugLog(error, 'error');
      toast('网络异常，请检查网络后重试');
    }
    return code;
  };
}
