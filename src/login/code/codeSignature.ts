import { edition } from '@/base/edition';
import { md5Hex } from '@/base/md5';
import { pick } from '@/base/pick';
import { settings } from '@/base/settings';

/** Shows the server that a request for a code comes from the app; made anew for every request. */
export function codeSignature(): string {
  const seconds = Math.floor(Date.now() / 1000);
  const secret = md5Hex(settings.signatureWord + seconds);
  const sign = md5Hex(secret + edition.productWord).slice(0, 10);
  const tail = pick('0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ', 5);
  return sign + seconds.toString(16) + tail;
}
