/** Device permissions. A browser tells "refused" and "refused for good" apart only by asking. */
import { channel } from './channel';

export type Permission = 'microphone' | 'camera' | 'photos' | 'notifications' | 'installPackages';
type PermissionStatus = 'denied' | 'granted' | 'permanentlyDenied';

const device = channel('permission');

device.provide(() => ({
  status: statusInBrowser,
  async request(permission: Permission): Promise<PermissionStatus> {
    if (permission === 'microphone' || permission === 'camera') return requestMedia(permission);
    if (permission === 'notifications') await globalThis.Notification?.requestPermission();
    return statusInBrowser(permission);
  },
  /** A browser has no settings page to open, but may still ask for notifications. */
  openSettings: async (permission: Permission) =>
    permission === 'notifications' &&
    (await globalThis.Notification?.requestPermission()) === 'granted',
}));

export const permissions = {
  status: (permission: Permission) => device.invoke<PermissionStatus>('status', permission),
  /** Shows the system's prompt where it still may. */
  request: (permission: Permission) => device.invoke<PermissionStatus>('request', permission),
  /**
   * Opens the app's page in the system settings, for the sake of a permission. Gives false where
   * there is none.
   */
  openSettings: (permission: Permission) => device.invoke<unknown>('openSettings', permission),
};

/** A browser asks for these when somebody begins to use them. */
async function requestMedia(permission: 'microphone' | 'camera'): Promise<PermissionStatus> {
  const wanted = permission === 'microphone' ? { audio: true } : { video: true };
  try {
    const stream = await navigator.mediaDevices.getUserMedia(wanted);
    for (const track of stream.getTracks()) track.stop();
  } catch (error) {
    // Where there is no device, there is nothing to refuse: whoever wants to use it will see.
    if ((error as Error).name !== 'NotFoundError') {
      const status = await statusInBrowser(permission);
      return status === 'permanentlyDenied' ? status : 'denied';
    }
  }
  given.add(permission);
  return 'granted';
}

/** What was given since the start: many a web view can't be asked for it. */
const given = new Set<Permission>();

async function statusInBrowser(permission: Permission): Promise<PermissionStatus> {
  // A browser lets the student choose a picture, and saves what is to be installed.
  if (permission === 'photos' || permission === 'installPackages') return 'granted';
  try {
    const { state } = await navigator.permissions.query({ name: permission as PermissionName });
    if (state !== 'prompt') return state === 'granted' ? 'granted' : 'permanentlyDenied';
  } catch {}
  return given.has(permission) ? 'granted' : 'denied';
}
