/*
 * Drives `Uploads` with a small session and a mocked server, and checks two things after each
 * reply: the outcome that the page gets, and whether the stored answers still exist. `send` gives
 * raw replies, which pass through the real `delivery` codec, so its defaults are tested too. The
 * mocks are shared by all tests; `send` alone is reset before each. The later tests step into the
 * middle of an upload, to join it, sign out or read the file.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { anything, type Codec } from '@/base/codec';
import type { QuestionModule } from '@/base/modules';
import { loginDataManager } from '@/base/stores';
import { openFiles } from '@/platform/files';
import { Session, type SessionItem } from '../Session';

import { delivery, Uploads } from './upload';

/**
 * The least that a session needs here: no media, no slots, and a progress that writes nothing but
 * `recordingUrl`.
 */
class Paper extends Session {
  recordingUrl = '';
  readonly mediaOf = () => undefined;
  protected readonly typeOf = () => ({ item: anything as Codec<SessionItem>, slots: () => [] });
  protected readonly progress = {
    write: () => this.recordingUrl,
    read: () => ({ startTime: 0, curPageIndex: 1, itemList: [] }),
  };

  constructor(moduleType: QuestionModule) {
    // The id is always 5, so two papers of one module type share an identity, which the test of
    // joining relies on.
    const uniqueIdentify = `${moduleType}_5`;
    super({ uniqueIdentify, moduleType, moduleId: 5, title: 'Unit 1' }, [], '/support');
  }
}

const send = vi.fn();
const uploadRecordings = vi.fn();
const delivered = vi.fn();
const uploads = new Uploads<Paper>({
  uploadRecordings,
  // A failed reply carries no data. A bare `{ code: 0 }` is still read by the codec: the level
  // becomes 2 and the record id 0, so the outcome is "leave".
  send: async () => {
    const reply = await send();
    return { ...reply, data: reply.code ? undefined : delivery.read(reply.data) };
  },
  delivered,
});
/**
 * Stored at once, so that a missing file afterwards means that the upload deleted it.
 */
const finishedPaper = async (moduleType: QuestionModule = 'paper') => {
  const paper = new Paper(moduleType);
  await paper.store();
  return paper;
};

beforeAll(openFiles);
// `mockReset` returns the mock, and Vitest would call a function returned from this hook as a
// clean-up. `void` prevents that call of `send`.
beforeEach(() => void send.mockReset());

// A level of 1 leads to "redo" for the mentor module only: the paper in the first row has the same
// level and still gets its report.
it.each([
  ['a report', 'paper', { code: 0, data: { exam_paper_record_id: 9, score_level: 1 } }, 'report'],
  ['a good homework', 'mentorExam', { code: 0, data: { home_study_id: 9 } }, 'report'],
  ['a homework to do again', 'mentorExam', { code: 0, data: { score_level: 1, score: 3 } }, 'redo'],
  [
    'numbers as text',
    'mentorExam',
    { code: 0, data: { home_study_id: '9', score_level: '2' } },
    'report',
  ],
  ['a success without a word', 'paper', { code: 0 }, 'leave'],
  ['a withdrawn paper', 'paper', { code: 6011001, msg: '试卷已撤回' }, 'leave'],
] as const)('%s: the answers have done their work', async (_, module, reply, next) => {
  const paper = await finishedPaper(module);
  send.mockResolvedValue(reply);
  expect(await uploads.start(paper)).toMatchObject({ next });
  expect(paper.file.exists).toBe(false);
});

it('nothing brings submitted answers back, and refused ones stay', async () => {
  const paper = await finishedPaper();
  // Code -1 counts as trouble on the way, so the outcome is "leave" and the answers stay for
  // another try.
  send.mockResolvedValueOnce({ code: -1, msg: '网络异常，请检查网络设置后重试' });
  expect(await uploads.start(paper)).toEqual({
    next: 'leave',
    msg: '网络异常，请检查网络设置后重试',
  });
  expect(paper.file.exists).toBe(true);

  // Code 1 is neither success, trouble nor a withdrawal, which makes it a refusal. The file stays
  // here as well.
  send.mockResolvedValueOnce({ code: 1, msg: '答案和试卷对不上' });
  expect(await uploads.start(paper)).toEqual({ next: 'refused', msg: '答案和试卷对不上' });
  expect(paper.file.exists).toBe(true);

  send.mockResolvedValueOnce({ code: 0, data: { exam_paper_record_id: 9 } });
  expect(await uploads.start(paper)).toEqual({ next: 'report', recordId: 9 });
  // A late `store()`, as from a page that is still open, must not write the file again after a
  // success.
  await paper.store();
  expect(paper.file.exists).toBe(false);
});

it('a full device that deletes nothing hides no answer of the server', async () => {
  // Were this error to escape from the deletion, `start` would catch it and show its general
  // failure message instead of the server's words.
  const full = vi.spyOn(IDBObjectStore.prototype, 'delete').mockImplementation(() => {
    throw new DOMException('', 'QuotaExceededError');
  });
  send.mockResolvedValue({ code: 6011001, msg: '试卷已撤回' });
  expect(await uploads.start(await finishedPaper())).toEqual({ next: 'leave', msg: '试卷已撤回' });
  full.mockRestore();
});

it('whoever comes back during the upload joins it', async () => {
  const paper = await finishedPaper();
  // The promise below puts its `resolve` here as soon as it is constructed, so the test decides
  // when the reply comes.
  let answer = (_reply: unknown) => {};
  send.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const first = uploads.start(paper);
  const again = new Paper('paper');
  // The upload is found by identity and gives back the first object, not the one that has just
  // been made.
  expect(uploads.of(again.uniqueIdentify)).toBe(paper);
  const second = uploads.start(again);
  answer({ code: 500, msg: '服务器忙' });
  expect(await second).toEqual(await first);
  expect(send).toHaveBeenCalledTimes(1);
  // The entry is removed before the outcome settles, so nothing is under way once it has been
  // awaited.
  expect(uploads.of(again.uniqueIdentify)).toBe(undefined);
});

it('a sign-out during the upload keeps the answers from the next student, and on the device', async () => {
  const paper = await finishedPaper();
  // `start` took the signal before this sign-out, so `submit` throws before it sends. The failure
  // message that follows is then blanked, because the signal is aborted.
  uploadRecordings.mockImplementationOnce(async () => loginDataManager.logout());
  expect(await uploads.start(paper)).toEqual({ next: 'leave', msg: '' });
  expect(send).not.toHaveBeenCalled();
  expect(paper.file.exists).toBe(true);
});

it('answers that arrive after a sign-out are no news for the next student', async () => {
  const paper = await finishedPaper();
  // Earlier successes have called this mock, and their calls would spoil the last check.
  delivered.mockReset();
  send.mockImplementationOnce(async () => {
    loginDataManager.logout();
    return { code: 0 };
  });
  expect(await uploads.start(paper)).toEqual({ next: 'leave', msg: '' });
  // The server has the answers by now, so the file goes despite the sign-out.
  expect(paper.file.exists).toBe(false);
  expect(delivered).not.toHaveBeenCalled();
});

it('an app that is closed before the reply comes knows where the recordings lie', async () => {
  const paper = await finishedPaper();
  uploadRecordings.mockImplementationOnce(async () => {
    paper.recordingUrl = 'https://storage/1.wav';
  });
  // Read while sending, since the success that follows deletes the file. It holds the address only
  // if the session is stored between the recordings and the answers.
  let saved: string | undefined;
  send.mockImplementationOnce(async () => {
    saved = await paper.file.read();
    return { code: 0 };
  });
  await uploads.start(paper);
  expect(saved).toContain(paper.recordingUrl);
});
