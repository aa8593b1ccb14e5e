/** Usage analytics: told to the device's plug-in, never waited for. */
import { channel } from '@/platform/channel';
import { debugLog } from './debugLog';

const statistics = channel('statistics');
/**
 * Gives callers nothing to await; a failed call ends as a warning in the debug log, so analytics
 * can't interrupt the step that reports it.
 */
const tell = (method: string, argument?: unknown) =>
  void statistics.invoke(method, argument).catch((error) => debugLog(error, 'warning'));

export const Statistics = {
  initCommon: (appKey: string) => tell('initCommon', appKey),
  onEvent: (name: string, attributes: Record<string, unknown>) =>
    tell('onEvent', [name, attributes]),
  // The plug-in gets one argument, here a list of the uid and an empty map.
  onProfileSignIn: (uid: string) => tell('onProfileSignIn', [uid, {}]),
  onProfileSignOff: () => tell('onProfileSignOff'),
};
