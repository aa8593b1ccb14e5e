/** How a conversation of the tutor goes: its rounds, what the coach answers, and when it is over. */
import { pinyin } from 'pinyin-pro';
import { type Coach, coaches } from '../content/coaches/index.ts';
import { type Talk, talkNamed, talks } from '../content/talks/index.ts';
import { now } from '../replies.ts';
import { type Answer, type Chat, chatTypes } from '../state/chats.ts';
import type { Student } from '../state/index.ts';
import { open, reply } from './reply.ts';
import { isCareful, type Round } from './turn.ts';

export const talkOf = ({ type, contentId }: Pick<Chat, 'type' | 'contentId'>): Talk | undefined =>
  talks.find(({ kind, id }) => chatTypes[kind] === type && id === contentId);

export const coachOf = ({ coachId }: Pick<Chat, 'coachId'>): Coach =>
  coaches.find(({ id }) => id === coachId) ?? (coaches[0] as Coach);

/** Twice what a quick student needs; a free conversation goes on for as long as anybody likes. */
export const roundLimitOf = (chat: Chat): number => 2 * (talkOf(chat)?.questions.length ?? 30);

export const roundsLeftIn = (chat: Chat): number => roundLimitOf(chat) - chat.turns.length;

/** Whether nothing follows the answer to a turn. */
export const isLast = (chat: Chat, at: number): boolean =>
  at + 1 >= roundLimitOf(chat) || (chat.turns[at]?.answer?.place.step ?? 0) < 0;

export const isOver = (chat: Chat): boolean =>
  !!chat.isArchived || isLast(chat, chat.turns.length - 1);

/** What the two talk about after a turn. */
function subjectAt(chat: Chat, at: number): Talk | undefined {
  const answers = [chat.opening, ...chat.turns.slice(0, at + 1).map(({ answer }) => answer)];
  const places = answers.flatMap((answer) => answer?.place ?? []);
  // A story in between changes nothing.
  const subjects = places.map(({ talk, back }) => (talk === 'yours' && back?.talk) || talk);
  const subject = subjects.findLast((talk) => !isCareful({ talk }));
  return subject === undefined ? undefined : talkNamed(subject);
}

/** The name of what the two talk about after a turn, if it was something else after an earlier one. */
export function newTitle(chat: Chat, at: number, earlier: number): string | undefined {
  const subject = subjectAt(chat, at);
  return subject === subjectAt(chat, earlier) ? undefined : subject?.name[1];
}

/** The student's conversation about the same thing that can go on. */
export const openChat = (chats: Chat[], type: number, contentId: number): Chat | undefined =>
  chats.find((chat) => chat.type === type && chat.contentId === contentId && !isOver(chat));

/** When the last word was said; 0 as long as the student hasn't spoken. */
export const lastTimeOf = ({ turns }: Chat): number => {
  const last = turns.at(-1);
  return last?.answer?.time ?? last?.time ?? 0;
};

/** How long the two have talked, in seconds. Longer breaks don't count. */
export function durationOf({ opening, turns }: Chat): number {
  const times = [opening?.time, ...turns.flatMap(({ time, answer }) => [time, answer?.time])];
  const said = times.filter((time) => time !== undefined);
  return said.slice(1).reduce((sum, time, at) => sum + Math.min(time - (said[at] ?? time), 120), 0);
}

/** What the coach says first. */
export function openingOf(chat: Chat, student: Student): Answer {
  chat.opening ??= { ...open(talkOf(chat), roundOf(chat, student, -1)), time: now() };
  return chat.opening;
}

/** What the coach answers to a turn. */
export async function answerTo(
  chat: Chat,
  at: number,
  student: Student,
): Promise<Answer | undefined> {
  const turn = chat.turns[at];
  if (!turn || turn.answer) return turn?.answer;
  const { place } = chat.turns[at - 1]?.answer ?? openingOf(chat, student);
  const said = await reply(place, turn.text, roundOf(chat, student, at));
  turn.answer ??= { ...said, time: now() };
  return turn.answer;
}

function roundOf(chat: Chat, { realName }: Student, at: number): Round {
  const before = chat.turns.slice(0, Math.max(0, at));
  const heard = [chat.opening, ...before.map(({ answer }) => answer)];
  const [english, chinese] = heard.at(-1)?.line ?? ['', ''];
  const lastOf = (pattern: RegExp, text: string) => text.match(pattern)?.[0].trim() ?? '';
  return {
    left: roundLimitOf(chat) - at - 1,
    student: [inEnglish(realName), realName],
    coach: coachOf(chat).name,
    heard: heard.map((answer) => answer?.line[0]).join(' '),
    told: before.map(({ text }) => text),
    asked: [
      lastOf(/[^.!?]+(?:\?[^?]*|[.!]+”?)$/, english),
      lastOf(/[^。！？]+(?:？[^？]*|[。！]+”?)$/, chinese),
    ],
    isSure: (chat.turns[at]?.sureness ?? 1) >= 0.6,
  };
}

/** What the server reads of the app's score. */
export interface Analysis {
  score: number;
  waveTime: number;
  words: unknown[];
}

/** How the student's friends would write the given name in English: 周予安 is Yu'an. */
export function inEnglish(name: string): string {
  const given = name.slice(name.length > 3 ? 2 : 1);
  if (!/^\p{Script=Han}+$/u.test(given)) return name;
  const word = pinyin(given, { toneType: 'none', type: 'array' })
    .join(' ')
    .replace(/ (?=[aoe])/g, "'")
    .replaceAll(' ', '');
  return word.charAt(0).toUpperCase() + word.slice(1);
}
