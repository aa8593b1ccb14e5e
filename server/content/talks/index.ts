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
  const [title, ...rows] = part.trim().split('\n');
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

function readTalk(file: string): Talk {
  const text = readFileSync(new URL(`${file}.txt`, import.meta.url), 'utf8');
  const [head, ...questions] = text.replace(/^# /, '').split(/^## /m).map(readPart);
  if (!head) throw new Error(`${file}.txt is empty`);
  const unit = head.one('unit');
  const drawing = new URL(`${file}.svg`, import.meta.url);
  return {
    file,
    kind: unit ? 'unit' : 'topic',
    id: Number(unit || head.one('topic')),
    name: head.title,
    group: toLine(head.one('group')),
    picture: existsSync(drawing) ? readFileSync(drawing, 'utf8') : '',
    about: head.one('about').split(', '),
    hello: toLine(head.one('hello')),
    bye: toLine(head.one('bye')),
    questions: questions.map(({ title, one, hints, reactions }) => ({
      ask: title,
      easier: toLine(one('easier')),
      me: toLine(one('me')),
      keep: one('keep'),
      reactions,
      hints,
    })),
  };
}

const special = ['anytime', 'anything'];
export const talks = readdirSync(new URL('.', import.meta.url))
  .filter((name) => name.endsWith('.txt'))
  .map((name) => name.slice(0, -4))
  .filter((file) => !special.includes(file))
  .map(readTalk)
  .sort((one, other) => one.id - other.id);

/** Whether a unit of a textbook can be talked about. */
export const hasTalk = (unit: { id: number }) =>
  talks.some(({ kind, id }) => kind === 'unit' && id === unit.id);

/** A free conversation begins and goes on with it: the student chooses what to talk about. */
export const freeTalk = readTalk('anything');

export const talkNamed = (file: string): Talk =>
  talks.find((talk) => talk.file === file) ?? freeTalk;

const occasions = readTalk('anytime').questions;
/** What the coach can say at any time, by its occasion. */
export function anytime(name: string): Question {
  const found = occasions.find(({ ask }) => ask[0] === name);
  if (!found) throw new Error(`no occasion is called ${name}`);
  return found;
}
/** One of the lines for an occasion, another one each turn. */
export function lineFor(occasion: string, turn: number): Line {
  const { reactions } = anytime(occasion);
  return reactions[turn % reactions.length]?.say ?? ['', ''];
}
