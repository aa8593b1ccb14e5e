/*
 * Checks what happens around handing in a paper: opening it again while the answers are on their
 * way, telling the list when they have arrived, and saving scores as they come. Flow, session and
 * navigation are the real ones; the requests, the dialog and the player are replaced.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { openFiles } from '@/platform/files';
import { nav, type Route } from '@/platform/nav';
import { evaluateResult, speechEngine } from '@/speech';
import { topicRecord } from './model/records';
import { spokenItem } from './types/common/item/spokenItem';

/**
 * Hoisted because `vi.mock` is moved to the top of the module, and its factory needs this object
 * there.
 */
const server = vi.hoisted(() => ({ submitData: vi.fn(), getExamInfo: async () => ({ code: -1 }) }));
vi.mock('./api', () => server);
const dialog = vi.hoisted(() => ({ showCommonDialog: vi.fn() }));
vi.mock('@/ui/CommonDialog', () => dialog);
vi.mock('@/platform/player', () => ({}));
const { topicFlow } = await import('./flow');
const { PaperSession } = await import('./model/PaperSession');
const { paperIdentity } = await import('./model/progress');
const { readyAnswer } = await import('./model/readyAnswer');
const { openPaper } = await import('./openPaper');
const { ReadyAnswerController } = await import('./pages/prepare/ReadyAnswerController');

/**
 * The id matches the identity under which the session below is stored, so opening it again
 * concerns the same paper.
 */
const topicPara = { kind: 'paper', id: 5, rId: 5, collectionId: 1 } as const;
const open = () => {
  openPaper({ moduleType: 'paper', topicPara });
  return nav.top as Route;
};
/**
 * Replaced before each test by the function that lets the server's reply through.
 */
let arrive = () => {};

beforeAll(openFiles);

/** The student hands a paper in, and goes back to the list while the answers are on their way. */
beforeEach(async () => {
  nav.register(['/', '/topic/readyAnswer'].map((name) => ({ name, view: () => null })));
  nav.reset('/');
  const session = new PaperSession({
    uniqueIdentify: paperIdentity('paper', 5),
    moduleType: 'paper',
    answerMode: 'practice',
    moduleId: 5,
    title: '',
    originDirName: '',
    itemList: [],
  });
  session.topicPara = topicPara;
  await session.store();
  topicFlow.session = session;
  // Stays pending until a test calls `arrive`, which leaves room to act during the submission.
  const reply = new Promise((resolve) => {
    arrive = () => resolve({ code: 0, msg: '', data: { recordId: 9 } });
  });
  server.submitData.mockReset().mockReturnValue(reply);
  // Not awaited, since the reply comes only when a test asks for it, and the student has to go
  // back before that.
  void topicFlow.submit(open());
  nav.back();
});

it('leads whoever opens the paper again meanwhile to its report', async () => {
  await new ReadyAnswerController(open()).start(readyAnswer.create(), 'practice');
  expect(dialog.showCommonDialog).not.toHaveBeenCalled();
  arrive();
  await vi.waitFor(() => expect(nav.top?.args).toMatchObject({ recordId: 9 }));
  // Opening the paper again must join the submission under way and not send a second one.
  expect(server.submitData).toHaveBeenCalledTimes(1);
});

it('has the list look again when they have arrived', async () => {
  const lookAgain = vi.fn();
  // The list is already on top after `nav.back`, so no navigation uncovers it here; the call has
  // to come from the arrival of the answers.
  nav.top?.onUncover(lookAgain);
  arrive();
  await vi.waitFor(() => expect(lookAgain).toHaveBeenCalledTimes(1));
});

it('keeps each score that comes late, also when the app is closed before the last one', async () => {
  // The first recording gets its score at once. The evaluation of the second never ends, which
  // stands for an app that is closed while it waits.
  vi.spyOn(speechEngine, 'evaluateAudio')
    .mockResolvedValueOnce(evaluateResult.create({ from: 'device', score: 85 }))
    .mockReturnValue(new Promise(() => {}));
  const recordList = ['1', '2'].map((recordId) =>
    topicRecord.create({ recordId, localAudioUrl: `${recordId}.wav` }),
  );
  const session = new PaperSession({
    uniqueIdentify: paperIdentity('paper', 6),
    moduleType: 'paper',
    answerMode: 'practice',
    moduleId: 6,
    title: '',
    originDirName: '',
    itemList: [spokenItem.create({ biz: '2004', recordList })],
  });
  topicFlow.session = session;
  void topicFlow.submit();
  // Looks into the file and not at the session in memory, because only what is written outlasts
  // the app.
  await vi.waitFor(async () => expect(await session.file.read()).toContain('"score":85'));
});
