/*
 * Drives the speech bridge from both ends: the tests call `speechEngine` as the app does, and play
 * the engine by delivering events on the same channel. Calls to the engine are collected in
 * `calls`, what goes to statistics and error reports in `told`. The bridge calls the engine a few
 * promise steps after a request, and ignores events until then, so a test waits with `sent` before
 * it delivers anything. The bridge is one object for all tests, so a session left open would be
 * cancelled by the next.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { channel } from '@/platform/channel';
import { evaluateEntity, evaluateResult, speechEngine } from '.';
import { engineMissing } from './SpeechEngine';

const engine = channel('speech_engine');
const calls: [method: string, argument: unknown][] = [];
/**
 * What the engine replies, by method. A promise put here holds the reply back until it resolves; a
 * method without an entry replies undefined.
 */
const answers: Record<string, unknown> = {};
const path = '/support/take.wav';
const entity = evaluateEntity.create({ path, text: ['Hello'] });
/**
 * The engine gives the result as JSON text inside the event, not as an object.
 */
const scored = (score: number) => ({
  result: JSON.stringify(evaluateResult.write(evaluateResult.create({ score }))),
});
/** The engine has recorded what was said. */
const recorded = () => {
  // The order matters: `recordFinish` counts in the stage "recording" alone, and `recordStart` is
  // what leads there from "opening".
  engine.deliver('recordStart', null);
  engine.deliver('recordFinish', { filePath: path });
};
const methods = () => calls.map(([method]) => method);
const sent = (method: string) => vi.waitFor(() => expect(methods()).toContain(method));

const told: unknown[] = [];
channel('statistics').provide(() => ({ onEvent: (event: unknown) => told.push(event) }));
channel('error_reporter').provide(() => ({ captureMessage: (each: unknown) => told.push(each) }));

beforeEach(() => {
  // Emptied in place, because the provider below and the helpers above hold on to these same
  // objects.
  calls.length = 0;
  told.length = 0;
  for (const method in answers) delete answers[method];
  engine.provide(
    () =>
      new Proxy(
        {},
        {
          // A promise that resolves with an object asks it for `then`. If the proxy gave a
          // function for that too, it would be taken for a promise that never settles.
          get: (_, method: string) =>
            method === 'then'
              ? undefined
              : (argument: unknown) => {
                  calls.push([method, argument]);
                  return answers[method];
                },
        },
      ),
  );
});

it('records and scores in one session', async () => {
  const volumes: number[] = [];
  const take = speechEngine.recordAndEvaluate(entity, { onVolume: (each) => volumes.push(each) });
  await sent('recordAndEvaluate');
  engine.deliver('recordStart', null);
  await take.started;
  engine.deliver('recordVolume', { volume: 40 });
  // An event without a volume is passed on as 0, the default of its codec.
  engine.deliver('recordVolume', {});
  take.stop();
  await sent('stopRecordAndEvaluate');
  engine.deliver('recordFinish', { filePath: path });
  engine.deliver('scoreStart', null);
  engine.deliver('scoreFinish', scored(85));
  expect((await take.result).score).toBe(85);
  expect(volumes).toEqual([40, 0]);
  // The entity travels as JSON text in `record_bean`, under its stored keys: `isMutiAnswer` is
  // spelt that way there.
  const [, argument] = calls[0] as [string, { record_bean: string }];
  expect(JSON.parse(argument.record_bean)).toEqual({
    path,
    score: 100,
    recordType: 'sentence',
    save: true,
    text: ['Hello'],
    isMutiAnswer: false,
    keywords: [],
    unKeywords: [],
  });
});

it('names folder and file apart, and gives the file as the engine calls it', async () => {
  const take = speechEngine.recordAudio(path);
  await sent('recordAudio');
  // The path is cut at its last slash and ".wav" is dropped, since the engine adds the extension.
  // The result is then the path from the event, here with another extension.
  expect(calls[0]?.[1]).toEqual({ path: '/support', name: 'take' });
  engine.deliver('recordStart', null);
  engine.deliver('recordFinish', { filePath: '/support/take.mp3' });
  expect(await take.result).toBe('/support/take.mp3');
});

it('never gives the events of a cancelled session to the next one', async () => {
  const owner = new AbortController();
  const first = speechEngine.evaluateAudio(entity, { signal: owner.signal });
  await sent('evaluateAudio');
  let confirm = () => {};
  // As long as this promise is open, the cancellation is unconfirmed and the next session has to
  // stay in "waiting".
  answers.cancelEvaluateAudio = new Promise<void>((resolve) => {
    confirm = resolve;
  });
  owner.abort();
  // The caller gets the abort at once, without the engine's confirmation.
  await expect(first).rejects.toMatchObject({ name: 'AbortError' });

  const second = speechEngine.evaluateAudio(entity);
  await sent('cancelEvaluateAudio');
  // This score belongs to the first session. The second is still waiting, so the event is dropped
  // and `evaluateAudio` hasn't been sent again.
  engine.deliver('scoreFinish', scored(1));
  expect(methods()).toEqual(['evaluateAudio', 'cancelEvaluateAudio']);
  confirm();
  await vi.waitFor(() => expect(methods()).toHaveLength(3));
  engine.deliver('scoreFinish', scored(2));
  expect((await second).score).toBe(2);
});

it('gives a new recording no score that comes before it is over', async () => {
  const { result } = speechEngine.recordAndEvaluate(entity);
  await sent('recordAndEvaluate');
  // In "opening" both the end of a recording and a score are leftovers. After `recordStart` a
  // score is still too early; the one that follows `recordFinish` is taken.
  engine.deliver('recordFinish', { filePath: '/support/cancelled.wav' });
  engine.deliver('scoreFinish', scored(1));
  engine.deliver('recordStart', null);
  engine.deliver('scoreFinish', scored(1));
  engine.deliver('recordFinish', { filePath: path });
  engine.deliver('scoreFinish', scored(2));
  expect((await result).score).toBe(2);
});

it.each([
  ['fails then', {}, '-1'],
  ['leaves the score of a paper for later then', { canWait: true }, engineMissing],
])('waits for a score as long as the recording demands, and %s', async (_, options, code) => {
  vi.useFakeTimers();
  // Opens the engine first. Otherwise the case with `canWait` would end with `engineMissing` as
  // soon as the recording finishes, before any time limit is tried.
  speechEngine.initNativeChannel({});
  const take = speechEngine.recordAndEvaluate(entity, options);
  const end = vi.fn();
  take.result.catch(end);
  await vi.advanceTimersByTimeAsync(0);
  engine.deliver('recordStart', null);
  // Passes the 35 s limit for opening the microphone, which does nothing once recording has
  // started.
  await vi.advanceTimersByTimeAsync(60_000);
  take.stop();
  await vi.advanceTimersByTimeAsync(0);
  engine.deliver('recordFinish', { filePath: path });
  // The limit after `stop` is 35 s plus twice the recording: 35 + 2 × 60 = 155 s. After 120 s the
  // session still waits; after 180 s it has been cancelled.
  await vi.advanceTimersByTimeAsync(120_000);
  expect(end).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(end).toHaveBeenCalledWith(expect.objectContaining({ code }));
  expect(methods().at(-1)).toBe('cancelRecordAndEvaluate');
  vi.useRealTimers();
});

it('waits long for the microphone to open, and not for ever', async () => {
  vi.useFakeTimers();
  const end = vi.fn();
  const take = speechEngine.recordAudio(path);
  take.started.catch(end);
  // The limit is 35 s: 30 s pass without an error, 40 s don't. A failure rejects all promises of a
  // session, so `started` tells of it as well.
  await vi.advanceTimersByTimeAsync(30_000);
  expect(end).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(end).toHaveBeenCalledWith(expect.objectContaining({ stage: 'record' }));
  expect(methods().at(-1)).toBe('cancelRecordAudio');
  vi.useRealTimers();
});

it('ends an older session when a new one begins, and cancels nothing that is over', async () => {
  const owner = new AbortController();
  const first = speechEngine.recordAndEvaluate(entity, { signal: owner.signal });
  await sent('recordAndEvaluate');
  const second = speechEngine.evaluateAudio(entity);
  await expect(first.result).rejects.toMatchObject({ name: 'AbortError' });
  await sent('evaluateAudio');
  engine.deliver('scoreFinish', scored(3));
  await second;
  // The first session is no longer the current one, so its abort must not send a second
  // cancellation.
  owner.abort();
  expect(methods()).toEqual(['recordAndEvaluate', 'cancelRecordAndEvaluate', 'evaluateAudio']);
});

// Missing codes and messages default to "-1". A score fails in two ways: `{"id":` is no JSON, and
// `{}` is JSON without the required fields.
it.each([
  ['recordError', { errorCode: '4-1002', errorMsg: 'no sound' }, '4-1002', 'no sound', 'record'],
  ['scoreError', {}, '-1', '-1', 'score'],
  ['scoreFinish', { result: '{"id":' }, '-1', '评分出错，请重试', 'score'],
  ['scoreFinish', { result: '{}' }, '-1', '评分出错，请重试', 'score'],
])('fails on %s %j', async (method, argument, code, message, stage) => {
  const { result } = speechEngine.recordAndEvaluate(entity);
  await sent('recordAndEvaluate');
  // `scoreFinish` is ignored before the recording is over, so the session must first reach
  // "scoring".
  if (stage === 'score') recorded();
  engine.deliver(method, argument);
  await expect(result).rejects.toMatchObject({ code, message, stage });
});

// The requests are wrapped in functions so that they are made inside their own test. The path is
// checked before the text: an empty entity fails on its path.
it.each([
  ['path', 'score', () => speechEngine.evaluateAudio(evaluateEntity.create())],
  ['text', 'score', () => speechEngine.evaluateAudio(evaluateEntity.create({ path }))],
  ['path', 'record', () => speechEngine.recordAndEvaluate(evaluateEntity.create()).result],
])('refuses a request without %s as a %s error', async (missing, stage, ask) => {
  const message = `---失败调原生评分---record_bean: ${missing}为空`;
  await expect(ask()).rejects.toMatchObject({ code: '-1', message, stage });
  // A refused request never begins a session, so nothing reaches the engine, not even a
  // cancellation.
  expect(calls).toEqual([]);
});

it('tells of every score once, and of every failure to score', async () => {
  const evaluate = async (method: string, argument: unknown) => {
    told.length = 0;
    const result = speechEngine.evaluateAudio(entity);
    await vi.waitFor(() => expect(methods().at(-1)).toBe('evaluateAudio'));
    // Without this the next round would find the old `evaluateAudio` as the last call and deliver
    // its event too early.
    calls.length = 0;
    engine.deliver(method, argument);
    await result.catch(() => {});
    // The telling may arrive after the result has settled, so it is awaited separately.
    await vi.waitFor(() => expect(told).not.toEqual([]));
  };
  const common = { status: 'success', type: '-1', audioUrl: '', code: '0', msg: '评测正确' };
  for (const [score, sent] of [
    [85, '85.0'],
    [85.25, '85.25'],
  ] as const) {
    await evaluate('scoreFinish', scored(score));
    // Comparing the whole list proves that one event was sent and no more. A whole score is
    // expected with one decimal, "85.0", and 85.25 unchanged.
    expect(told).toEqual([['rd_speech_all', { ...common, score: sent }]]);
  }

  await evaluate('scoreError', { errorCode: '4-7-1002', errorMsg: 'no words' });
  const failure = {
    status: 'error',
    type: '4',
    audioUrl: '',
    score: '-1',
    code: '1002',
    msg: 'no words',
    IdError: '1002_no words',
  };
  // A failure is told twice, first as an error report with the full code and then as an event with
  // its parts, "4" and "1002". `errorMethod` is "file" because `evaluateAudio` was asked.
  expect(told).toEqual([
    {
      message: '引擎报错',
      tags: { errorCode: '4-7-1002', speech: 'zhiyan' },
      user: { id: '', data: {} },
      contexts: {
        errorCode: '4-7-1002',
        errorMsg: 'no words',
        errorCore: 'sentence',
        errorMethod: 'file',
      },
    },
    ['rd_speech_all', failure],
  ]);
});

it('answers an event of the wrong type with an error', () => {
  // Both arguments are read before the bridge looks at the session, so they throw even when none
  // is running. The default volume covers a missing value, not one of another type.
  expect(() => engine.deliver('recordFinish', {})).toThrow('filePath');
  expect(() => engine.deliver('recordVolume', { volume: '1' })).toThrow('volume');
});
