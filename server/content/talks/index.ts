/** The conversations: every `.txt` file beside this one. `README.md` tells how to write them. */
import { existsSync, readdirSync, readFileSync } from 'node:fs';

/** English and its Chinese. */
export type Line = [english: string, chinese: string];

export interface Reaction {
  keys: string[];
  say: Line;
}

export interface Question {
  ask: Line;
  easier: Line;
  /** What the coach says of itself when asked back. */
  me: Line;
  /** The name under which later lines find the answer's key word or person. */
  keep: string;
  /** Keys by which an earlier answer has told it already. */
  told: string[];
  reactions: Reaction[];
  hints: Line[];
}

export interface Talk {
  /** The name of its file, without the ending. */
  file: string;
  /** What it belongs to: a unit of a textbook, or a topic of its own. */
  kind: 'unit' | 'topic';
  /** That of the unit or topic. */
  id: number;
  name: Line;
  /** The group of topics. */
  group: Line;
  /** An SVG drawing of a topic; units have that of their textbook. */
  picture: string;
  /** Key words of who wants to talk about it. */
  about: string[];
  hello: Line;
  bye: Line;
  questions: Question[];
}

const toLine = (text = ''): Line => {
  const [english = '', chinese = ''] = text.split(' | ');
  return [english, chinese];
};

/** A heading and what stands under it. */
function readPart(part: string) {
  // A long list of keys goes on in the next rows.
  const [title, ...rows] = part.trim().replaceAll('\n  ', ' ').split('\n');
  const all = (mark: string) =>
    rows.filter((row) => row.startsWith(mark)).map((row) => row.slice(mark.length));
  return {
    title: toLine(title),
    one: (name: string) => all(`${name}: `)[0] ?? '',
    hints: all('> ').map(toLine),
    reactions: all('- ').map((row): Reaction => {
      const [keys = '', ...say] = row.split(': ');
      return { keys: keys.split(', '), say: toLine(say.join(': ')) };
    }),
  };
}

function readTalk(path: string): Talk {
  const file = path.replace('free/', '');
  const text = readFileSync(new URL(`${path}.txt`, import.meta.url), 'utf8');
  const [head, ...questions] = text.replace(/^# /, '').split(/^## /m).map(readPart);
  if (!head) throw new Error(`${file}.txt is empty`);
  const unit = head.one('unit');
  const drawing = new URL(`${path}.svg`, import.meta.url);
  return {
    file,
    kind: unit ? 'unit' : 'topic',
    id: Number(unit || head.one('topic')),
    name: head.title,
    group: toLine(head.one('group')),
    picture: existsSync(drawing) ? readFileSync(drawing, 'utf8') : '',
    about: head.one('about').split(', ').filter(Boolean),
    hello: toLine(head.one('hello')),
    bye: toLine(head.one('bye')),
    questions: questions.map(({ title, one, hints, reactions }) => ({
      ask: title,
      easier: toLine(one('easier')),
      me: toLine(one('me')),
      keep: one('keep'),
      told: one('told').split(', ').filter(Boolean),
      reactions,
      hints,
    })),
  };
}

const files = readdirSync(new URL('.', import.meta.url), { recursive: true, encoding: 'utf8' })
  .filter((name) => name.endsWith('.txt'))
  .map((name) => readTalk(name.slice(0, -4)));
/** What students can choose; the other files are what the coach comes to by itself. */
export const talks = files.filter(({ id }) => id).sort((one, other) => one.id - other.id);
/** What a free conversation can come to. */
export const subjects = files.filter(({ about }) => about.length);

/** Whether a unit of a textbook can be talked about. */
export const hasTalk = (unit: { id: number }) =>
  talks.some(({ kind, id }) => kind === 'unit' && id === unit.id);

export function talkNamed(file: string): Talk {
  const found = files.find((talk) => talk.file === file);
  if (!found) throw new Error(`no talk is called ${file}`);
  return found;
}

/** What can be said at any time, and what the coach says to it. */
const occasions = talkNamed('anytime').questions;
export function anytime(name: string): Question {
  const found = occasions.find(({ ask }) => ask[0] === name);
  if (!found) throw new Error(`no occasion is called ${name}`);
  return found;
}

/** Names that stand for several words in a key. */
export const groups: Record<string, string> = {};
const anytimeText = readFileSync(new URL('anytime.txt', import.meta.url), 'utf8');
for (const [, name = '', words = ''] of anytimeText.matchAll(/^([A-Z]+): (.+)$/gm)) {
  groups[name] = words.replace(/[A-Z]{3,}/g, (inner) => groups[inner] ?? inner);
}
