/*
 * Drives the controller through a real navigator and a real store for the unfinished essay, while
 * the server, the dialog and the toast are mocks. `answer` plays the student at the dialogs:
 * "confirm" and "cancel" are queued in the order in which the questions come. The cases follow an
 * essay through refusal, leaving, going back during the submission, and a correction that can't be
 * had.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Navigator } from '@/platform/nav/Navigator';

const { toast, answer } = vi.hoisted(() => ({ toast: vi.fn(), answer: vi.fn() }));
vi.mock('@/ui/toast', () => ({ toast }));
vi.mock('@/ui/CommonDialog', () => ({ showCommonDialog: answer }));

const server = vi.hoisted(() => ({
  submitAIWritingContent: vi.fn(),
  getAIWritingAnalyze: vi.fn(),
}));
vi.mock('./api', () => server);
const { OralWritingController } = await import('./OralWritingController');
const { unfinishedEssay } = await import('./unfinishedEssay');

const accepted = { code: 0, msg: '', data: { id: 5 } };
const refused = { code: 1, msg: '老师很忙' };

/**
 * The page beneath gives the route something to return to, so closing it leaves a stack of one.
 * The blanks around the default text show whether it is passed on as typed.
 */
function open(content = ' I am here. ') {
  const navigator = new Navigator();
  navigator.open(null);
  const route = navigator.open(null, { args: { content, tagId: 1367 } });
  const controller = new OralWritingController(route);
  return { navigator, route, controller };
}

beforeEach(() => {
  for (const mock of [toast, answer, ...Object.values(server)]) mock.mockReset();
});

// With its blanks taken out the third text reads "nuLL", which counts as empty just like the other
// two.
it.each(['', ' \n ', 'n u LL'])('hands in no "%s"', async (text) => {
  const { controller } = open(text);
  await controller.submitWritingContent();
  expect(toast).toHaveBeenCalledWith('输入的内容为空，请重新输入');
  expect(server.submitAIWritingContent).not.toHaveBeenCalled();
});

it('tries again as often as the student wishes, and keeps a refused text for changes', async () => {
  const { controller, route } = open();
  server.submitAIWritingContent.mockResolvedValue(refused);
  // The first refusal is answered with another try and the second with giving up, which makes two
  // submissions in all.
  answer.mockResolvedValueOnce('confirm').mockResolvedValueOnce('cancel');
  await controller.submitWritingContent();
  expect(server.submitAIWritingContent.mock.calls.map(([text, tag]) => [text, tag])).toEqual([
    [' I am here. ', 1367],
    [' I am here. ', 1367],
  ]);
  expect(answer.mock.calls[0]?.[0]).toMatchObject({ content: '老师很忙' });
  expect([controller.state, controller.content, route.isOpen]).toEqual([
    'editing',
    ' I am here. ',
    true,
  ]);
});

it('keeps the text on the device until the student gives it up', async () => {
  const { controller, route } = open();
  controller.content = 'I am there.';
  const kept = { content: 'I am there.', tagId: 1367 };
  // The first question keeps the student on the page and the text on the device; the second closes
  // the page and forgets the text.
  answer.mockResolvedValueOnce('cancel').mockResolvedValueOnce('confirm');
  await controller.toBack();
  expect(await unfinishedEssay.read()).toEqual(kept);
  await controller.toBack();
  expect(route.isOpen).toBe(false);
  expect(await unfinishedEssay.read()).toBeUndefined();
});

it('goes back to the text while it is on its way, and leaves once the server has it', async () => {
  const { controller, route, navigator } = open();
  let accept = (_: typeof accepted) => {};
  server.submitAIWritingContent.mockImplementation(
    () =>
      new Promise((resolve) => {
        accept = resolve;
      }),
  );
  // Runs up to the request before it returns, so `accept` already belongs to this submission in
  // the lines below.
  const first = controller.submitWritingContent();
  navigator.back();
  accept(accepted);
  await first;
  expect([controller.state, route.isOpen]).toEqual(['editing', true]);
  // The server did take the text, but the student had gone back by then, so the late number 5 must
  // not lead to a correction.
  expect(server.getAIWritingAnalyze).not.toHaveBeenCalled();

  // A correction that doesn't arrive holds the controller in "correcting", where going back closes
  // the page without a question.
  server.getAIWritingAnalyze.mockReturnValue(new Promise(() => {}));
  void controller.submitWritingContent();
  accept(accepted);
  await vi.waitFor(() => expect(controller.state).toBe('correcting'));
  navigator.back();
  expect([route.isOpen, navigator.stack.length]).toEqual([false, 1]);
});

it('shows the essay without a correction when there is none to be had', async () => {
  const { controller, navigator } = open();
  server.submitAIWritingContent.mockResolvedValue(accepted);
  server.getAIWritingAnalyze.mockResolvedValue(refused);
  await controller.submitWritingContent();
  expect(server.getAIWritingAnalyze.mock.calls.map(([id]) => id)).toEqual([5]);
  // The refused reply has no data, so the page gets the student's own text, blanks included.
  expect(navigator.top?.args).toEqual({ content: ' I am here. ' });
  expect(toast).toHaveBeenCalledWith('老师很忙');
  // The copy goes as soon as the essay is accepted, whether or not its correction can be fetched.
  expect(await unfinishedEssay.read()).toBeUndefined();
});
