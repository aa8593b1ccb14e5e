/*
 * Checks both directions of the slots: what a question submits, and how judged answers find their
 * way back into it. One question with a gap text, a choice and a recording serves both. `slotsOf`
 * fixes the order of its slots, which counts whenever answers are matched by their places.
 */
import { expect, it, vi } from 'vitest';
import { evaluateResult, submittedResult } from '@/speech';
import { chosen, recorded, written } from './slots';
import { answerContentOf, fillAnswers } from './submission';

vi.mock('@/base/debugLog', () => ({ debugLog: () => {} }));

const spoken = (recordId: string) => ({
  recordId,
  recordResult: evaluateResult.create({ from: 'device', score: 85 }),
  localAudioUrl: '',
  recordType: 'sentence' as const,
  recordRealText: '',
  recordRealTextList: [],
  keywords: [],
  unKeywords: [],
});
/**
 * Made anew for each test, because filling changes the item itself.
 */
const question = () => ({
  biz: '2000',
  topicId: 7,
  topicTitle: '',
  useDuration: 0,
  curIndex: 1,
  blanks: { writeId: 'b', answers: ['', 'tea'], scoreText: '', fullScoreText: '' },
  choice: { selectId: 'c', selectedIndex: ['A'], scoreText: '', fullScoreText: '' },
  speech: spoken('s'),
});
type Question = ReturnType<typeof question>;
/**
 * The recording is submitted under "0" but keeps "s" as its slot id, and "s" is what finds it
 * again.
 */
const slotsOf = ({ blanks, choice, speech }: Question) => [
  written(blanks),
  chosen(choice),
  recorded(speech, '0'),
];
/**
 * The score is a number and the full marks are text, as either may come; a filled slot keeps both
 * as text.
 */
const answerOf = (ques_id: string, answer: unknown) => ({
  stu_score: 4,
  origin_score: '5',
  user_answer: { ques_id, answer },
});
const result = submittedResult(evaluateResult.create({ from: 'device', score: 60 }));

it('submits what was said, chosen and written', () => {
  const item = question();
  // The gaps count as unfinished although the second holds "tea", since the first is empty.
  expect(slotsOf(item).map((slot) => slot.isFinished())).toEqual([false, true, true]);
  // A question without slots is still submitted, with an empty list of answers.
  const empty = { ...question(), topicId: 8 };
  const slots = (each: Question) => (each === empty ? [] : slotsOf(each));
  expect(JSON.parse(answerContentOf([item, empty], slots, () => ({ extra: 1 })))).toMatchObject([
    {
      model_id: 7,
      model_type: '2000',
      extra: 1,
      answers: [
        { ques_id: 'b', user_answer: { type: 'fillblank', answer: ['', 'tea'] } },
        { ques_id: 'c', user_answer: { type: 'choice', answer: ['A'] } },
        {
          ques_id: '0',
          stu_score: 85,
          user_answer: { ques_id: 's', type: 'record' },
        },
      ],
    },
    { model_id: 8, answers: [] },
  ]);
});

// Three answers for three slots can go by place, even without ids. The third row has three as
// well, but "s" stands in the place of the choice, so it goes to the recording and the choice
// keeps "A". A lone answer without an id changes nothing: the score stays 85. A result that can't
// be read gives 0, while the points beside it are still taken.
it.each([
  ['all in their places', [{}, answerOf('', ['B']), answerOf('', result)], [['B'], 60, '4']],
  ['by their ids, when some are missing', [answerOf('s', result)], [['A'], 60, '4']],
  ['for no other question than theirs', [{}, answerOf('s', result), {}], [['A'], 60, '4']],
  ['not at all, when nothing tells whose they are', [answerOf('', result)], [['A'], 85, undefined]],
  [
    'as not given but scored, where one has another shape',
    [answerOf('s', { score: 'good' }), answerOf('c', ['B'])],
    [['B'], 0, '4'],
  ],
])('judged answers are taken %s', (_, answers, expected) => {
  const item = question();
  // The judged answers are looked up by the question's `topicId`, here 7.
  fillAnswers([item], { 7: { answers } }, slotsOf);
  const { choice, speech } = item as Question & { speech: { scoreText?: string } };
  expect([choice.selectedIndex, speech.recordResult.score, speech.scoreText]).toEqual(expected);
});
