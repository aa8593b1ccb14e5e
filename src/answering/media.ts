/**
 * Where the media of a question lie: question files name them by an address, or by a name inside
 * the pack that the question came with.
 */
import { files } from '@/platform/files';

/** An address or a file of the device that can be shown and played; nothing when there is none. */
export function mediaOf(folder: string, reference: string): string | undefined {
  const name = stripTag(reference).replaceAll('/topic/file', '');
  if (!name) return undefined;
  if (/^https?:\/\//.test(name)) return name;
  return ['', '.wav', '.mp3'].map((ending) => `${folder}/${name}${ending}`).find(isFile);
}

const isFile = (path: string) => files.isFile(path);

/** Media names may stand between a pair of tags, such as [img]…[/img]. */
const stripTag = (text: string) =>
  text
    .trim()
    .replace(/^\[[^/\]][^\]]*\]/, '')
    .replace(/\[\/[^\]]*\]$/, '')
    .trim();
