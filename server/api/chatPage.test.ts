/** The page of a conversation on a real server, whose replies get lost, and with another tab open. */
import { type AxiosAdapter, AxiosError } from 'axios';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { http } from '@/base/http/Http';
import { spokenTool } from '@/base/spokenTool';
import { files } from '@/platform/files';
import { nav } from '@/platform/nav';
import { evaluateResult } from '@/speech';
import { goToChat, spokenPages } from '@/spoken';
import { createChat } from '@/spoken/api';
import { dataOf, startServer } from '../testing/server.ts';

const toast = vi.fn();
/**
 * Every dialog is answered with close at once; the tests read from the last call which dialog it
 * was.
 */
const ask = vi.fn(async (_: { title: string }) => 'close');
vi.mock('@/ui/toast', () => ({ toast: (text: string) => toast(text) }));
vi.mock('@/ui/CommonDialog', () => ({ showCommonDialog: ask }));
vi.mock('@/platform/player', () => ({ promptPlayer: { play: async () => {}, stop() {} } }));
vi.mock('@/base/http/upload', () => ({ hasArrived: async () => true }));

/** What the student says next. */
let spoken: string;
/**
 * Gives each recording its own address, because the server takes a turn with the same address as
 * the last one for a repeat. It also shows whether anything was recorded at all.
 */
let recordings = 0;
vi.mock('@/spoken/chat/SpokenToolSpeech', () => ({
  SpokenToolSpeech: class {
    recordStatus = 'idle';
    startBefore = async () => true;
    recordAndEvaluate = async (path: string) => {
      await files.write(path, 'a voice');
      recordings += 1;
      return evaluateResult.create({ refText: [spoken], audioUrl: `http://${recordings}` });
    };
  },
}));
const { ChatPageController } = await import('@/spoken/chat/ChatPageController');

/** The path whose requests fail, before the server has them or after. */
let broken: { path: string; arrives: boolean } | undefined;
/**
 * Breaks the path only while the work runs; the finally mends it even when the work fails.
 */
const breakOff = async (path: string, arrives: boolean, work: () => Promise<unknown>) => {
  broken = { path, arrives };
  await work().finally(() => {
    broken = undefined;
  });
};

let chatId: number;
beforeAll(async () => {
  await startServer();
  nav.register(spokenPages);
  spokenTool.provide(goToChat);
  const exchange = http.client.defaults.adapter as AxiosAdapter;
  // The page sees the same network error in both cases. With arrives set, the server has already
  // done its work and only the reply is lost; otherwise the request never reaches it.
  http.client.defaults.adapter = async (request) => {
    const isBroken = broken && request.url === broken.path;
    const reply = isBroken && !broken?.arrives ? undefined : await exchange(request);
    if (isBroken || !reply) throw new AxiosError('', AxiosError.ERR_NETWORK, request);
    return reply;
  };
});
// Clearing the calls keeps a dialog of an earlier test from passing for one of this test.
beforeEach(async () => {
  vi.clearAllMocks();
  chatId = await begin();
});

/**
 * Beginning again archives the student's earlier free talk if something was said in it; an
 * untouched one is simply handed back. The tests use this to end a talk behind the page's back.
 */
const begin = async () => {
  const { id } = await dataOf(createChat(0, 'freedom', new AbortController().signal));
  return id;
};

type Chat = InstanceType<typeof ChatPageController>;
const patient = { timeout: 50_000 };

/**
 * Each call makes a new controller for the same conversation, which is how a test gets a second
 * tab or a reload.
 */
async function open(): Promise<Chat> {
  const chat = new ChatPageController(nav.open(null, { args: { chatId } }));
  await vi.waitFor(() => expect(chat.load.data).toBeDefined(), patient);
  return chat;
}

async function speak(chat: Chat, text: string) {
  // The newest message comes first, and it must have settled before the student can speak.
  await vi.waitFor(() => expect(chat.messages[0]?.messageSendState).toBe('normal'), patient);
  spoken = text;
  await chat.startRecord();
}

/** What the student sees of their own words, the newest first. */
const said = ({ messages }: Chat) =>
  messages.flatMap(({ chatFrom, text, analysis, messageSendState }) =>
    chatFrom === 'myself' ? `${text || analysis?.refText[0]}: ${messageSendState}` : [],
  );

test('who speaks in a conversation that has ended elsewhere is led on', async () => {
  const chat = await open();
  await speak(chat, 'Music.');
  await begin();
  await speak(chat, 'Rock.');
  expect(said(chat)).toEqual(['Rock.: failed', 'Music.: normal']);
  expect(ask.mock.lastCall?.[0].title).toBe('本次对话已归档');
});

test('who begins anew, and never hears that it has worked, says nothing in vain', async () => {
  const chat = await open();
  await speak(chat, 'Music.');
  // The server has archived the old talk and begun a new one, but the page hears only an error.
  await breakOff('/stu/chat/start', true, () => chat.handleRestartChat());
  await vi.waitFor(() => expect(chat.result.data).toBeDefined());
  const before = recordings;
  await speak(chat, 'Rock.');
  expect(ask.mock.lastCall?.[0].title).toBe('本次对话已归档');
  // The count is unchanged: the page finds out before it records, so the student doesn't speak for
  // nothing.
  expect(recordings).toBe(before);
});

test('a sentence said anew joins a talk that has gone on in another tab', async () => {
  const [one, other] = [await open(), await open()];
  await speak(one, 'Music.');
  await other.load.refresh();
  await speak(other, 'Rock.');
  // This page still takes Music. for the last sentence, while the server has Rock. after it. The
  // server lets only the last turn be replaced, so Dogs. fails at first and, sent again, becomes
  // the third round.
  await one.revert();
  await speak(one, 'Dogs.');
  expect(said(one)).toEqual(['Dogs.: failed', 'Rock.: normal', 'Music.: normal']);
  const [message] = one.messages;
  if (message) await one.sendAgain(message);
  expect([said(await open()), one.round]).toEqual([
    ['Dogs.: normal', 'Rock.: normal', 'Music.: normal'],
    3,
  ]);
});

test('what was taken back never comes between the coach and the student', async () => {
  const sending = '/stu/chatRecord/create';
  const chat = await open();
  // The server stores Music. although the page believes it failed; Rock., said in its place, never
  // gets there. A page opened afterwards must show Rock. alone, and Dogs. must then take that one
  // round.
  await breakOff(sending, true, () => speak(chat, 'Music.'));
  await chat.revert();
  await breakOff(sending, false, () => speak(chat, 'Rock.'));
  const later = await open();
  expect([said(later), later.round]).toEqual([['Rock.: failed'], 1]);
  await later.revert();
  await speak(later, 'Dogs.');
  expect([said(later), later.round]).toEqual([['Dogs.: normal'], 1]);
});
