/*
 * Feeds server replies through `exerciseDetail` and `parsePractice` and checks the items that come
 * out, kind by kind. The fixtures below are complete, readable questions; the tests vary them by
 * spreading one and replacing a field, often with undefined, to see what is dropped and what gets
 * a default. Most checks use `toMatchObject`, which ignores further fields of an object but does
 * compare the length of an array.
 */
import { expect, it, vi } from 'vitest';
import { type ExerciseItemCommonSpoken, groupsOf } from '../types/answerQuestion/item';
import type { ExerciseSentenceFollow } from '../types/followReading/item';
import type { ExerciseModelListenSelect } from '../types/listenSelect/item';
import type { ExerciseModelCommonWrite } from '../types/listenWrite/item';
import { exerciseDetail } from './exerciseDetail';

// Unreadable questions are logged while parsing; the stub keeps those expected errors out of the
// test's output.
vi.mock('@/base/debugLog', () => ({ debugLog: () => {} }));
// The player belongs to the platform and isn't needed to parse, so an empty module stands in for
// it.
vi.mock('@/platform/player', () => ({}));
const { parsePractice } = await import('./parsePractice');

/** Reads questions as the server sends them; each has its place as id. */
const parse = <Item = ExerciseSentenceFollow>(...questions: [biz: string, question?: object][]) =>
  parsePractice(
    exerciseDetail.read({
      order_detail: questions.map(([biz], id) => ({ id, biz })),
      ques_detail: Object.fromEntries(
        questions.map(([, question], id) => [
          id,
          question && { id, ques_id: `${id}0`, ...question },
        ]),
      ),
      ques_list: { 0: { little_ques_list: { 17: numbered } } },
    }),
  ) as unknown as Item[];

/**
 * `parse` attaches this to little question 17 of the question in place 0 and to nothing else. A
 * test that wants a number must therefore use `ques_id` 17 in its first question. It may stand
 * below `parse`, which reads it only when called.
 */
const numbered = { show_index: '3. ', show_in_answer: true, show_in_analyse: true };

/**
 * Numbers come as strings, and the shown text holds HTML entities and a mark such as `(s:1)`. The
 * parser has to decode the former and remove the latter, while `real_text` is kept as it is.
 */
const sentence = {
  sentence_id: 31,
  start: '900',
  duration: '1200',
  record_duration: '3000',
  en_text: '&quot;Hi&quot;, (s:1)said Tom&apos;s aunt. ',
  real_text: 'Hi, said Toms aunt. ',
};
/**
 * Two sentences in one paragraph. The names of the time fields differ from those of a sentence,
 * and `p_record_duration` is a number here, so both forms are tried.
 */
const paragraph = {
  paragraph_id: 'p1',
  duan_start: '0',
  duan_duration: '2100',
  p_record_duration: 4000,
  role: 'Ann',
  juzi: [sentence, { ...sentence, en_text: 'Bye.', real_text: 'Bye.' }],
};
/**
 * The paragraph stands twice: four records by sentence, two by speaker.
 */
const text = { name_conf: { name: 'A text' }, audio: 'a.mp3', item: [paragraph, paragraph] };
/**
 * The key `transaltion` is spelled as the parser expects it; written otherwise, the translation
 * 'n. 羊' would be missing from the result.
 */
const word = {
  id: 7,
  transaltion: [{ cixing: 'n. ', zh_text: '羊' }],
  audio: 'goat.mp3',
  duration: 900,
  en_text: 'goat',
  real_text: 'goat',
};

it('reads a text sentence by sentence, or speaker by speaker', () => {
  const [bySentence, bySpeaker] = parse(['2015', text], ['2018', text]);
  expect(bySentence).toMatchObject({ topicTitle: 'A text', questionId: 0, audio: 'a.mp3' });
  // The index runs on through the whole text and doesn't start again with the second paragraph.
  expect(bySentence?.recordList.map(({ index }) => index)).toEqual([0, 1, 2, 3]);
  expect(bySentence?.recordList[0]).toMatchObject({
    recordId: '31',
    recordText: '"Hi", said Tom\'s aunt. ',
    originalAudioStart: 900,
    countdownTime: 3000,
    recordType: 'sentence',
  });
  // `parse` gives the second question the id 1 and the `ques_id` '10', which arrive as the numbers
  // 1 and 10.
  expect(bySpeaker).toMatchObject({ topicId: 1, questionId: 10 });
  expect(bySpeaker?.recordList).toHaveLength(2);
  // A speaker's record joins the real texts of the sentences: 'Hi, said Toms aunt. ' and 'Bye.'
  // become one.
  expect(bySpeaker?.recordList[1]).toMatchObject({
    recordRealText: 'Hi, said Toms aunt. Bye.',
    role: 'Ann',
    recordType: 'paragraph',
  });
});

it('reads words, each scored as what it is', () => {
  // In the result phonetic becomes alpha and idiom becomes sentence; a word without a type counts
  // as a word.
  const kinds = ['word', 'phonetic', 'paragraph', 'idiom', undefined];
  const list = kinds.map((type) => ({ ...word, type }));
  const [words, sounds] = parse(
    ['2016', { name: 'Words', word: list }],
    ['2037', { name: 'Sounds', text: { list } }],
  );
  // The two codes keep their list in different places, `word` and `text.list`, but must give the
  // same records.
  expect(words?.recordList).toEqual(sounds?.recordList);
  expect(words?.recordList.map(({ recordType }) => recordType)).toEqual([
    'word',
    'alpha',
    'paragraph',
    'sentence',
    'word',
  ]);
  // The time to speak is that of the model when the server gives none.
  expect(words?.recordList[0]).toMatchObject({ wordTextZH: 'n. 羊', countdownTime: 900 });
});

/**
 * The keys differ from those of a sentence above: `text`, `realtext` and `translation`, with an
 * `id` in place of `sentence_id`.
 */
const line = {
  id: 9,
  translation: '你好！',
  start: '900',
  duration: 1200,
  text: 'Hi!',
  realtext: 'Hi',
};
const clip = { title: 'Hi', video_time: '00:09', video: 'v', video_img: 'i', video_audio: 'a' };

it('reads a clip for dubbing, also without key words, but never without lines', () => {
  const items = parse(
    ['2023', { name: 'A clip', type_id: '3', text: { ...clip, sentence: [line] } }],
    ['2023', { name: 'Silence', text: { ...clip, sentence: [] } }],
    ['2023', { name: 'No film', text: { ...clip, video: undefined, sentence: [line] } }],
  );
  // One expected item for three questions: the clips without lines and without a film must be
  // gone, or the lengths differ. `type_id` '3' has become a number, and the missing key words an
  // empty list.
  expect(items).toMatchObject([
    {
      topicTitle: 'A clip',
      typeId: 3,
      composeVideoUrl: '',
      wordList: [],
      recordList: [
        {
          recordId: '9',
          recordText: 'Hi!',
          recordRealText: 'Hi',
          wordTextZH: '你好！',
          originalAudioStart: 900,
          originalAudioDuration: 1200,
        },
      ],
    },
  ]);
});

it('leaves out what it can not read, and keeps the rest', () => {
  // The first four can't be read: no content at all, a text without audio, a sentence whose start
  // is null, a word without audio. The codes 2099 and 2098 have no parser of their own, yet those
  // questions stay.
  const items = parse(
    ['2015'],
    ['2015', { ...text, audio: undefined }],
    ['2015', { ...text, item: [{ juzi: [{ ...sentence, start: null }] }] }],
    ['2016', { name: 'Words', word: [{ ...word, audio: undefined }] }],
    ['2099', { name_conf: { name: 'Something new' } }],
    ['2098', { name: 'Another thing' }],
    ['2016', { name: 'Words', word: [word] }],
  );
  // Three of seven remain, in their order. The title is found both in `name_conf.name` and in a
  // plain `name`.
  expect(items.map(({ topicTitle }) => topicTitle)).toEqual([
    'Something new',
    'Another thing',
    'Words',
  ]);
});

/**
 * The answer names an option by its letter, so 'B' is right only as long as an option of that name
 * exists.
 */
const choice = {
  ques_id: 17,
  title_text: 'Where is the goat?',
  choice: [
    { name: 'A', text: 'On the roof.', pic: '' },
    { name: 'B', text: 'In the soup.', pic: '' },
  ],
  answer: [['B']],
};
const heard = {
  name_conf: { name: 'The goat' },
  chap_info: [{ intro_text: 'Listen.' }],
  text: { listen_audio: 'goat.mp3', duration: 4100 },
};

it('reads questions about a recording with their numbers, and drops what has no answer', () => {
  // The second question has an empty answer; the third offers only A although B is right. Neither
  // may come through, while the first keeps both its choices.
  const [chosen, ...others] = parse<ExerciseModelListenSelect>(
    ['1046', { ...heard, ques_list: [choice, { ...choice, ques_id: 18 }] }],
    ['1023', { ...heard, ques_list: [{ ...choice, answer: [] }] }],
    ['1023', { ...heard, ques_list: [{ ...choice, choice: [{ name: 'A', text: 'Yes.' }] }] }],
  );
  expect(others).toEqual([]);
  expect(chosen).toMatchObject({
    topicTitle: 'The goat',
    exerciseHint: { hintTitle: 'The goat', hintText: 'Listen.' },
    listenOriginal: { originalAudioUrl: 'goat.mp3', originalAudioDuration: 4100 },
    curIndex: 1,
  });
  // 17 has an entry in `numbered` and gets '3. '. 18 has none, so its number is empty and it isn't
  // shown in the answer.
  expect(chosen?.selectList).toMatchObject([
    { selectId: '17', answerIndex: ['A', 'B'], trueIndex: ['B'], littleItemNum: '3. ' },
    { selectId: '18', littleItemNum: '', showInAnswer: false },
  ]);
});

it('reads gaps and dictated words, each with the ways to write it', () => {
  // The empty object among the gaps and the word 6 have no answer. Unlike a choice they are kept,
  // with `[[]]` as their answers.
  const [gaps, words] = parse<ExerciseModelCommonWrite>(
    [
      '1036',
      { name_conf: { name: 'Notes' }, ques_list: [{ ques_id: 17, answer: [['a', 'b']] }, {}] },
    ],
    [
      '3000',
      {
        name: 'Words',
        word: [
          { id: '5', answer: [['goat']] },
          { id: '6', audio: 'x.mp3' },
        ],
      },
    ],
  );
  // Without an introduction or a recording, one empty hint and one empty recording still stand in
  // the lists.
  expect(gaps).toMatchObject({ topicHintList: [{ hintTitle: '' }], listenOriginalList: [{}] });
  expect(gaps?.writeList).toMatchObject([
    { writeId: '17', correctAns: [['a', 'b']], littleItemNum: '3. ' },
    { correctAns: [[]] },
  ]);
  expect(words).toMatchObject({ topicTitle: 'Words', curIndex: 0 });
  // Word 5 has no audio and gets an empty address. The prompt is the same for each word, and the
  // index counts from 0.
  expect(words?.writeList).toMatchObject([
    { index: 0, originalAudioUrl: '', questionTextTitle: '听录音，写出听到的单词或词语' },
    { index: 1, originalAudioUrl: 'x.mp3', correctAns: [[]] },
  ]);
});

/**
 * Each further argument is one part of the answer, given as its list of wordings; a question
 * without any has an empty list.
 */
const asked = (id: string, ...answer: string[][]) => ({ id, ext: {}, answer });

// The map's positions are recordings, its numbers the places of questions. In the second row c is
// in no group and joins b under recording 3, the last with a question, not under the empty 2. In
// the first row recording 3 has none and forms no group.
it.each([
  ['as the server groups them', [[0, 1], [2]], ['1ab', '2c']],
  ['under the last recording that has any', [[0], [], [1]], ['1a', '3bc']],
  ['together, when nothing groups them', undefined, ['1abc']],
])('questions to answer aloud stand %s', (_, title_ques_map, expected) => {
  const ques_list = [asked('a', ['shown', 'spare', 'scored'], []), asked('b'), asked('c')];
  const chap_info = ['1', '2', '3'].map((intro_text) => ({ intro_text }));
  const [item] = parse<ExerciseItemCommonSpoken>([
    '2042',
    { name: 'Questions', ques_list, title_ques_map, chap_info },
  ]);
  // The first wording is the one shown and the last the one scored; 'spare' appears in neither
  // list. The empty second part keeps its place as '' in both, so that the lists stay in step.
  expect(item?.recordList[0]).toMatchObject({
    index: 1,
    recordType: 'multiAnswer',
    recordTextList: ['shown', ''],
    recordRealTextList: ['scored', ''],
  });
  // If the question couldn't be read, the empty list fails the comparison below instead of
  // throwing here.
  const groups = item ? groupsOf(item) : [];
  // Writes a group as its hint followed by its ids: hint '1' with a and b reads '1ab'.
  expect(
    groups.map(({ hint, units }) => hint.hintText + units.map(({ recordId }) => recordId).join('')),
  ).toEqual(expected);
});
