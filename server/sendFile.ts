/** Files as players want them: a film begins to play before it is there, and is sought in. */
import { createReadStream, existsSync, statSync } from 'node:fs';
import { extname } from 'node:path';
import { Readable } from 'node:stream';
import type { Request } from './replies.ts';

const types: Record<string, string> = {
  '.jpg': 'image/jpeg',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.wav': 'audio/wav',
};

/** Sends a file, or the range of it that is asked for. */
export function sendFile(c: Request, path: string) {
  if (!existsSync(path)) return c.notFound();
  const { size } = statSync(path);
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(c.req.header('Range') ?? '') ?? [];
  const start = Number(from ?? 0);
  const end = Math.min(Number(to || size - 1), size - 1);
  const headers = {
    'Accept-Ranges': 'bytes',
    'Content-Length': String(end - start + 1),
    'Content-Type': types[extname(path)] ?? 'application/octet-stream',
  };
  if (start > end) return c.body(null, 416, { 'Content-Range': `bytes */${size}` });
  const body = Readable.toWeb(createReadStream(path, { start, end })) as ReadableStream;
  if (from === undefined) return c.body(body, 200, headers);
  return c.body(body, 206, { ...headers, 'Content-Range': `bytes ${start}-${end}/${size}` });
}
