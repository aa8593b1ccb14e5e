/** The resource host: exam packs and the covers of exam sets. */
import { Hono } from 'hono';
import { examSets, papers } from '../content/papers/index.ts';
import { packOf } from '../packs.ts';
import type { Env } from '../replies.ts';

export const resources = new Hono<Env>();

resources.get('/resource/packs/:md5', (c) => {
  const pack = papers.map(packOf).find(({ md5 }) => md5 === c.req.param('md5'));
  if (!pack) return c.notFound();
  return c.body(pack.body, 200, {
    'Content-Type': 'application/octet-stream',
    'Content-Length': String(pack.body.length),
  });
});

resources.get('/resource/covers/:id{\\d+\\.svg}', (c) => {
  const set = examSets.find(({ id }) => `${id}.svg` === c.req.param('id'));
  return set ? c.body(set.cover, 200, { 'Content-Type': 'image/svg+xml' }) : c.notFound();
});
