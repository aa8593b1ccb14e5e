/** The resource host: exam packs, covers, and the sounds and pictures of textbooks. */
import { existsSync, readFileSync } from 'node:fs';
import { Hono } from 'hono';
import { books } from '../content/books/index.ts';
import type { Media } from '../content/media.ts';
import { examSets, papers } from '../content/papers/index.ts';
import { packOf } from '../packs.ts';
import type { Env, Request } from '../replies.ts';

export const resources = new Hono<Env>();

resources.get('/resource/packs/:id', (c) => {
  const paper = papers.find(({ id }) => String(id) === c.req.param('id'));
  if (!paper) return c.notFound();
  const { body } = packOf(paper);
  return c.body(body, 200, {
    'Content-Type': 'application/octet-stream',
    'Content-Length': String(body.length),
  });
});

resources.get('/resource/covers/:id{\\d+\\.svg}', (c) => {
  const covered = [...examSets, ...books].find(({ id }) => `${id}.svg` === c.req.param('id'));
  return covered ? c.body(covered.cover, 200, { 'Content-Type': 'image/svg+xml' }) : c.notFound();
});

resources.get('/resource/books/:file{[\\w-]+\\.(mp3|svg)}', (c) => {
  const file = c.req.param('file');
  const [folder, type] = file.endsWith('.mp3')
    ? ['sounds', 'audio/mpeg']
    : ['pictures', 'image/svg+xml'];
  const path = new URL(`../content/books/${folder}/${file}`, import.meta.url);
  if (!existsSync(path)) return c.notFound();
  const body = readFileSync(path);
  return c.body(body, 200, { 'Content-Type': type, 'Content-Length': String(body.length) });
});

/** Where the app finds a sound or a picture of a textbook. */
export const bookMediaIn =
  (c: Request) =>
  ({ file }: Media) =>
    `${new URL(c.req.url).origin}/resource/books/${file}`;
