/*
 * Holds whole conversations with the coach over the server's routes, as the app would: start a
 * chat, fetch the opening, send a turn, fetch the answer, then ask for voices, hints, translations
 * and suggestions. The tests share one data folder, one server and the token of whoever signed in
 * last, so their order matters. The later ones cover repeated and lost requests, a restart of the
 * server, conversations that have ended, other students' conversations and a failing disk.
 */
import { mkdirSync, mkdtempSync, rmdirSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { beforeAll, expect, test, vi } from 'vitest';
import { md5Hex } from '@/base/md5';
import { createServer } from '../app.ts';

/**
 * Kept apart from the server, so that a second server can be started on the same folder.
 */
const data = mkdtempSync(join(tmpdir(), 'chats-'));
let server = createServer({ data });
/**
 * Every request reads this when it is sent, so a new sign-in changes who asks from then on.
 */
let token: string;

interface Message {
  id: number;
  /**
   * Zero for the coach, the student's uid otherwise.
   */
  send_uid: number;
  content: { text: string; audio_url?: string; translation?: string; hints?: { text: string }[] };
  is_over?: boolean;
  helpline?: string;
  title?: string;
}

/** A request as the app sends it: with a form, as JSON, or with a query. */
async function ask<T>(path: string, form?: Record<string, unknown>, json = false) {
  // A form carries text only, so each value becomes a string. A turn goes as JSON instead, which
  // keeps its analysis an object. Without a form the request is a GET.
  const texts = Object.entries(form ?? {}).map(([key, value]) => [key, String(value)]);
  const body = json ? JSON.stringify(form) : new URLSearchParams(texts);
  const headers = { 'Author-Token': token };
  const reply = await server.request(path, form ? { method: 'POST', body, headers } : { headers });
  return (await reply.json()) as { code: number; msg: string; data: T };
}

async function signIn(account = '13800000001') {
  const form = { account, pwd: md5Hex('abc123'), login_type: 'mixed' };
  token = (await ask<{ token: string }>('/uc/session/login', form)).data.token;
}

/**
 * Type 1 is a unit, 2 a free talk and 3 a topic; the default is the topic about pets and animals.
 */
const start = async (content_type = 3, content_id = 2) =>
  (await ask<{ id: number }>('/stu/chat/start', { content_id, content_type })).data.id;

let recordings = 0;
/**
 * A new address for each call makes each a new turn. A test that wants a repeat passes its own
 * record_url, and one that replaces a turn passes record_id; both override what stands here.
 */
const send = (chat_id: number, text: string, more = {}) => {
  recordings += 1;
  const record_url = `http://localhost/${recordings}.wav`;
  const analysis = { score: 80, waveTime: 3000, words: text.split(' ') };
  const turn = { chat_id, text, record_url, analysis, audio_duration: 3, ...more };
  return ask<Message>('/stu/chatRecord/create', turn, true);
};

/**
 * Record 0 asks for the opening. Otherwise the id is that of the student's message, and its answer
 * comes back.
 */
async function hear(chat_id: number, record_id: number) {
  const { data } = await ask<{ is_finish: boolean; list: Message[] }>('/stu/chatRecord/getReply', {
    chat_id,
    record_id,
  });
  expect(data.list).toHaveLength(1);
  return data.list[0] as Message;
}

/** Asks for a part of a message until it is there, which takes a busy machine its time. */
function fetchField(field: string, record_id: number) {
  const path = `/stu/chatRecord/getContentField?field=${field}&record_id=${record_id}`;
  // The server answers as unfinished when the work takes longer than 800 milliseconds. That gives
  // false here, and waitUntil asks again until it gets the content.
  return vi.waitUntil(
    async () => {
      const { data } = await ask<{ is_finish: boolean; content: Record<string, unknown> }>(path);
      return data.is_finish && data.content;
    },
    { timeout: 50_000, interval: 100 },
  );
}

beforeAll(() => signIn());

test('a whole conversation: the coach takes up what was said, and everything counts', async () => {
  // Chosen before the start, because a conversation takes its coach when it is created.
  await ask('/uc/account/setsetting', { key: 'stu_chat_voice', value: 4 });
  const id = await start();
  const opening = await hear(id, 0);
  expect(opening.content.text).toContain("I'm Angus");
  // Each pattern looks for a word taken from what was said and, in most rows, for the question
  // that follows.
  const talk: [said: string, taken: RegExp][] = [
    ['Yes, a brown puppy.', /dog.*name\?/i],
    ['We call her Biscuit because she ate ten of them.', /Biscuit.*like to do\?/],
    ['She always steal my left sock at night.', /nobody is angry.*near your home/],
    ['There are many birds.', /Birds.*wild animal/],
    ['I saw a sleepy panda in Chengdu.', /panda.*one day/i],
    ["I'd sleep in our garden.", /my mouse/],
  ];
  for (const [said, taken] of talk) {
    const { data } = await send(id, said);
    const { content } = await hear(id, data.id);
    // The sentence stands before the answer so that a failure shows which turn it was.
    expect(`${said} → ${content.text}`).toMatch(taken);
  }

  const header = await ask(`/stu/chat/get?id=${id}`);
  expect(header.data).toMatchObject({
    round: 6,
    avg_score: '80',
    // 38 words in 18 seconds.
    speak_speed: 126,
    voice: { nickname: 'Angus' },
  });
  // Thirteen messages, the opening and six pairs, don't fit on a page of ten. The second request
  // passes the oldest id it has seen and gets the remaining three.
  const first = await ask<{ data: Message[] }>(
    `/stu/chatRecord/list?chat_id=${id}&last_id=0&order_sort=desc&page_size=10`,
  );
  const oldest = first.data.data.at(-1)?.id;
  const rest = await ask<{ data: Message[] }>(
    `/stu/chatRecord/list?chat_id=${id}&last_id=${oldest}&order_sort=desc&page_size=10`,
  );
  const messages = [...first.data.data, ...rest.data.data].reverse();
  // Oldest first, the coach has the even places and the student the odd ones, so no message is
  // missing or doubled where the pages meet.
  expect(messages.map(({ send_uid }) => send_uid > 0)).toEqual(
    [...Array(13)].map((_, at) => at % 2 === 1),
  );
  const history = await ask('/stu/chat/history?page=1&limit=20');
  expect(history.data).toMatchObject({
    data: [{ id, round: 6, topic: { topic_name: '宠物与动物' } }],
  });
  const stats = await ask('/stu/spoken/statsV1');
  expect(stats.data).toMatchObject({ finish_chat_total: 6, current_coach: { nickname: 'Angus' } });
  const topics = await ask('/stu/spoken/topicStats');
  const pets = { topic_name: '宠物与动物', chat_id: 0, last_round: true };
  expect(topics.data).toMatchObject({
    topic_list: expect.arrayContaining([expect.objectContaining(pets)]),
  });
});

test('what the app asks for arrives: voices, translations, hints, suggestions', async () => {
  const id = await start(1, 4102);
  const { id: opening } = await hear(id, 0);
  const { hints } = await fetchField('hints', opening);
  expect(hints).toHaveLength(3);
  expect(await fetchField('translation', opening)).toMatchObject({
    translation: expect.stringContaining('林小满'),
  });
  const { data } = await send(id, 'Every day my mother wake me up and I eat a egg.');
  expect(await fetchField('suggest', data.id)).toMatchObject({
    suggest: { sentences: [{ text: 'Every day my mother wakes me up and I eat an egg.' }] },
  });
  // The sound of a suggested sentence can be asked for only after the suggestion itself has been
  // made, which the request above has seen to.
  for (const [field, record] of [
    ['audio_url', opening],
    ['hints.2.audio_url', opening],
    ['audio_url', data.id],
    ['suggest.sentences.0.audio_url', data.id],
  ] as const) {
    const { audio_url } = await fetchField(field, record);
    const sound = await server.request(String(audio_url));
    expect([field, sound.headers.get('Content-Type')]).toEqual([field, 'audio/mpeg']);
  }
  // For a serious matter the translation comes with the message itself, without a request for the
  // field.
  const serious = await send(id, 'My father beats me.');
  const { content, helpline } = await hear(id, serious.data.id);
  expect([helpline, content.translation]).toEqual(['12355', expect.stringContaining('12355')]);
  // There are three hints, so number 7 names no text and is refused rather than reported as
  // unfinished.
  const missing = `/stu/chatRecord/getContentField?field=hints.7.audio_url&record_id=${opening}`;
  expect(await ask(missing)).toMatchObject({ code: 1 });
});

test('one turn stays one turn, however careless the app is', async () => {
  const id = await start(3, 7);
  // Nothing has been said yet and the coach is the same, so the first conversation is handed back.
  expect(await start(3, 7), 'a second tap').toBe(id);
  const [one, other] = await Promise.all([hear(id, 0), hear(id, 0)]);
  expect(one).toEqual(other);

  // The reply to the first was lost: the app sends the same recording again.
  const record_url = 'http://localhost/same.wav';
  const [sent] = await Promise.all([1, 2].map(() => send(id, 'I love rock.', { record_url })));
  const turn = sent?.data.id as number;
  const answers = await Promise.all([hear(id, turn), hear(id, turn), hear(id, turn)]);
  expect(new Set(answers.map(({ content }) => content.text)).size).toBe(1);
  // The repeat is recognised by its recording even after the coach has answered, and gives the
  // same id.
  expect((await send(id, 'I love rock.', { record_url })).data.id).toBe(turn);
  const rounds = async () => (await ask<{ round: number }>(`/stu/chat/get?id=${id}`)).data.round;
  expect(await rounds()).toBe(1);

  // Taken back and said anew.
  const again = await send(id, 'I like quiet piano music.', { record_id: turn });
  expect((await hear(id, again.data.id)).content.text).not.toBe(answers[0]?.content.text);
  expect(await rounds()).toBe(1);

  // The app never heard that this was stored, so the student speaks again.
  await send(id, 'On the bus with my sister.');
  // The sentence before has no answer yet, so this one takes its place even without a record_id,
  // and the rounds go from one to two, not three.
  const next = await send(id, 'In the kitchen with my sister.');
  expect(next.data.content.text).toContain('kitchen');
  expect(await rounds()).toBe(2);
  // The first turn is no longer the last one, and only the last can be replaced.
  expect(await send(id, 'Too late.', { record_id: turn })).toMatchObject({ code: 1 });

  // Nothing is forgotten when the server starts anew.
  server = createServer({ data });
  expect(await rounds()).toBe(2);
});

test('the app learns when the subject changes, when to call for help, and when all is said', async () => {
  const id = await start(3, 1);
  // What is told lists only the marks expected with the answer. A goodbye that was recognised with
  // a sureness of 0.4 ends nothing, while one with 0.9 does.
  const talk: [said: string, told: Partial<Message>, more?: object][] = [
    ['My dad sings a lot.', {}],
    ["Let's talk about games.", { title: '游戏' }],
    ['I play cards.', {}],
    ['Goodbye!', {}, { sureness: 0.4 }],
    ['My father beats me.', { helpline: '12355' }],
    ['Goodbye!', { is_over: true }, { sureness: 0.9 }],
  ];
  await hear(id, 0);
  for (const [said, told, more] of talk) {
    const { is_over, helpline, title } = await hear(id, (await send(id, said, more)).data.id);
    // The comparison treats an undefined field as a missing one, so an empty object means that
    // none of the three marks came.
    expect([said, { is_over, helpline, title }]).toEqual([said, told]);
  }
  expect((await ask(`/stu/chat/get?id=${id}`)).data).toMatchObject({ title: '游戏' });
});

test('whoever opens a unit again to talk about it keeps what the study tab has counted', async () => {
  const id = await start(1, 4103);
  await hear(id, 0);
  for (const said of ['I like noodles.', 'Goodbye!']) {
    await hear(id, (await send(id, said)).data.id);
  }
  // After the goodbye a new, empty conversation begins for the same unit, yet the tab must still
  // show the two rounds of the old one.
  expect(await start(1, 4103)).not.toBe(id);
  const tab = await ask<{ detail: { icon_list: object[] } }>('/stu/syncAi/index?unit_id=4103');
  expect(tab.data.detail.icon_list.at(-1)).toMatchObject({ finish: 2 });
});

test('an ended conversation takes no more, and nobody gets into that of another student', async () => {
  const id = await start(3, 9);
  // Twelve rounds use up the limit, so the next sentence is refused.
  for (let turn = 0; turn < 12; turn++) {
    await hear(id, (await send(id, "I don't know.")).data.id);
  }
  expect(await send(id, 'One more!')).toMatchObject({ code: 1 });
  const free = await start(2, 0);
  await send(free, 'Music!');
  // Something was said in the first free talk, so a second start opens another one and archives
  // the first, which then has status 2.
  const next = await start(2, 0);
  expect(next).not.toBe(free);
  expect(await send(free, 'Hello?'), 'archived').toMatchObject({ code: 1 });
  expect(await ask(`/stu/chat/get?id=${free}`)).toMatchObject({ data: { status: 2 } });
  expect(await ask('/stu/chat/start', { content_id: 99, content_type: 1 })).toMatchObject({
    code: 1,
  });

  const record = (await send(next, 'My secret.')).data.id;
  // From here on the requests come from another student, in the test after this one too.
  await signIn('13800000005');
  for (const path of [
    `/stu/chat/get?id=${next}`,
    `/stu/chatRecord/list?chat_id=${next}`,
    `/stu/chatRecord/getContentField?field=audio_url&record_id=${record}`,
  ]) {
    // The path is compared along with the code only to name the request that fails.
    expect([path, (await ask(path)).code]).toEqual([path, 1]);
  }
  expect(await send(next, 'Hi!')).toMatchObject({ code: 1 });
  const own = await start(2, 0);
  // The conversation is the student's own but the record belongs to another one, which the server
  // reads from the id: all but its last three digits are the chat's number.
  expect(await ask('/stu/chatRecord/getReply', { chat_id: own, record_id: record })).toMatchObject({
    code: 1,
  });
});

test('a full disk ends no conversation in whose place none can begin', async () => {
  const id = await start(2, 0);
  await send(id, 'Music!');
  // Nothing can be written where the next one would lie.
  const next = join(data, 'chats', `${id + 1}.json.new`);
  // A folder with the name of the file to be written makes the write fail.
  mkdirSync(next);
  // Sent without the helper, which would read the reply as JSON; what comes back from the failed
  // start doesn't matter here.
  await server.request('/stu/chat/start', {
    method: 'POST',
    body: new URLSearchParams({ content_id: '0', content_type: '2' }),
    headers: { 'Author-Token': token },
  });
  rmdirSync(next);
  // The server creates the new conversation before it archives the old one, so a start that fails
  // halfway leaves the old one open for more.
  expect(await send(id, 'Rock!')).toMatchObject({ code: 0 });
});
