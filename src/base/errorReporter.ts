/** Failures that the app deals with itself, told to the device's error reporter, never waited for. */
import { channel } from '@/platform/channel';
import { debugLog } from './debugLog';
import { userDataManager } from './stores';

/** `contexts` is what explains the failure. Of the student, the report has the numbers only. */
export function reportError(
  message: string,
  tags: Record<string, string>,
  contexts: Record<string, string>,
): void {
  const { value: info } = userDataManager;
  const user = {
    id: info ? String(info.uid) : '',
    data: info ? { stu_uid: info.uid, teacher_id: info.teacherId } : {},
  };
  channel('error_reporter')
    .invoke('captureMessage', { message, tags, user, contexts })
    .catch((error) => debugLog(error, 'warning'));
}
