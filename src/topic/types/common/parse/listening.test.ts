/*
 * Checks the listening types from the raw question file to the submitted answer. One small file is
 * parsed under different type codes and modules; the tests then compare the steps it leads to, the
 * audio that opens a group, and an item that was saved and read again.
 */
import { expect, it } from 'vitest';
import type { QuestionModule } from '@/base/modules';
import { paperDetail } from '../../../loading/paperDetail';
import { parseQuestion } from '../../../loading/parsePaper';
import { typeOf } from '../..';
import type { ListeningItem } from '../item/listeningItem';

/**
 * Only the first list in `answer` names the right options, so B is right here and the second list
 * has no effect on `trueIndex`.
 */
const question = (id: string) => ({
  id,
  title_text: `Question ${id}`,
  title_audio: `${id}.mp3`,
  analyze: '',
  answer: [['B'], ['A']],
  ext: {
    choose_list: [
      { name: 'A', text: 'Yes', pic: '' },
      { name: 'B', text: 'No', pic: '' },
    ],
  },
});
/**
 * The times differ so that each can be told apart in the expected steps: 1, 2, 3 and 4 seconds.
 */
const file = {
  id: 7,
  model_type_name: 'Listening',
  name_conf: { name: 'Part 1' },
  intro_text: '',
  title2: 'Listen and choose.',
  title_map: {
    desc: 'Four questions.',
    desc1_audio: 'group.mp3',
    title2: 'Listen.',
    title2_audio: 'listen.mp3',
  },
  time_info: { pre_prepare_time: 1, prepare_time: 2, play_num: 2, do_time: 3, sub_do_time: 4 },
  listen_ori: 'A story.',
  title_audio: 'story.mp3',
  ques_list: [question('q1'), question('q2')],
};

const parse = (biz: string, module: QuestionModule = 'paper', indexInGroup = 1) => {
  const detail = paperDetail.read({ ques_list: { 7: { index_in_group: indexInGroup } } });
  return parseQuestion(biz, file, detail, module) as ListeningItem;
};

/**
 * Writes each step as its number counted from 1, the current question's index in brackets, and
 * what the step does.
 */
const stepsOf = (item: ListeningItem) =>
  typeOf(item.biz)
    .steps?.(item, [item])
    .map((step, at) => {
      // Entering comes before the index is read, because it can move the item on: in 1047 the
      // index turns to 1 at step 9. The steps must therefore be entered in order.
      step.enter?.();
      const about = `${at + 1} (${item.curSelectIndex ?? 0})`;
      if (step.do === 'play') return `${about} ${step.source} x${step.plays?.times ?? 1}`;
      return step.do === 'countdown' ? `${about} ${step.seconds}s ${step.tip}` : step.do;
    });

/**
 * The 10 seconds come from no field of the file: two questions at 5 seconds each.
 */
const threeSteps = ['1 (0) 10s 请准备', '2 (0) story.mp3 x2', '3 (0) 10s 请作答'];

// The numbers are stored as the student's place in a question.
it.each([
  ['1006', threeSteps],
  ['1000', threeSteps],
  [
    '1047',
    [
      '1 (0) group.mp3 x1',
      '2 (0) 1s 请准备',
      '3 (0) listen.mp3 x1',
      '4 (0) 2s 请准备',
      '5 (0) story.mp3 x2',
      '6 (0) 3s 请作答',
      '7 (0) q1.mp3 x1',
      '8 (0) 4s 请作答',
      '9 (1) q2.mp3 x1',
      '10 (1) 4s 请作答',
    ],
  ],
])('%s keeps its step numbers', (biz, expected) => {
  expect(stepsOf(parse(biz))).toEqual(expected);
});

// Place 0 or 1 in a whole paper gets the audio; a later place, or a question outside a paper, gets
// an empty string.
it.each<[QuestionModule, number, string]>([
  ['paper', 0, 'group.mp3'],
  ['mentorExam', 1, 'group.mp3'],
  ['paper', 2, ''],
  ['stuSpecial', 1, ''],
])('tells about a group in %s at place %i: "%s"', (module, indexInGroup, audio) => {
  expect(parse('1047', module, indexInGroup).topicHintList[0]?.hintAudioUrl).toBe(audio);
});

it('takes up a saved question as it was left, and submits what was chosen', () => {
  const item = parse('1047');
  // Index 9 counts from 0, so it is step 10 above, where the second question is answered.
  Object.assign(item, { curIndex: 9, curSelectIndex: 1, quesRelation: { 0: 0, 1: 1 } });
  Object.assign(item.selectList[0] ?? {}, { selectedIndex: ['A'] });
  const { item: codec, slots } = typeOf('1047');
  // Going through JSON turns the keys of `quesRelation` into strings, as real storage does.
  const saved = codec.read(JSON.parse(JSON.stringify(codec.write(item))));
  expect(saved).toEqual(item);
  expect(slots(saved).map((slot) => slot.isFinished())).toEqual([true, false]);
  // The chosen A is submitted although B is right.
  expect(slots(saved)[0]?.submit()).toMatchObject({
    user_answer: { type: 'choice', answer: ['A'] },
  });
});
