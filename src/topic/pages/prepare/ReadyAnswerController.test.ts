/*
 * Checks that a paper whose answers are still being uploaded isn't begun a second time: whoever
 * opens it again joins the upload and ends at its report. The server calls, the dialog and the
 * player are mocked, while navigation and the saved progress are the real ones.
 */
import { beforeAll, expect, it, vi } from 'vitest';
import { openFiles } from '@/platform/files';
import { nav } from '@/platform/nav';
import { openPaper } from '../../openPaper';

/**
 * Hoisted because the mock factories run before the ordinary statements of this module.
 */
const server = vi.hoisted(() => ({ submitData: vi.fn(), getExamInfo: async () => ({ code: -1 }) }));
vi.mock('../../api', () => server);
const dialog = vi.hoisted(() => ({ showCommonDialog: vi.fn() }));
vi.mock('@/ui/CommonDialog', () => dialog);
vi.mock('@/platform/player', () => ({}));
const { topicFlow } = await import('../../flow');
const { PaperSession } = await import('../../model/PaperSession');
const { paperIdentity } = await import('../../model/progress');
const { readyAnswer } = await import('../../model/readyAnswer');
const { ReadyAnswerController } = await import('./ReadyAnswerController');

beforeAll(openFiles);

it('leads whoever comes back while the answers are on their way to their report', async () => {
  nav.register(['/', '/topic/readyAnswer'].map((name) => ({ name, view: () => null })));
  nav.reset('/');
  const paper = {
    moduleType: 'paper',
    topicPara: { kind: 'paper', id: 5, rId: 5, collectionId: 1 },
  } as const;
  const open = () => {
    openPaper(paper);
    return nav.top as NonNullable<typeof nav.top>;
  };
  const session = new PaperSession({
    uniqueIdentify: paperIdentity('paper', 5),
    moduleType: 'paper',
    answerMode: 'practice',
    moduleId: 5,
    title: '',
    originDirName: '',
    itemList: [],
  });
  session.topicPara = paper.topicPara;
  // The progress is stored under the paper's own identity, so a start that looked at it first
  // would ask whether to go on. That no dialog shows proves the upload is looked for earlier.
  await session.store();
  topicFlow.session = session;
  let arrive = (_reply: object) => {};
  server.submitData.mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  // Not awaited: the reply comes only when arrive is called, after the student has gone back and
  // opened the paper anew.
  void topicFlow.submit(open());
  nav.back();

  await new ReadyAnswerController(open()).start(readyAnswer.create(), 'practice');
  expect(dialog.showCommonDialog).not.toHaveBeenCalled();
  arrive({ code: 0, msg: '', data: { recordId: 9 } });
  await vi.waitFor(() => expect(nav.top?.args).toMatchObject({ recordId: 9 }));
  expect(server.submitData).toHaveBeenCalledTimes(1);
});
