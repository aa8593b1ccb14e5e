/*
 * Pins down how a question file and the server's entry beside it become one item: which of them
 * supplies tones and numbers, what the computer room leaves out, and how odd shapes and leftover
 * markup are read. The cases share one small file and one detail, and vary a few keys at a time.
 */
import { expect, it } from 'vitest';
import { paperDetail } from './paperDetail';
import { parseQuestion } from './parsePaper';

const file = {
  id: 7,
  name_conf: { name: '短文朗读' },
  ques_id: 71,
  dis_text: 'A text',
  real_text: 'A text',
};
/**
 * Empty lists stand where maps belong, and the other way round; reading must bear both. The entry
 * under 7 belongs to the file's `id`, not to its `ques_id`.
 */
const detail = paperDetail.read({
  exam: [],
  order_detail: {},
  ques_detail: [],
  ques_list: {
    7: { is_vip: true, prompt_tone: 2, little_ques_list: { 0: { show_index: '3' } } },
  },
});
const parse = (changes = {}, module: 'paper' | 'mentorSchoolExam' = 'paper') =>
  parseQuestion('2003', { ...file, ...changes }, detail, module);

const ownTones = { playStartAudio: false, startAudioPath: '', playEndAudio: true };

// The start key decides: missing or null gives undefined even when the stop key is 1, while 0
// counts as said and gives `playStartAudio: false`.
it.each([
  [{}, undefined],
  [{ play_prepare_audio: null, play_stop_audio: 1 }, undefined],
  [
    { play_prepare_audio: 0, play_stop_audio: 1 },
    { ...ownTones, endAudioPath: '' },
  ],
])('gives a question with %j its own tones: %j', (keys, expected) => {
  expect(parse(keys).recordPromptTone).toEqual(expected);
});

it('marks questions of the computer room, and takes no numbers and tones for them', () => {
  expect(parse()).toMatchObject({
    curFirst: false,
    isVip: true,
    promptTone: 'ding',
    recordList: [{ littleItemNum: '3' }],
  });
  // The same entry is passed over here, so the values are those of an empty one.
  expect(parse({}, 'mentorSchoolExam')).toMatchObject({
    curFirst: true,
    isVip: false,
    promptTone: 'startRecord',
    recordList: [{ littleItemNum: '' }],
  });
});

it.each<[unknown, string]>([
  [{ 7: [] }, ''],
  [{ 7: null }, ''],
  [{ 7: { little_ques_list: null } }, ''],
  [{ 7: { little_ques_list: { 0: [] } } }, ''],
  // A map whose only key is 0 comes as a list.
  [{ 7: { little_ques_list: [{ show_index: 3 }] } }, '3'],
])('opens a question that has %j beside it', (ques_list, littleItemNum) => {
  const item = parseQuestion('2003', file, paperDetail.read({ ques_list }), 'paper');
  expect(item).toMatchObject({ recordList: [{ littleItemNum }] });
});

it('takes out of a text what is left in it of a web page', () => {
  // `&amp;lt;` has to be undone twice to end as `<`, while the unknown `&who;` stays as written.
  const written = 'Tom&#39;s&nbsp;cat &amp; dog<br/>&amp;lt;3 &who;';
  expect(parse({ dis_text: written })).toMatchObject({
    recordList: [{ recordText: "Tom's cat & dog\n<3 &who;" }],
  });
});
