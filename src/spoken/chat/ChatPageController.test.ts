import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { files } from '@/platform/files';
import type { Route } from '@/platform/nav';
import { Navigator } from '@/platform/nav/Navigator';
import { evaluateResult } from '@/speech';
import type { MessageRecord } from '../api';
import { recordingFolder } from '../recordingFolder';

const toast = vi.fn();
const showCommonDialog = vi.fn(async () => 'close');
vi.mock('@/ui/toast', () => ({ toast: (text: string) => toast(text) }));
vi.mock('@/ui/CommonDialog', () => ({ showCommonDialog }));
vi.mock('@/platform/player', () => ({ promptPlayer: { play: async () => {}, stop() {} } }));

const uploadFile = vi.fn();
vi.mock('@/base/http/upload', () => ({ uploadFile, hasArrived: async () => true }));

/** What the student says next, and where the recording lies. */
let spoken: string;
let audioUrl: string;
/** Whether the scores come in time. */
let isScored: boolean;
vi.mock('./SpokenToolSpeech', () => ({
  SpokenToolSpeech: class {
    recordStatus = 'idle';
    startBefore = async () => true;
    evaluate = async () => evaluateResult.create({ refText: [spoken], audioUrl });
    recordAndEvaluate = async (path: string) => {
      await files.keep(path, new Blob(['a voice']));
      return isScored ? this.evaluate() : undefined;
    };
  },
}));

/** The server's conversation, the newest message first, and what it was asked to do. */
let stored: MessageRecord[];
let usableRound: number;
let isDown: boolean;
/** What the coach waits for before an answer. */
let thinking: Promise<void>;
const sent = vi.fn();
const asked = vi.fn();
const success = <T>(data: T) => ({ code: 0, msg: '', data });
vi.mock('../api', async (load) => {
  const api = await load<typeof import('../api')>();
  return {
    ...api,
    requestChat: async () => success({ chatType: 'freedom', usableRound }),
    requestMessages: async () => success(stored),
    sendMessage: async (_: number, { refText }: { refText: string[] }, recordId?: number) => {
      sent(refText[0], recordId);
      return isDown ? { code: -1, msg: 'down' } : success(say(refText[0], 1));
    },
    getReply: async (_: number, recordId: number) => {
      asked(recordId);
      await thinking;
      return success({ isFinish: true, list: [say(`answer to ${recordId}`, 0)] });
    },
    getContentField: async () => success({ isFinish: true, list: [] }),
  };
});
const { messageContent, messageRecord } = await import('../api');
const { ChatPageController } = await import('./ChatPageController');
const { keepUnsent } = await import('./unsent');

let ids: number;
const say = (text = '', sendUid = 0, audioUrl = 'http://voice') =>
  messageRecord.create({
    id: ++ids,
    sendUid,
    content: messageContent.create({ text, audioUrl, recordUrl: `http://${ids}` }),
  });

let page: Route;
async function open(state = 'normal') {
  page = new Navigator().open(null, { args: { chatId: 5 } });
  const chat = new ChatPageController(page);
  await vi.waitFor(() => expect(chat.load.data).toBeDefined());
  await vi.waitFor(() => expect(chat.messages[0]?.messageSendState).toBe(state));
  return chat;
}
const speak = (chat: Awaited<ReturnType<typeof open>>, text: string) => {
  spoken = text;
  return chat.startRecord();
};
const texts = ({ messages }: Awaited<ReturnType<typeof open>>) => messages.map(({ text }) => text);

beforeEach(() => {
  vi.clearAllMocks();
  [ids, stored, usableRound, isDown, thinking] = [0, [], 10, false, Promise.resolve()];
  isScored = true;
  audioUrl = 'http://recording';
});

it('lets the coach begin, and speaks in turns from then on', async () => {
  const chat = await open();
  expect([texts(chat), chat.showRecordBar]).toEqual([['answer to 0'], true]);
  let answer = () => {};
  thinking = new Promise((resolve) => {
    answer = resolve;
  });
  const turn = speak(chat, 'Hello');
  await vi.waitFor(() => expect(asked).toHaveBeenCalledWith(2));
  await speak(chat, 'Me too');
  answer();
  await turn;
  expect(toast.mock.calls).toEqual([['需教练回复后才可继续录音']]);
  expect(texts(chat)).toEqual(['answer to 2', 'Hello', 'answer to 0']);
});

it.each(['***', undefined])('sends nothing when %s was heard', async (heard) => {
  const chat = await open();
  await speak(chat, heard as string);
  expect(toast).toHaveBeenCalledWith('未检测到语音');
  expect(sent).not.toHaveBeenCalled();
});

it('sends a sentence that failed once more, and only once', async () => {
  const chat = await open();
  isDown = true;
  await speak(chat, 'Hello');
  expect(chat.messages[0]?.messageSendState).toBe('failed');
  isDown = false;
  const [message] = chat.messages;
  if (message)
    await Promise.all([chat.conversation.sendAgain(message), chat.conversation.sendAgain(message)]);
  expect(sent).toHaveBeenCalledTimes(2);
  expect(texts(chat)).toEqual(['answer to 2', 'Hello', 'answer to 0']);
});

it.each(['roomy', 'full'])(
  'on a %s device, a sentence that wasn’t scored is offered again, or taken back',
  async (device) => {
    const put = vi.spyOn(IDBObjectStore.prototype, 'put');
    onTestFinished(() => put.mockRestore());
    if (device === 'full') {
      put.mockImplementation(() => {
        throw new DOMException('', 'QuotaExceededError');
      });
    }
    const chat = await open();
    isScored = false;
    for (const text of ['Hi', 'Hello']) {
      await speak(chat, text);
      expect(chat.messages[0]?.messageSendState).toBe('failed');
      if (text === 'Hi') await chat.revert();
    }
    await chat.conversation.goOn();
    expect(sent.mock.calls).toEqual([['Hello', undefined]]);
    expect(texts(chat)).toEqual(['answer to 2', 'Hello', 'answer to 0']);
    expect(chat.round).toBe(1);
  },
);

it('sends nothing after its page has closed that the student may take back on the next one', async () => {
  stored = [say('Hi')];
  const before = await open();
  let arrive = (_: string) => {};
  uploadFile.mockReturnValueOnce(
    new Promise((resolve) => {
      arrive = resolve;
    }),
  );
  audioUrl = '';
  const leaving = speak(before, 'Hello');
  await vi.waitFor(() => expect(uploadFile).toHaveBeenCalled());
  page.close();

  const chat = await open('failed');
  await chat.revert();
  audioUrl = 'http://recording';
  await speak(chat, 'Good morning');
  arrive('http://late');
  await leaving;
  expect(sent.mock.calls).toEqual([['Good morning', undefined]]);
});

it('puts what is said again in the place of what was taken back', async () => {
  usableRound = 1;
  const chat = await open();
  await speak(chat, 'Hello');
  await Promise.all([chat.revert(), chat.revert()]);
  expect(texts(chat)).toEqual(['answer to 0']);
  isDown = true;
  await speak(chat, 'Hullo');
  await chat.revert();
  isDown = false;
  await speak(chat, 'Good morning');
  expect(sent.mock.calls).toEqual([
    ['Hello', undefined],
    ['Hullo', 2],
    ['Good morning', 2],
  ]);
  expect(texts(chat)).toHaveLength(3);
  expect(showCommonDialog).not.toHaveBeenCalled();
  await speak(chat, 'One more');
  expect(showCommonDialog).toHaveBeenCalledWith(
    expect.objectContaining({ title: '彩蛋在此！' }),
    expect.anything(),
  );
});

it('asks for the answer that the student didn’t wait for', async () => {
  const [first, mine, silent] = [say('Hi'), say('Hello', 1), say('How are you?', 0, '')];
  stored = [silent, mine, first];
  const chat = await open();
  expect([texts(chat), chat.showRecordBar]).toEqual([['Hello', 'Hi'], false]);
  expect(asked).not.toHaveBeenCalled();
  await chat.handleContinueChat();
  expect(asked.mock.calls).toEqual([[mine.id]]);
  expect(texts(chat)).toEqual(['answer to 2', 'Hello', 'Hi']);
});

const fine = 'http://fine';
it.each([
  [
    'after what was said last',
    undefined,
    fine,
    ['', 'How are you?', 'Hello', 'Hi'],
    [['Fine', undefined]],
  ],
  ['in the place of what was taken back', 2, fine, ['', 'Hi'], [['Fine', 2]]],
  [
    'not at all, when only the reply was lost',
    undefined,
    'http://2',
    ['How are you?', 'Hello', 'Hi'],
    [],
  ],
])('offers what never arrived %s', async (_, replacedId, audioUrl, shown, sentences) => {
  stored = [say('Hi'), say('Hello', 1), say('How are you?')].reverse();
  const analysis = evaluateResult.create({ refText: ['Fine'], audioUrl });
  await keepUnsent(5, { recording: `${recordingFolder}/1.wav`, replacedId, analysis });
  const chat = new ChatPageController(new Navigator().open(null, { args: { chatId: 5 } }));
  await vi.waitFor(() => expect(chat.load.data).toBeDefined());
  expect(texts(chat)).toEqual(shown);
  await chat.handleContinueChat();
  expect(sent.mock.calls).toEqual(sentences);
});
