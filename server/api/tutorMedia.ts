/** The tutor's drawings, and whatever its coaches say. */
import { join } from 'node:path';
import { Hono } from 'hono';
import { coaches } from '../content/coaches/index.ts';
import { talks } from '../content/talks/index.ts';
import { type Env, originOf, type Request } from '../replies.ts';
import { sendFile } from '../sendFile.ts';
import { sendDrawing } from './resources.ts';

export const tutorMedia = new Hono<Env>();

// File names are compared as text, so `07.svg` doesn't find coach 7.
tutorMedia.get('/resource/tutor/coaches/:file{\\d+\\.svg}', (c) =>
  sendDrawing(c, coaches.find(({ id }) => `${id}.svg` === c.req.param('file'))?.avatar),
);

tutorMedia.get('/resource/tutor/topics/:file{\\d+\\.svg}', (c) => {
  // Talks of other kinds are left out, so the id of a unit's talk finds no drawing here.
  const topics = talks.filter(({ kind }) => kind === 'topic');
  return sendDrawing(c, topics.find(({ id }) => `${id}.svg` === c.req.param('file'))?.picture);
});

/** A coach introduces itself. */
tutorMedia.get('/resource/tutor/coaches/:file{\\d+\\.mp3}', async (c) => {
  const coach = coaches.find(({ id }) => `${id}.mp3` === c.req.param('file'));
  if (!coach) return c.notFound();
  const { voices } = c.var.state;
  // The file's name is known only once `say` has finished, so the reply waits for the speech.
  const { file } = await voices.say(coach, coach.intro);
  return sendFile(c, join(voices.folder, file));
});

// The pattern admits nothing but hex digits before `.mp3`. With no slash or `..` in the name, the
// joined path stays inside the folder of voices.
tutorMedia.get('/resource/tutor/voices/:file{[0-9a-f]+\\.mp3}', (c) =>
  sendFile(c, join(c.var.state.voices.folder, c.req.param('file'))),
);

/** Where the app finds the tutor's media. */
export const tutorMediaIn = (c: Request) => (path: string) =>
  `${originOf(c)}/resource/tutor/${path}`;
