/*
 * Follows a photo through cutting, upload, reading and the dialogs, with the real controller,
 * `readEssay` and navigator. Pictures are stood for by their names, so a name can be traced from
 * `cropImage` to the upload and the address asked for. Requests wait in `asked` until a test
 * answers them, and dialogs wait as routes on top until a test closes them with a choice.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type Envelope, http } from '@/base/http/Http';
import { nav, type Route } from '@/platform/nav';
import { OcrController } from './OcrController';

/**
 * Hoisted, because the mock's factory hands over this very function and may run before ordinary
 * constants exist.
 */
const uploadFile = vi.hoisted(() => vi.fn());
const said = vi.hoisted(() => [] as string[]);
vi.mock('@/base/http/upload', () => ({ uploadFile }));
vi.mock('@/platform/files', () => ({ files: { blob: async (path: string) => path } }));
vi.mock('./changePicture', () => ({ changePicture: (name: string) => name }));
vi.mock('./pictures', () => ({
  savePicture: async (name: string) => name,
  deletePictures: async () => {},
}));
vi.mock('./WritingExamples', () => ({ openExamples() {} }));
vi.mock('../CommonDialog', () => ({
  showCommonDialog({ content }: { content: string }) {
    // Keeps the text; the route opened next gives the choice it is closed with as the dialog's
    // answer.
    said.push(content);
    return nav.open(null, { layer: 'dialog' }).result;
  },
}));
vi.stubGlobal('location', new URL('http://localhost/'));

/**
 * Gives pending promise chains 5 ms to run up to the next request or dialog.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 5));
const photo = (name: string) => [name, { x: 0, y: 0, width: 100, height: 100 }] as const;

/** The requests for a text, each with the way to answer it. */
let asked: { address: string; answer: (reply: Envelope) => Promise<unknown> }[];
let page: Route<string>;
let tool: OcrController;

beforeEach(() => {
  asked = [];
  // Emptied in place, since the dialog mock writes to this same array.
  said.length = 0;
  uploadFile.mockReset().mockImplementation(async (path) => `http://storage/${path}`);
  // Nothing goes over the network: each request stays open until its `answer` is called, which
  // also waits for what follows.
  http.client.defaults.adapter = (config) =>
    new Promise((resolve) => {
      const address = new URLSearchParams(config.data).get('pic_path') ?? '';
      const answer = (data: Envelope) => {
        resolve({ data, status: 200, statusText: '', headers: {}, config });
        return settled();
      };
      asked.push({ address, answer });
    });
  page = nav.open(null);
  tool = page.controller(OcrController);
});

afterEach(() => page.close());

// An undefined choice is a dialog closed without an answer. The last row ends in 'reading' because
// the second request is never answered.
it.each<[what: string, reply: Envelope, says: string, choice: string | undefined, then: string]>([
  ['a picture of a cat', { code: 0, data: '' }, '未识别到内容，请重新拍摄', 'confirm', 'camera'],
  ['blank paper', { code: 0, data: ' \n' }, '未识别到内容，请重新拍摄', undefined, 'crop'],
  [
    'no network',
    { code: -1, msg: '网络异常' },
    '网络异常\n未识别到内容，请重新拍摄',
    undefined,
    'crop',
  ],
  ['a broken reply', { code: 0, data: 1 }, '识别图片失败，请重新识别', 'cancel', 'camera'],
  ['a broken reply', { code: 0, data: 1 }, '识别图片失败，请重新识别', 'confirm', 'reading'],
])('%s is talked about', async (_, reply, says, choice, then) => {
  void tool.cropImage(...photo('a.jpg'));
  await settled();
  await asked[0]?.answer(reply);
  expect(said).toEqual([says]);
  nav.top?.close(choice);
  await settled();
  expect(tool.view.kind).toBe(then);
  expect(page.isOpen).toBe(true);
});

it('what has arrived is read again without a second upload, what has not is uploaded again', async () => {
  // The first upload fails, the second gives no http address, and the third falls back to the
  // usual mock. That makes two dialogs to confirm, hence the loop below.
  uploadFile.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce('nowhere');
  void tool.cropImage(...photo('a.jpg'));
  for (const _ of [1, 2]) {
    await settled();
    nav.top?.close('confirm');
  }
  await settled();
  // A number instead of a text asks for another reading: the address is used again, so there are
  // three uploads but two requests.
  await asked[0]?.answer({ code: 0, data: 1 });
  nav.top?.close('confirm');
  await settled();
  await asked[1]?.answer({ code: 0, data: 'My dog' });
  expect(uploadFile.mock.calls.map(([path]) => path)).toEqual(['a.jpg', 'a.jpg', 'a.jpg']);
  expect(asked.map(({ address }) => address)).toEqual(Array(2).fill('http://storage/a.jpg'));
  expect(await page.result).toBe('My dog');
});

it('a text that comes too late is that of no other photo, and opens nothing', async () => {
  void tool.cropImage(...photo('a.jpg'));
  await settled();
  // Leaving the view aborts the reading of a.jpg, whose request stays in `asked` as the first.
  tool.show({ kind: 'camera' });
  void tool.cropImage(...photo('b.jpg'));
  await settled();
  await asked[0]?.answer({ code: 0, data: 'the old text' });
  expect(tool.view).toMatchObject({ kind: 'reading', picture: 'b.jpg' });
  page.close();
  // Blank paper would open a dialog if the page were still there.
  await asked[1]?.answer({ code: 0, data: '' });
  expect(await page.result).toBeUndefined();
  expect(said).toEqual([]);
});
