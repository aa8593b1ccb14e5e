import { debugLog } from '@/base/debugLog';
import { isAbort } from '@/platform/abort';
import { UnreachableError } from '@/platform/importing';
import { busy } from './busy';
import { toast } from './toast';

/**
 * Loads code that isn't there yet. When that fails it gives nothing: the student has read what helps,
 * and the next tap tries again.
 */
export async function loadCode<Code>(load: () => Promise<Code>): Promise<Code | undefined> {
  try {
    return await busy(load, { cancelable: true });
  } catch (error) {
    if (isAbort(error)) return undefined;
    debugLog(error, 'error');
    // Else the server has a newer version of the app, without this code.
    const isOffline = error instanceof UnreachableError;
    toast(isOffline ? '网络异常，请检查网络后重试' : '页面打不开，请重新打开应用');
    return undefined;
  }
}

/** Code that loads when it is first needed. */
export function onDemand<Code>(load: () => Promise<Code>): () => Promise<Code | undefined> {
  let code: Code | undefined;
  return async () => {
    code ??= await loadCode(load);
    return code;
  };
}
