/** The resource host: exam packs, covers, and the media of practices. */
import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { Hono } from 'hono';
import { aids } from '../content/aids/index.ts';
import { books } from '../content/books/index.ts';
import type { Media } from '../content/media.ts';
import { examSets, papers } from '../content/papers/index.ts';
import { allSeries, readers } from '../content/readers/index.ts';
import { packOf } from '../packs.ts';
import { type Env, originOf, type Request } from '../replies.ts';
import { sendFile } from '../sendFile.ts';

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
  const covered = [...examSets, ...books, ...readers, ...aids].find(
    ({ id }) => `${id}.svg` === c.req.param('id'),
  );
  return sendDrawing(c, covered?.cover);
});

/** The app knows some of these addresses by heart, with doubled slashes. */
const seriesCovers = ['/chat/objective/cover/:file', '//chat//objective//cover//:file'];
resources.on('GET', seriesCovers, (c) => {
  const series = allSeries.find(({ coverFile }) => coverFile === c.req.param('file'));
  return sendDrawing(c, series?.cover);
});

export const sendDrawing = (c: Request, drawing: string | undefined) =>
  drawing ? c.body(drawing, 200, { 'Content-Type': 'image/svg+xml' }) : c.notFound();

/** Sends the media of one of these folders. */
function mediaFrom(...names: string[]) {
  const folders = names.map((name) =>
    fileURLToPath(new URL(`../content/${name}/`, import.meta.url)),
  );
  return (c: Request) => {
    const paths = folders.map((folder) => folder + c.req.param('file'));
    return sendFile(c, paths.find(existsSync) ?? '');
  };
}

resources.get(
  '/resource/practices/:file{[\\w-]+\\.(jpg|mp3|mp4|svg)}',
  mediaFrom(
    'books/sounds',
    'books/pictures',
    'clips',
    'phonetics/videos',
    'phonetics/sounds',
    'phonetics/words',
    'phonetics/sentences',
  ),
);

resources.get(
  '/resource/questions/:file{[\\w-]+\\.(jpg|mp3|mp4|svg)}',
  mediaFrom('papers/sounds', 'papers/pictures', 'films'),
);

/** Where the app finds the cover of a book or an exam set. */
export const coverIn = (c: Request) => (id: number) => `${originOf(c)}/resource/covers/${id}.svg`;

/** Where the app finds the media of a practice. */
export const practiceMediaIn =
  (c: Request) =>
  ({ file }: Media) =>
    `${originOf(c)}/resource/practices/${file}`;
