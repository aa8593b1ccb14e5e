/** The device's notification service, behind the channel "push". */
import { channel } from '@/platform/channel';
import { getPreference } from '@/platform/files';
import { lifeCycle } from '@/platform/lifeCycle';
import { permissions } from '@/platform/permissions';
import { debugLog } from './debugLog';

const push = channel('push');

async function tell(method: string, argument?: unknown): Promise<unknown> {
  try {
    return await push.invoke(method, argument);
  } catch (error) {
    debugLog(error, 'warning');
    return undefined;
  }
}

export const pushTool = {
  setAlias: (alias: string) => tell('setAlias', { alias }),
  deleteAlias: () => tell('deleteAlias'),

  /** Whoever is in the app has seen what there was to see. */
  keepBadgeClear(): void {
    const clear = () => {
      if (getPreference('privacy_agree', false)) void tell('clearBadge');
    };
    clear();
    lifeCycle.listen((front) => front && clear());
  },

  /** The student has agreed: notifications may come from now on. */
  async start(): Promise<void> {
    await tell('updatePrivacyPermissionStatus', { status: true });
    push.handle((method) => debugLog(`push: ${method}`));
    await tell('setAPNsForProduction', { isPro: true });
    await tell('setCustomNotification');
  },

  isAllowed: async () => (await permissions.status('notifications')) === 'granted',
};
