/** Where a file lies in its zip, and whether it is packed there. */
export type Place = [at: number, length: number, packing?: 'deflated'];

const endMark = 0x06054b50;
const entryMark = 0x02014b50;

/** Finds the files of a zip without unpacking any. `read` gives a part of the zip. */
export function filesInZip(
  size: number,
  read: (at: number, length: number) => DataView<ArrayBuffer>,
): Record<string, Place> {
  // A comment of up to 64 KB may follow the end mark, and the padding of a cipher.
  const tail = read(Math.max(0, size - 0x10100), Math.min(size, 0x10100));
  let end = tail.byteLength - 22;
  while (tail.getUint32(end, true) !== endMark) end--;
  const list = read(tail.getUint32(end + 16, true), tail.getUint32(end + 12, true));

  const places: Record<string, Place> = {};
  for (let at = 0; at < list.byteLength; ) {
    const short = (offset: number) => list.getUint16(at + offset, true);
    const long = (offset: number) => list.getUint32(at + offset, true);
    if (long(0) !== entryMark) throw new Error('the list of the zip is broken');
    const written = new TextDecoder().decode(new Uint8Array(list.buffer, at + 46, short(28)));
    // Some tools on Windows write the paths of their own system.
    const name = written.replaceAll('\\', '/');
    const [method, length, head] = [short(10), long(20), long(42)];
    at += 46 + short(28) + short(30) + short(32);
    if (name.endsWith('/')) continue;
    if (method !== 0 && method !== 8) throw new Error(`the zip packs in way ${method}`);
    const names = read(head + 26, 4);
    const begin = head + 30 + names.getUint16(0, true) + names.getUint16(2, true);
    if (begin + length > size) throw new Error('a file leads out of its zip');
    places[name] = method ? [begin, length, 'deflated'] : [begin, length];
  }
  return places;
}
