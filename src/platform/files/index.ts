/** Files, preferences and secrets on the device. `openFiles` runs once, before the first page. */
import { FileStore } from './FileStore';
import { openPreferences } from './preferences';

export { largeFiles } from './largeFiles';
export { getPreference, removePreference, savePreference } from './preferences';
export { getSecret, saveSecret } from './secrets';

export const files = new FileStore();

export async function openFiles(): Promise<void> {
  // Otherwise a full phone may drop it all, also answers that aren't handed in yet.
  void navigator.storage?.persist().catch(() => {});
  await Promise.all([files.open(), openPreferences()]);
}
