/*
 * Checks the steps of section B, parsed by way of the code 1049 rather than by calling its parser
 * directly. Each step is written with the question index that holds once it is entered, which
 * shows when the page moves on to the next group.
 */
import { expect, it } from 'vitest';
import type { QuestionModule } from '@/base/modules';
import { paperDetail } from '../../loading/paperDetail';
import { parseQuestion } from '../../loading/parsePaper';
import { plainItem, type TopicBaseItem } from '../../model/records';
import type { ListeningItem } from '../common/item/listeningItem';
import { listenSectionBSteps } from './steps';

const file = {
  id: 5,
  title_name_audio: 'title.mp3',
  chap_info: ['section', 'first', 'second'].map((name) => ({ intro_audio: `${name}.mp3` })),
  prepare_time: [7, 8],
  answer_time: 5,
  check_time: 30,
  article_play_num: 2,
  title: [{ audio: 'passage.mp3' }, { audio: 'conversation.mp3' }],
  title_ques_map: [
    [0, 1],
    [2, 3, 4],
  ],
  ques_list: [0, 1, 2, 3, 4].map((id) => ({
    id,
    title_audio: `${id}.mp3`,
    answer: [['A']],
    ext: { choose_list: [] },
  })),
  has_interval_time: 1,
  interval_time: 60,
};
const parse = (changes = {}, module: QuestionModule = 'paper') =>
  parseQuestion('1049', { ...file, ...changes }, paperDetail.read({}), module) as ListeningItem;

/**
 * The second argument holds the items of the paper. By default the section is the first of them;
 * another item can be given to stand in front.
 */
const stepsOf = (item: ListeningItem, first: TopicBaseItem = item) =>
  listenSectionBSteps(item, [first]).map((step) => {
    step.enter?.();
    if (step.do === 'play') return `${item.curSelectIndex}: ${step.source}`;
    return step.do === 'countdown' && `${item.curSelectIndex}: ${step.seconds}s`;
  });

// The index jumps to 2 with second.mp3, before the reading time and the recording of that group,
// so its questions can be read in advance. The two values of prepare_time go to the two groups in
// turn.
it('keeps the stored step numbers', () => {
  expect(stepsOf(parse())).toEqual([
    '0: title.mp3',
    '0: section.mp3',
    '0: first.mp3',
    '0: 7s',
    '0: passage.mp3',
    ...['0: 0.mp3', '0: 5s', '1: 1.mp3', '1: 5s'],
    '2: second.mp3',
    '2: 8s',
    '2: conversation.mp3',
    ...['2: 2.mp3', '2: 5s', '3: 3.mp3', '3: 5s', '4: 4.mp3', '4: 5s'],
    '4: 30s',
    '4: 60s',
  ]);
});

// The steps stay and only their seconds drop to 0. Outside a paper both times are 0; in a paper
// that opens with another kind of item the check is 0 but the 60 seconds of rest remain.
it('lets the student check and rest in whole papers that open with listening', () => {
  expect(stepsOf(parse({}, 'stuSpecial')).slice(-2)).toEqual(['4: 0s', '4: 0s']);
  expect(stepsOf(parse(), plainItem.create()).slice(-2)).toEqual(['4: 0s', '4: 60s']);
});

// All five questions follow the first recording. The three steps that would open a second group
// fall away, which makes 17 steps instead of 20.
it('takes all questions to the first recording when the file has no groups', () => {
  const steps = stepsOf(parse({ title_ques_map: undefined }));
  expect(steps.slice(4, 8)).toEqual(['0: passage.mp3', '0: 0.mp3', '0: 5s', '1: 1.mp3']);
  expect(steps).toHaveLength(17);
});
