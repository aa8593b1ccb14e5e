/*
 * Essays go through the whole teacher by way of `correctEssay`, while `topicOf` and `cutRunOn` are
 * also called directly, where single words decide. The sample essays come from a text file, in
 * which those of a level have to stand from the weakest to the best, because the first test
 * compares their scores in that order and `best` is simply the last junior one. Most tests compare
 * two scores or look for a piece of the answer, so they don't fix exact marks, except for the zero
 * of a refused essay and the full marks of one that is long enough.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import type { Level } from './expected.ts';
import { correctEssay } from './index.ts';
import { cutRunOn } from './runOn.ts';
import { topicOf } from './topic.ts';

/**
 * Whatever stands before the first marker is dropped by `slice(1)`.
 */
const samples = readFileSync(new URL('./samples.txt', import.meta.url), 'utf8')
  .split('\n== ')
  .slice(1)
  .map((sample) => {
    // The rest of the marker's line is the level, and the lines below it are the essay.
    const [level = '', ...lines] = sample.trim().split('\n');
    // The level isn't checked here: a misspelled one would just be missing from `samplesFor`.
    return { level: level as Level, text: lines.join('\n') };
  });
const samplesFor = (level: Level) =>
  samples.flatMap((each) => (each.level === level ? each.text : []));
/**
 * Many tests below lean on this one essay; without junior samples it would be empty.
 */
const best = samplesFor('junior').at(-1) ?? '';

const correctionOf = (text: string, level: Level = 'junior', known: string[] = []) =>
  correctEssay(text, { level }, known);
const scoreOf = async (...[text, level]: [string, Level?]) =>
  Number((await correctionOf(text, level)).grading.score);

test.each<Level>(['junior', 'bandFour'])('better essays score higher: %s', async (level) => {
  const scores: number[] = [];
  for (const text of samplesFor(level)) scores.push(await scoreOf(text, level));
  // The set takes out equal scores, so a tie fails as well: 3, 5, 5 would be compared with 3, 5.
  expect(scores).toEqual([...new Set(scores)].sort((one, other) => one - other));
});

test('an essay is corrected also when somebody has leaned on a key', async () => {
  const { polish } = await correctionOf(`I has a dog. ${'a'.repeat(10_000)}`);
  expect(polish.opt_article).toContain('I have a dog.');
});

test('a line that ends in the middle of a sentence is no mistake', async () => {
  // Three of the four line breaks fall inside a sentence. Only the one before "He saw" is a real
  // one, so five lines become two.
  const text = `My best friend is Li Ming. He is tall and he likes
playing basketball with me after school. We often go to
the park together, because it is near our homes. Last
Sunday we went there early in the morning.
He saw many birds.`;
  const { polish, analysis } = await correctionOf(text);
  expect(analysis.grammar_error_analysis).toEqual([]);
  expect(polish.opt_article.split('\n')).toHaveLength(2);
});

test('a first line that lacks its stop is corrected like all others, and a title isn’t', async () => {
  // Both lines have one fault here, which makes two. In the title below, only the second line can
  // have one.
  const { polish, analysis } = await correctionOf('I has a dog\nHe like to run in the park.');
  expect(polish.opt_article).toBe('I have a dog\nHe likes to run in the park.');
  expect(analysis.grammar_error_analysis).toHaveLength(2);
  const title = await correctionOf('There Is No Place Like Home\nHe like to run in the park.');
  expect(title.analysis.grammar_error_analysis).toHaveLength(1);
});

test('half an essay and one with faults get less than the whole', async () => {
  const whole = await scoreOf(best);
  // Wrong verbs, lost endings and a misspelled "the" leave the length nearly the same, so the
  // faults have to lower the score.
  const faulty = best
    .replaceAll(' was ', ' were ')
    .replaceAll('ed ', ' ')
    .replaceAll('the ', 'teh ');
  expect(await scoreOf(best.slice(0, best.length / 2))).toBeLessThan(whole);
  expect(await scoreOf(faulty)).toBeLessThan(whole);
});

test.each([
  ['nothing', ' \n ', '作文是空的'],
  ['Chinese', '我最好的朋友是李梅，她今年十三岁，我们经常一起打篮球。', '请用英语写'],
  [
    'a Chinese task',
    '请以 “Something I Learned from My Teacher” 为题，写一篇英语短文，介绍这位老师教会了你什么。',
    '请用英语写',
  ],
  [
    'pinyin',
    'Wo de hao peng you shi Li Mei. Ta shi san sui. Wo men yi qi da lan qiu.',
    '请用英语写',
  ],
  ['letters', 'asdf jkl qwer uiop zxcv asdf hjkl fghj rtyu vbnm sdfg wert', '请用英语写'],
  ['one sentence again and again', 'I like my school. '.repeat(8), '写了 8 遍'],
  ['three words', 'I like dogs.', '只写了 3 个词'],
  ['one word', 'Hello!', '只写了 1 个词'],
  ['what others have written', best, '不能算你自己的作文'],
])('no points for %s, and the reason', async (_, text, reason) => {
  // The known text has "Yes!" in front, so `best` has to be recognised as a part of something
  // longer.
  const { grading, analysis, rewrite } = await correctionOf(text, 'junior', [`Yes! ${best}`]);
  expect(grading.score).toBe('0');
  expect(analysis.content_review.overall_evaluation).toContain(reason);
  // The reason is no better wording of the essay.
  expect(rewrite).toEqual([{ original: text, revised: expect.stringContaining('没有改写') }]);
});

test('every sentence is mended, each fault has a reason, and better words are offered', async () => {
  const text = `My friend
I have a good friend, he name is Li Ming。He like to runing, he is very happy.
Yesterday we buyed two apple.`;
  const { polish, analysis } = await correctionOf(text);
  expect(polish.opt_article).toBe(`My friend
I have a good friend. His name is Li Ming. He likes running. He is delighted.
Yesterday we bought two apples.`);
  const faults = analysis.grammar_error_analysis.flatMap(({ errors }) => errors);
  const mended = faults.map(({ correction }) => correction).join(', ');
  // The two cut commas and "delighted" are not in this list: they are no grammar faults and are
  // told elsewhere in the analysis.
  expect(mended).toBe('his, running, likes, bought, apples');
  expect(faults.every(({ reason }) => reason)).toBe(true);
  expect(analysis.structure_error_analysis).toHaveLength(2);
  expect(analysis.vocabulary_analysis).toMatchObject([
    { correction: expect.stringContaining('delighted') },
  ]);
});

test('a perfect essay has nothing to change, and one sentence to be proud of', async () => {
  // Nothing is passed as known, or this essay would be refused as copied.
  const { rewrite, analysis } = await correctionOf(best);
  expect(analysis.grammar_error_analysis).toEqual([]);
  // An empty list would mean that the rest is still to come.
  expect(rewrite).toMatchObject([{ revised: expect.stringContaining('这句写得很好') }]);
});

test('a task tells how long an essay should be, and its model essays what it is about', async () => {
  // The third junior sample, so the file needs at least three of them.
  const [, , short = ''] = samplesFor('junior');
  const gradingOf = async (text: string, task: string, models: string[] = []) => {
    const { grading, analysis } = await correctEssay(text, { task, models, marks: 10 }, []);
    const { description_score: content, total_score } = grading;
    return { content: Number(content), total_score, topic: analysis.off_topic_analysis };
  };
  // The essay is the same both times and only the number of words in the task differs, so the
  // length asked for must make the difference.
  const long = await gradingOf(short, '介绍你的宠物。词数 80～100');
  const enough = await gradingOf(short, '介绍你的宠物，不少于 40 词。');
  expect(enough.content).toBeGreaterThan(long.content);
  expect(enough.total_score).toBe('10');

  const model =
    'Skipping rope is my favourite sport. In the break I run to the playground with my classmates, and we jump until the bell rings. It keeps us warm in winter.';
  // The model is given twice because `topicOf` counts a model's word only if more than one model
  // has it.
  const lost = await gradingOf(best, '介绍你的课间活动。词数 80', [model, model]);
  expect(lost.topic).toMatchObject({ is_off_topic: true });
  // The number of words asked for is 80 in both, so only the subject can lower the content mark.
  expect(lost.content).toBeLessThan((await gradingOf(best, '词数 80')).content);
});

// The three outcomes differ: false is on the topic, true is off it, and undefined means there is
// no saying. The last task names no theme and no English word, so nothing is wanted. In the third,
// 学校 only runs the contest and must not count as a subject.
test.each([
  ['介绍你的宠物。', false],
  ['给笔友 Tom 写一封电子邮件，谈谈怎样保护环境。', true],
  ['学校英文报征文 “What an Older Person Taught Me”：这位长辈是谁，教会了你什么。', true],
  ['谈谈你的看法。', undefined],
])('a letter about a dog is off the topic “%s”: %s', (task, isOff) => {
  // It needs at least ten telling words of its own, or `topicOf` would not dare to call it off the
  // topic.
  const letter =
    'Dear Tom, thank you for your email. I have a pet dog called Lucky. It has brown hair and a long tail, and it likes chasing birds. Last week it was ill, so I carried it to the animal hospital. The doctor laughed and said it had eaten too much ice cream. Yours, Li Hua';
  expect(topicOf(letter, task, [])?.is_off_topic).toBe(isOff);
});

test('two whole sentences are cut at their comma, and nothing else is', () => {
  expect(cutRunOn('It was late, we went home.')).toBe('It was late. We went home.');
  const right = [
    'The moment I stood up, my legs began to shake.',
    'She looked at me, her hands trembling.',
    'The harder you work, the luckier you are.',
    'My father sang, my mother danced, and I took photos.',
    'He is Li Lei, the boy who won the race.',
  ];
  // Each sentence is kept whole for a reason of its own: "moment" joins the clauses, "trembling"
  // is no full verb, "the harder … you" is a pair, ", and" continues a list, and "who" tells more
  // about a noun.
  expect(right.filter(cutRunOn)).toEqual([]);
});
