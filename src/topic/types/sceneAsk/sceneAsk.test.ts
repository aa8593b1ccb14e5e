/*
 * Runs the recording step of a scene ask against a fake server, a fake speech engine and a fake
 * recorder, while the files, the cutting of the sound and the steps are real. `speak` starts one
 * recording, and the tests then look at the answer it leaves behind: after success, without a
 * network, after a refusal, and after the page is left. What a failed attempt keeps decides
 * whether the next one records again.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { Recording, RecordRequest } from '@/answering/Recording';
import { ScoreWaits } from '@/answering/recordAnswer';
import { countdown, play, video } from '@/answering/steps';
import { files } from '@/platform/files';
import { readWav, sampleRate, writeWav } from '@/platform/recorder/wav';
import { type EvaluateEntity, evaluateResult } from '@/speech';
import { topicFolders } from '../../model/paths';
import { questionEntry } from '../common/parse/questionFile';
import { parseSceneAsk } from './parse';
import { twoQuestions } from './recordQuestions';
import { sceneAskSteps } from './steps';

/**
 * Mock factories run before ordinary constants of the module are set, so the fakes they use must
 * be hoisted too.
 */
const server = vi.hoisted(() => ({ postJson: vi.fn() }));
// Only `api` is replaced. The real `isSuccess`, `isTrouble` and `wordsOf` still judge the fake
// replies.
vi.mock('@/base/http/api', async (original) => ({
  ...(await original<object>()),
  api: server,
}));
const engine = vi.hoisted(() => ({ evaluateAudio: vi.fn() }));
vi.mock('@/speech', async (original) => ({
  ...(await original<object>()),
  speechEngine: engine,
}));

const parse = (changes = {}) =>
  parseSceneAsk(
    {
      id: 43,
      name_conf: { name: '情景提问' },
      chap_info: [{ intro_audio: 'intro.mp3' }],
      answer_time: 20,
      play_num: 2,
      ques_list: ['1', '2'].map((id) => ({
        id,
        title_text: id,
        title_audio: `${id}.mp3`,
        answer: [
          ['How much? Where?', 'How much?'],
          ['', 'Where?'],
        ],
        ext: {},
      })),
      ...changes,
    },
    { biz: '2043', module: 'paper', entry: questionEntry.create() },
  );

it('keeps the stored step numbers; each situation has the whole time', () => {
  const item = parse();
  // `play_num` 2 means that the sound is heard twice, beginning at play 1.
  const twice = { plays: { times: 2, current: 1 } };
  expect(sceneAskSteps(item)).toMatchObject([
    play('intro.mp3'),
    ...[play('1.mp3', twice), { do: 'record' }],
    ...[play('2.mp3', twice), { do: 'record' }],
    countdown(0),
  ]);
  expect(item.recordList.map((each) => each.countdownTime)).toEqual([20, 20]);
  // With a film in the introduction, the first step is a video instead of a sound.
  const film = parse({ chap_info: [{ intro_audio: 'intro.mp3', intro_video: 'intro.mp4' }] });
  expect(sceneAskSteps(film)[0]).toMatchObject(video('intro.mp4'));
});

/** The student speaks for five seconds. */
const recordAndScore = vi.fn(async ({ entity }: RecordRequest) => {
  // The file has to exist, because the stretches are cut from it afterwards.
  await files.keep(entity.path, writeWav([new Int16Array(5 * sampleRate)]));
  // `origin` is JSON, which is parsed and sent to the server as what was heard.
  return evaluateResult.create({ from: 'device', score: 80, origin: '{"text":"Where?"}' });
});
const recording = { recordAndScore } as unknown as Recording;
const session = { uniqueIdentify: 'paper', mediaOf: () => undefined };

function speak(signal = new AbortController().signal) {
  const item = parse();
  const [answer] = item.recordList;
  // Step 0 is the introduction, step 1 the first situation's sound, step 2 its recording.
  const [, , step] = sceneAskSteps(item);
  if (step?.do !== 'record' || !answer) throw new Error('no recording');
  // `end` is returned unawaited inside an object, so a test can still look at the answer when the
  // recording fails.
  return { step, answer, end: step.take(recording, session, signal) };
}

beforeEach(() => {
  // The fake stands in front of the decoding, so `data` already has the decoded names. 3900 ms is
  // cut down to second 3.
  server.postJson.mockResolvedValue({
    code: 0,
    data: { endTime: 3900, hasSpecialQuestion: true },
  });
  // The score tells how long the stretch was: all 5 seconds give 5.5, and the 2 seconds left from
  // second 3 on give 2.5.
  engine.evaluateAudio.mockImplementation(async ({ path }: EvaluateEntity) => {
    const samples = readWav(await ((await files.blob(path)) as Blob).arrayBuffer());
    const score = (samples?.length ?? 0) / sampleRate + 0.5;
    return evaluateResult.create({ score, origin: '{}' });
  });
});

it('scores the whole recording, and two stretches of it for the server', async () => {
  const { answer, end } = speak();
  await end;
  expect(recording.phase).toBe('evaluating');
  const [{ entity, expected }] = recordAndScore.mock.lastCall as [RecordRequest];
  // Only the first wording of each answer is expected, and the empty one of the second answer is
  // filtered out.
  expect([entity.recordType, expected]).toEqual(['freedom', ['How much? Where?']]);
  expect(server.postJson.mock.lastCall?.[1]).toEqual({ payload: { text: 'Where?' } });
  // The last call is for the second stretch. It is scored as the record's own type against both
  // questions, unlike the whole recording, which is a free one.
  expect(engine.evaluateAudio.mock.lastCall?.[0]).toMatchObject({
    recordType: 'multiAnswer',
    text: ['How much?', 'Where?'],
  });
  // The score of 80 belongs to the whole recording and is not overwritten by the stretches, whose
  // scores are kept as texts.
  expect(answer).toMatchObject({
    recordType: 'multiAnswer',
    recordResult: { score: 80 },
    extraData: {
      split_answer: [{ score: '5.5', fluency: '0' }, { score: '2.5' }],
      has_special_question: true,
    },
  });
  // Both cut files are deleted after scoring, so only the whole recording is left.
  expect(files.list('/support')).toEqual([expect.stringContaining(answer.localAudioUrl)]);
});

it('scores the stretches on a full device, too', async () => {
  // Each write fails as if storage were used up; the stretches must still be readable through
  // `files`.
  const write = vi
    .spyOn(files, 'write')
    .mockRejectedValue(new DOMException('', 'QuotaExceededError'));
  const { answer, end } = speak();
  // Restored even if the recording fails, or the later tests would inherit the full device.
  await end.finally(() => write.mockRestore());
  expect(answer.extraData).toMatchObject({ split_answer: [{ score: '5.5' }, { score: '2.5' }] });
});

it('goes on without a network, and scores what is missing when it is handed in', async () => {
  // Only the first request fails, so the default reply is there again when the answers are handed
  // in.
  server.postJson.mockResolvedValueOnce({ code: -1, msg: '网络异常' });
  const offline = speak();
  await offline.end;
  // The step ends without an error: the whole recording keeps its score, and only the stretches
  // are open.
  expect(offline.answer).toMatchObject({ recordResult: { score: 80 }, extraData: undefined });

  // Here the engine itself has to wait. `onRecorded` is called before the error, so the recording
  // is kept although it has no score.
  recordAndScore.mockImplementationOnce(async ({ entity, onRecorded }) => {
    await files.keep(entity.path, writeWav([new Int16Array(5 * sampleRate)]));
    onRecorded?.();
    throw new ScoreWaits();
  });
  const unscored = speak();
  await unscored.end;
  expect(unscored.answer).toMatchObject({ recordResult: { from: '' }, extraData: undefined });

  // The first answer lacks only its stretches; the second must have the whole recording scored
  // first. Both count as finished before that.
  for (const { answer } of [offline, unscored]) {
    const slot = twoQuestions(answer);
    expect(slot.isFinished()).toBe(true);
    await slot.score?.(topicFolders.audioCache);
    expect(slot.submit()).toMatchObject({
      split_answer: [{ score: '5.5' }, { score: '2.5' }],
      has_special_question: true,
    });
    // A judgement from outside replaces `extraData` as a whole, so the scores of the stretches are
    // gone afterwards.
    slot.fill({ has_special_question: false });
    expect(answer.extraData).toEqual({ has_special_question: false });
  }
});

// The three rows fail at different points. `[1` is no valid JSON and stops before any request;
// code 7 has no words of its own, so the default message is used; in the last, no file was ever
// written, so cutting part 1 fails.
it.each([
  ['the server could not read it', '-1-获取音频裁剪失败', '[1'],
  ['the server refuses it', '7-获取音频裁剪失败', '{}', { code: 7, msg: '', isWordless: true }],
  ['it is lost', '1-裁剪失败', '{}'],
])('wants a new recording when %s', async (_, expected, origin, refusal?: object) => {
  if (refusal) server.postJson.mockResolvedValueOnce(refusal);
  recordAndScore.mockResolvedValueOnce(evaluateResult.create({ from: 'device', origin }));
  const { answer, end } = speak();
  // A success is mapped to empty fields, so it fails the comparison below instead of passing
  // unnoticed.
  const { code, message } = await end.then(
    () => ({ code: '', message: '' }),
    (error) => error,
  );
  expect(`${code}-${message}`).toBe(expected);
  // The answer is emptied, so the next attempt does not mistake it for one that only needs its
  // stretches scored.
  expect(answer).toMatchObject({ localAudioUrl: '', recordResult: { from: '' } });
});

it('leaves the engine to others while the student is away, and needs no second recording', async () => {
  const page = new AbortController();
  // Calls counted in earlier tests would spoil the counts below.
  engine.evaluateAudio.mockClear();
  recordAndScore.mockClear();
  // The page is left while the request is under way, so the signal is only found aborted once the
  // reply is there.
  server.postJson.mockImplementationOnce(async () => {
    page.abort();
    return { code: 0, data: { endTime: 0, hasSpecialQuestion: true } };
  });
  const { step, answer, end } = speak(page.signal);
  await expect(end).rejects.toThrow('abort');
  expect(engine.evaluateAudio).not.toHaveBeenCalled();
  // A fresh signal, but the same answer: its recording was kept, so the step goes straight to the
  // stretches, and the recorder's count stays at 1.
  await step.take(recording, session, new AbortController().signal);
  expect(recordAndScore).toHaveBeenCalledTimes(1);
  // The empty object only asks that `extraData` has been set.
  expect(answer).toMatchObject({ recordResult: { score: 80 }, extraData: {} });
});
