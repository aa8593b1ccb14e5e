/** What the students look like here: each is one of three animals. */
import { Hono } from 'hono';
import { type Env, originOf, type Request } from '../replies.ts';
import type { Student } from '../state/index.ts';
import { sendDrawing } from './resources.ts';

export const avatars = new Hono<Env>();

/** Ground, fur and ears. */
const animals = [
  ['#ffe9c7', '#f2a65a', 'M18 34 21 10 38 22ZM62 34 59 10 42 22Z'],
  ['#d9f2e3', '#a9785a', 'M32 22a9 9 0 1 0-14 9ZM48 22a9 9 0 1 1 14 9Z'],
  ['#e4e0ff', '#9d8fe0', 'M22 30C14 2 32 0 36 26ZM58 30C66 2 48 0 44 26Z'],
];

avatars.get('/service/avatars/:file', (c) => {
  // Parsing stops at the dot: 1004.svg gives 1004, and 1004 % 3 is 2, the third animal. A name
  // that doesn't start with a number gives NaN and so no animal, which is passed on as undefined.
  const animal = animals[Number.parseInt(c.req.param('file'), 10) % animals.length];
  return sendDrawing(c, animal && draw(animal));
});

/**
 * The ears are appended to the path of the body, so they must begin with their own M and take the
 * same fur colour.
 */
const draw = ([ground, fur, ears]: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 80 80"><rect width="80" height="80" fill="${ground}"/><path d="M14 80q2-16 26-16t26 16z${ears}" fill="${fur}"/><ellipse cx="40" cy="43" rx="25" ry="22" fill="${fur}"/><ellipse cx="40" cy="52" rx="11" ry="8" fill="#fff"/><g fill="#22364d"><circle cx="30" cy="40" r="3"/><circle cx="50" cy="40" r="3"/><path d="M36 48h8l-4 4z"/></g></svg>`;

/**
 * The uid in the file name is what the route above reads back to choose the animal, so a student
 * keeps the same one.
 */
export const avatarOf = (c: Request, { uid }: Student) =>
  `${originOf(c)}/service/avatars/${uid}.svg`;
