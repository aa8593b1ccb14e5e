/**
 * Conversations with the coach. What the student doesn't see at once (the coach's voice, hints,
 * translations, suggestions) is made when the app asks for it, and the app asks until it is finished.
 */
import { Hono } from 'hono';
import {
  type Analysis,
  answerTo,
  coachOf,
  durationOf,
  inEnglish,
  isLast,
  isOver,
  lastTimeOf,
  newTitle,
  openingOf,
  roundLimitOf,
  roundsLeftIn,
  talkOf,
} from '../coach/conversation.ts';
import { type Suggestion, suggest } from '../coach/suggest.ts';
import { isCareful } from '../coach/turn.ts';
import { type Env, now, ok, pageOf, params, type Request, refuse } from '../replies.ts';
import { type Chat, chatTypes, type StudentTurn } from '../state/chats.ts';
import type { Speech } from '../state/voices.ts';
import { avatarOf } from './avatars.ts';
import { signedIn } from './session.ts';
import { chatsByTime } from './tutor.ts';
import { tutorMediaIn } from './tutorMedia.ts';

export const chats = new Hono<Env>();

chats.post('/stu/chat/start', signedIn, async (c) => {
  const form = await params(c);
  const about = { type: Number(form.content_type), contentId: Number(form.content_id) };
  if (about.type !== chatTypes.free && !talkOf(about)) return refuse(c, '该对话已下架');
  const { state, student } = c.var;
  const coachId = coachOf({ coachId: state.saved.coaches[student.uid] ?? 0 }).id;
  const same = state.chats
    .of(student.uid)
    .find(({ type, contentId }) => type === about.type && contentId === about.contentId);
  // A second tap starts no second conversation.
  if (same && !same.turns.length && same.coachId === coachId) return ok(c, { id: same.id });
  const { id } = state.chats.add({ uid: student.uid, ...about, coachId, turns: [] });
  if (same) state.chats.save(Object.assign(same, { isArchived: true }));
  return ok(c, { id });
});

chats.get('/stu/chat/get', signedIn, (c) => {
  const chat = chatIn(c, c.req.query('id'));
  if (!chat) return refuse(c, noChat);
  const coach = coachOf(chat);
  return ok(c, {
    ...headerOf(chat),
    title: newTitle(chat, chat.turns.length - 1, -1),
    usable_round: Math.max(0, roundsLeftIn(chat)),
    voice: { nickname: coach.name, avatar: tutorMediaIn(c)(`coaches/${coach.id}.svg`) },
    student_info: { nickname: c.var.student.realName, avatar: avatarOf(c, c.var.student) },
  });
});

chats.get('/stu/chat/history', signedIn, (c) => {
  const { page, limit } = c.req.query();
  const past = chatsByTime(c).filter(isOver);
  const data = pageOf(past, page, Number(limit) || 20).map((chat) => ({
    ...headerOf(chat),
    round_limit: roundLimitOf(chat),
    finish_time: lastTimeOf(chat),
    duration: durationOf(chat),
  }));
  return ok(c, { data });
});

chats.get('/stu/chatRecord/list', signedIn, (c) => {
  const { chat_id, last_id, order_sort, page_size } = c.req.query();
  const chat = chatIn(c, chat_id);
  if (!chat) return refuse(c, noChat);
  const messages = [
    chat.opening && toCoachMessage(c, chat, -1),
    ...chat.turns.flatMap((turn, at) => [
      toStudentMessage(c, chat, at),
      turn.answer && toCoachMessage(c, chat, at),
    ]),
  ].filter((message) => message !== undefined);
  const last = Number(last_id) || 0;
  const wanted =
    order_sort === 'asc'
      ? messages.filter(({ id }) => id > last)
      : messages.filter(({ id }) => !last || id < last).reverse();
  return ok(c, { data: wanted.slice(0, Number(page_size) || 20) });
});

chats.post('/stu/chatRecord/create', signedIn, async (c) => {
  const body = await c.req.json();
  const chat = chatIn(c, body.chat_id);
  if (!chat) return refuse(c, noChat);
  if (chat.isArchived) return refuse(c, '本次对话已归档至历史，无法继续对话');
  const turn: StudentTurn = {
    text: String(body.text ?? '').trim(),
    recordUrl: String(body.record_url ?? ''),
    duration: Number(body.audio_duration) || 0,
    analysis: body.analysis,
    sureness: Number(body.sureness ?? 1),
    time: now(),
  };
  if (!turn.text) return refuse(c, '没有听到你说的话，请再说一遍');
  const last = chat.turns.length - 1;
  const latest = chat.turns[last];
  if (body.record_id && body.record_id !== idOf(chat, last)) {
    return refuse(c, '只能重新说最后一句');
  }
  // The app sends a turn again when the reply was lost on the way.
  const isKnown = latest && turn.recordUrl && latest.recordUrl === turn.recordUrl;
  if (isKnown) return ok(c, toStudentMessage(c, chat, last));
  if (body.record_id || (latest && !latest.answer)) chat.turns.pop();
  else if (roundsLeftIn(chat) <= 0) return refuse(c, '对话轮数已达上限，请重新开启对话');
  chat.turns.push(turn);
  c.var.state.chats.save(chat);
  return ok(c, toStudentMessage(c, chat, chat.turns.length - 1));
});

chats.post('/stu/chatRecord/getReply', signedIn, async (c) => {
  const { chat_id, record_id } = await params(c);
  const chat = chatIn(c, chat_id);
  if (!chat) return refuse(c, noChat);
  const { student, state } = c.var;
  // The coach opens the conversation: no turn comes before that.
  const id = Number(record_id) || idOf(chat, -1, true);
  if (chatIn(c, Math.floor(id / 1000)) !== chat) return refuse(c, noMessage);
  const at = turnAt(id);
  const answer = at < 0 ? openingOf(chat, student) : await answerTo(chat, at, student);
  if (!answer) return refuse(c, noMessage);
  state.chats.save(chat);
  // Mostly the voice is ready in a moment, and the app needn't ask for it.
  await soon(say(c, chat, answer.line[0]));
  return ok(c, { is_finish: true, list: [toCoachMessage(c, chat, at)] });
});

chats.get('/stu/chatRecord/getContentField', signedIn, async (c) => {
  const { field = '', record_id } = c.req.query();
  const id = Number(record_id);
  const chat = chatIn(c, Math.floor(id / 1000));
  const work = chat && (id % 2 ? studentField : coachField)(c, chat, turnAt(id), field);
  if (!work) return refuse(c, noMessage);
  const content = await soon(work);
  return ok(c, content ? { is_finish: true, content } : { is_finish: false });
});

const noChat = '没有找到这次对话';
const noMessage = '没有找到这句话';

/** Nobody else's conversation is ever found. */
const chatIn = (c: Request, id: unknown) =>
  c.var.state.chats.of(c.var.student.uid).find((chat) => chat.id === Number(id));

/** What header and history have in common. */
function headerOf(chat: Chat) {
  const talk = talkOf(chat);
  const scored = chat.turns.map(({ analysis }) => analysis as Partial<Analysis> | undefined);
  const sumOf = (read: (analysis: Partial<Analysis>) => number | undefined) =>
    scored.reduce((sum, analysis) => sum + ((analysis && read(analysis)) || 0), 0);
  const words = sumOf(({ words }) => words?.length);
  const time = sumOf(({ waveTime }) => waveTime);
  return {
    id: chat.id,
    chat_type: chat.type,
    status: chat.isArchived ? 2 : 1,
    round: chat.turns.length,
    // The app drops the fraction of a single sentence's speed, too.
    speak_speed: time ? Math.trunc((words * 60_000) / time) : 0,
    avg_score: String(Math.round(sumOf(({ score }) => score) / (scored.length || 1))),
    ...(talk?.kind === 'unit' && { unit: { id: talk.id, name: talk.name[0] } }),
    ...(talk?.kind === 'topic' && {
      topic: { id: talk.id, tag_name: talk.group[1], topic_name: talk.name[1] },
    }),
  };
}

/** The opening has the conversation's own number, then turns and answers follow in pairs. */
const idOf = (chat: Chat, at: number, isAnswer = false) =>
  chat.id * 1000 + 2 * at + (isAnswer ? 2 : 1);
const turnAt = (id: number) => Math.ceil((id % 1000) / 2) - 1;

function toStudentMessage(c: Request, chat: Chat, at: number) {
  const { text, duration, recordUrl, analysis } = chat.turns[at] as StudentTurn;
  const content = {
    text,
    ...heard(c, chat, text),
    // The student's own voice is what the app shows the length of.
    audio_duration: duration,
    record_url: recordUrl,
    analysis,
  };
  return { id: idOf(chat, at), chat_id: chat.id, send_uid: chat.uid, duration, content };
}

function toCoachMessage(c: Request, chat: Chat, at: number) {
  const answer = at < 0 ? chat.opening : chat.turns[at]?.answer;
  const [text, translation] = answer?.line ?? [''];
  // The app shows a translation that comes with the message.
  const isSerious = answer && isCareful(answer.place);
  const content = { text, ...heard(c, chat, text), ...(isSerious && { translation }) };
  return {
    id: idOf(chat, at, true),
    chat_id: chat.id,
    send_uid: 0,
    content,
    is_over: isLast(chat, at) || undefined,
    helpline: answer?.helpline,
    title: newTitle(chat, at, at - 1),
  };
}

/** The value stands under the key that ends the field's name. */
type Work = Promise<Record<string, unknown>>;

/** What the app can ask for about a coach's message. */
function coachField(c: Request, chat: Chat, at: number, field: string): Work | undefined {
  const answer = at < 0 ? chat.opening : chat.turns[at]?.answer;
  if (!answer) return undefined;
  const [, number, part] = /^hints\.(\d+)\.(\w+)$/.exec(field) ?? [];
  const [text, translation] = number ? (answer.hints[Number(number)] ?? []) : answer.line;
  if (field === 'hints') return done({ hints: answer.hints.map(([text]) => ({ text })) });
  if (text && (part ?? field) === 'audio_url') return say(c, chat, text);
  return text && (part ?? field) === 'translation' ? done({ translation }) : undefined;
}

/** What the app can ask for about a student's message. */
function studentField(c: Request, chat: Chat, at: number, field: string): Work | undefined {
  const turn = chat.turns[at];
  if (!turn) return undefined;
  if (field === 'audio_url') return say(c, chat, turn.text);
  if (field === 'suggest') return suggestionFor(c, chat, at).then((suggest) => ({ suggest }));
  const [, number] = /^suggest\.sentences\.(\d+)\.audio_url$/.exec(field) ?? [];
  const sentence = number && turn.suggestion?.sentences[Number(number)];
  return sentence ? say(c, chat, sentence.text) : undefined;
}

/** The turns whose suggestions are being worked out. */
const suggesting = new WeakMap<StudentTurn, Promise<Suggestion>>();

function suggestionFor(c: Request, chat: Chat, at: number): Promise<Suggestion> {
  const turn = chat.turns[at] as StudentTurn;
  if (turn.suggestion) return Promise.resolve(turn.suggestion);
  const before = chat.turns[at - 1]?.answer ?? chat.opening;
  const work =
    suggesting.get(turn) ??
    suggest(turn.text, before?.hints ?? [], before?.line[0] ?? '').then((suggestion) => {
      turn.suggestion = suggestion;
      c.var.state.chats.save(chat);
      return suggestion;
    });
  suggesting.set(turn, work);
  return work.finally(() => suggesting.delete(turn));
}

/** The address of a text's sound, if it was ever spoken. */
function heard(c: Request, chat: Chat, text: string) {
  const speech = c.var.state.voices.find(coachOf(chat), aloud(c, text));
  return speech && toAudio(c, speech);
}

const say = (c: Request, chat: Chat, text: string) =>
  c.var.state.voices.say(coachOf(chat), aloud(c, text)).then((speech) => toAudio(c, speech));

const toAudio = (c: Request, { file, seconds }: Speech) => ({
  audio_url: tutorMediaIn(c)(`voices/${file}`),
  audio_duration: seconds,
});

/** The voices speak English only: they can't say a Chinese name. A helpline is said digit by digit. */
const aloud = (c: Request, text: string) =>
  text
    .replaceAll(`, ${inEnglish(c.var.student.realName)}`, '')
    .replace(/\b(?:11[09]|120|12355)\b/g, (number) => [...number].join(' '));

const done = <T>(value: T) => Promise.resolve(value);

/** What is ready in a moment; for the rest the app asks again. */
const soon = <T>(work: Promise<T>): Promise<T | undefined> =>
  Promise.race([
    work.catch((error) => {
      console.error(error);
      return undefined;
    }),
    new Promise<undefined>((resolve) => setTimeout(resolve, 800)),
  ]);
