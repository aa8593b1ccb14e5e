/*
 * Checks inquiries from the stored file to the finished steps: their order, the way answers are
 * split into lists, and the title and audio of the head. The changes given to parse replace whole
 * keys of a file with two inquiries, so a case states only what differs.
 */
import { expect, it } from 'vitest';
import { countdown, play } from '@/answering/steps';
import type { QuestionModule } from '@/base/modules';
import { questionEntry } from '../common/parse/questionFile';
import { parseInquiries } from './parse';
import { inquiriesSteps } from './steps';

const chapter = (name: string) => ({ intro_text: name, intro_audio: `${name}.mp3` });
const parse = (changes = {}, module: QuestionModule = 'paper', indexInGroup = 1) =>
  parseInquiries(
    {
      id: 27,
      name_conf: { name: '询问信息' },
      title_map: {
        title1: 'Section two',
        title1_audio: 'section.mp3',
        title2: 'Ask.',
        title2_audio: 'ask.mp3',
      },
      ...chapter('situation'),
      chap_info: [chapter('rules'), chapter('first')],
      prepare_time: 31,
      answer_time: '17',
      display_question: 2,
      ques_list: ['q1', 'q2'].map((id) => ({
        id,
        title_text: id,
        title_audio: '',
        answer: [['Why?', 'Why not?'], 'How?'],
        ext: {},
      })),
      ...changes,
    },
    { biz: '2027', module, entry: { ...questionEntry.create(), indexInGroup } },
  );

it('keeps the stored step numbers, whatever the number of inquiries', () => {
  const item = parse();
  const steps = inquiriesSteps(item);
  // The file's 31 seconds to prepare come out as 15 for each of the two inquiries. The second
  // chapter is no instruction but the recording that opens the first inquiry; the second inquiry
  // has no recording and keeps an empty play step.
  expect(steps).toMatchObject([
    play('section.mp3'),
    play('ask.mp3'),
    play('situation.mp3'),
    play('rules.mp3'),
    ...[play('first.mp3'), countdown(15), { do: 'record' }],
    ...[play(''), countdown(15), { do: 'record' }],
  ]);
  // Entering the steps is what moves curRecordIndex, so after the last one it stands at 1, the
  // second of two records.
  for (const step of steps) step.enter?.();
  expect(item.curRecordIndex).toBe(1);
  expect(inquiriesSteps(parse({ ques_list: [], chap_info: [] }))).toHaveLength(4);
});

// An answer may hold several ways to ask. recordTextList keeps the first of each,
// recordRealTextList puts them all into one flat list. The 17 seconds to answer come out as 8 for
// an inquiry.
it('scores against all ways to ask, and hides what the paper wants hidden', () => {
  expect(parse().recordList[0]).toMatchObject({
    countdownTime: 8,
    recordTextList: ['Why?', 'How?'],
    recordRealTextList: ['Why?', 'Why not?', 'How?'],
    recordQuestionUrl: '2',
  });
});

// In the first two rows the title comes from the section, and its audio is present only for the
// question that opens it. Alone, the question goes by its own name and has no title audio.
it.each<[string, QuestionModule, number, string, string]>([
  ['opens its section', 'paper', 1, 'Section two', 'section.mp3'],
  ['stands later in its section', 'mentorExam', 2, 'Section two', ''],
  ['stands alone', 'stuSpecial', 1, '询问信息', ''],
])('a question that %s has the head that belongs there', (_, module, index, title, audio) => {
  const [head] = parse({}, module, index).topicHintList;
  expect([head?.hintTitle, head?.hintTitleAudio]).toEqual([title, audio]);
});
