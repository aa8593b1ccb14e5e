/*
 * Sends a tap to one of two places by the router value in the server's data. The data is of
 * unknown shape, so it is checked to be a map before router is read; whatever doesn't match goes
 * to jumpToPage unchanged.
 */
import { isMap } from '@/base/codec';
import { debugLog } from '@/base/debugLog';
import { edition } from '@/base/edition';
import { loginDataManager } from '@/base/stores';
import { channel } from '@/platform/channel';
import { deviceInfo } from '@/platform/device';
import { jumpToPage } from '@/ui/jumpToPage';

/** Opens the target of a picture or an icon of this tab: a page, or the device's vocabulary page. */
export function openJumpData(jumpData: unknown): void {
  if (isMap(jumpData) && jumpData.router === '/other/vocabulary') void openVocabularyPage();
  else jumpToPage(jumpData);
}

async function openVocabularyPage(): Promise<void> {
  // May give nothing; appVersion then repeats the edition's version name.
  const device = await deviceInfo();
  // The caller doesn't wait for this promise, so a failed call is caught here and logged as a
  // warning.
  await channel('web_vocabulary')
    .invoke('openWebVocabulary', {
      uid: loginDataManager.uid,
      token: loginDataManager.info?.token ?? '',
      version: edition.versionName,
      unique: edition.appUnique,
      product: edition.productWord,
      appVersion: device?.client_version ?? edition.versionName,
    })
    .catch((error) => debugLog(error, 'warning'));
}
