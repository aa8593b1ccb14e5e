import { beforeEach, expect, it, vi } from 'vitest';
import type { Recording, RecordRequest } from '@/answering/Recording';
import { countdown, play, video } from '@/answering/steps';
import { files } from '@/platform/files';
import { readWav, sampleRate, writeWav } from '@/platform/recorder/wav';
import { type EvaluateEntity, evaluateResult } from '@/speech';
import { questionEntry } from '../common/questionFile';
import { parseSceneAsk } from './parse';
import { sceneAskSteps } from './steps';

const server = vi.hoisted(() => ({ postJson: vi.fn() }));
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
  const twice = { plays: { times: 2, timed: 1 } };
  expect(sceneAskSteps(item)).toMatchObject([
    play('intro.mp3'),
    ...[play('1.mp3', twice), { do: 'record' }],
    ...[play('2.mp3', twice), { do: 'record' }],
    countdown(0),
  ]);
  expect(item.recordList.map((each) => each.countdownTime)).toEqual([20, 20]);
  const film = parse({ chap_info: [{ intro_audio: 'intro.mp3', intro_video: 'intro.mp4' }] });
  expect(sceneAskSteps(film)[0]).toMatchObject(video('intro.mp4'));
});

/** The student speaks for five seconds. */
const recordAndScore = vi.fn(async ({ entity }: RecordRequest) => {
  await files.write(entity.path, writeWav([new Int16Array(5 * sampleRate)]));
  return evaluateResult.create({ from: 'device', score: 80, origin: '{"text":"Where?"}' });
});
const session = { uniqueIdentify: 'paper', mediaOf: () => undefined };

function speak(signal = new AbortController().signal) {
  const item = parse();
  const [, , step] = sceneAskSteps(item);
  if (step?.do !== 'record') throw new Error('no recording');
  const recording = { recordAndScore } as unknown as Recording;
  return { answer: item.recordList[0], end: step.take(recording, session, signal) };
}

beforeEach(() => {
  server.postJson.mockResolvedValue({
    code: 0,
    data: { endTime: 3900, hasSpecialQuestion: true },
  });
  engine.evaluateAudio.mockImplementation(async ({ path }: EvaluateEntity) => {
    const samples = readWav(await ((await files.blob(path)) as Blob).arrayBuffer());
    return evaluateResult.create({ score: (samples?.length ?? 0) / sampleRate + 0.5 });
  });
});

it('scores the whole recording, and two stretches of it for the server', async () => {
  const { answer, end } = speak();
  await end;
  const [{ entity, expected }] = recordAndScore.mock.lastCall as [RecordRequest];
  expect([entity.recordType, expected]).toEqual(['freedom', ['How much? Where?']]);
  expect(server.postJson.mock.lastCall?.[1]).toEqual({ payload: { text: 'Where?' } });
  expect(engine.evaluateAudio.mock.lastCall?.[0]).toMatchObject({
    recordType: 'multiAnswer',
    text: ['How much?', 'Where?'],
  });
  expect(answer).toMatchObject({
    recordType: 'multiAnswer',
    recordResult: { score: 80 },
    extraData: {
      split_answer: [{ score: '5.5', fluency: '0' }, { score: '2.5' }],
      has_special_question: true,
    },
  });
  expect(files.list('/support')).toEqual([expect.stringContaining(answer?.localAudioUrl ?? '-')]);
});

it.each([
  [
    'refuses',
    '1-次数已用完',
    () => server.postJson.mockResolvedValue({ code: 1, msg: '次数已用完' }),
  ],
  [
    'refuses without a word',
    '7-获取音频裁剪失败',
    () => server.postJson.mockResolvedValue({ code: 7, msg: 'general', isWordless: true }),
  ],
  [
    'gets nothing that it could read',
    '-1-获取音频裁剪失败',
    () => recordAndScore.mockResolvedValueOnce(evaluateResult.create({ origin: '[1' })),
  ],
  [
    'can go on, but the recording is lost',
    '1-裁剪失败',
    () => recordAndScore.mockResolvedValueOnce(evaluateResult.create({ origin: '{}' })),
  ],
])('says why when the server %s, and keeps the answer as it was', async (_, expected, prepare) => {
  prepare();
  const { answer, end } = speak();
  const { code, message } = await end.then(
    () => ({ code: '', message: '' }),
    (error) => error,
  );
  expect(`${code}-${message}`).toBe(expected);
  expect(answer).toMatchObject({
    localAudioUrl: '',
    recordResult: { from: '' },
    extraData: undefined,
  });
});

it('drops everything when the student leaves meanwhile, and leaves the engine to others', async () => {
  const page = new AbortController();
  engine.evaluateAudio.mockClear();
  server.postJson.mockImplementation(async () => {
    page.abort();
    return { code: 0, data: { endTime: 0, hasSpecialQuestion: true } };
  });
  const { answer, end } = speak(page.signal);
  await expect(end).rejects.toThrow('abort');
  expect(engine.evaluateAudio).not.toHaveBeenCalled();
  expect(answer).toMatchObject({ recordResult: { from: '' } });
});
