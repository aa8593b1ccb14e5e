/** Device permissions. A browser tells "refused" and "refused for good" apart only by asking. */
import { channel } from './channel';

export type Permission = 'microphone' | 'camera' | 'photos' | 'notifications' | 'installPackages';
export type PermissionStatus = 'denied' | 'granted' | 'permanentlyDenied';

const device = channel('permission');

device.provide(() => ({
  status: statusInBrowser,
  async request(permission: Permission): Promise<PermissionStatus> {
    if (permission === 'microphone' || permission === 'camera') {
      const wanted = permission === 'microphone' ? { audio: true } : { video: true };
      try {
        const stream = await navigator.mediaDevices.getUserMedia(wanted);
        for (const track of stream.getTracks()) track.stop();
        return 'granted';
      } catch {
        return (await statusInBrowser(permission)) === 'permanentlyDenied'
          ? 'permanentlyDenied'
          : 'denied';
      }
    }
    if (permission === 'notifications') await globalThis.Notification?.requestPermission();
    return statusInBrowser(permission);
  },
  openSettings: () => undefined,
}));

export const permissions = {
  status: (permission: Permission) => device.invoke<PermissionStatus>('status', permission),
  /** Shows the system's prompt where it still may. */
  request: (permission: Permission) => device.invoke<PermissionStatus>('request', permission),
  /** Opens the app's page in the system settings; a browser has none. */
  openSettings: () => device.invoke('openSettings'),
};

async function statusInBrowser(permission: Permission): Promise<PermissionStatus> {
  if (permission === 'photos' || permission === 'installPackages') return 'granted';
  try {
    const { state } = await navigator.permissions.query({ name: permission as PermissionName });
    return state === 'granted' ? 'granted' : state === 'denied' ? 'permanentlyDenied' : 'denied';
  } catch {
    return 'denied';
  }
}
