/*
 * Builds two kinds of task in which a recording is followed by spoken answers. `preparedAnswers`
 * and `factsAndOpinion` each work out the instruction and the timing fields that differ between
 * them, and gather the rest of their input as `heard`. Both then hand over to `task`, which adds
 * the script, its audio and the play count, and turns the questions into answer entries through
 * `asked`. `task` is a constant that stands below its callers, so they may only be called once it
 * has been set; `samples` calls them while the module loads and has to stay below it.
 */
import { sound } from '../media.ts';
import { asked, type Question } from './common/spoken.ts';
import { instruction, type Task } from './common/task.ts';

/**
 * Both builders take these three fields and pass them on untouched as `heard`. What differs
 * between the types, the questions and the times, is added to this in each builder's own parameter
 * type.
 */
interface Heard {
  /** For each answer. */
  marks: number;
  /**
   * Goes into the printed Chinese instruction as well as into `art_play_num`, so the number that
   * the student reads and the number in the file come from one value.
   */
  plays: number;
  /**
   * Used twice in `task`: whole as `title_text`, and as the source of the audio. In a dialogue
   * each turn starts on a new line with its speaker's mark, such as "M:" or "W:".
   */
  script: string;
}

/** The student hears a recording and answers questions about it, each after a moment to think. */
export const preparedAnswers = ({
  times,
  questions,
  ...heard
}: Heard & {
  /**
   * Their number is printed in the instruction and multiplies the speaking time, so a question
   * more or less changes both. `answer_time` is a total for all answers, while `sub_prepare_time`
   * stays the time before a single one.
   */
  questions: Question[];
  /** Seconds to read the questions, and to prepare and to give each answer. */
  times: { read: number; prepare: number; speak: number };
}): Task =>
  task('2025', '听后回答', heard, questions, {
    chap_info: [
      instruction(
        `请听录音，然后口头回答${questions.length}个问题。录音播放${heard.plays}遍。现在你有${times.read}秒钟的时间阅读问题。`,
        `Listen to the recording and answer the questions. You have ${times.read} seconds to read them.`,
      ),
    ],
    time: [times.read],
    sub_prepare_time: times.prepare,
    answer_time: times.speak * questions.length,
  });

/** The first answer tells what was heard, the second what the student thinks of it. */
export const factsAndOpinion = ({
  times,
  questions,
  ...heard
}: Heard & {
  /**
   * A pair and not a list, because the instruction speaks of a first and a second question and the
   * two time arrays hold one entry for each, in this order. The type checker refuses a third
   * question, which would have no time of its own.
   */
  questions: [facts: Question, opinion: Question];
  times: { prepareFacts: number; speakFacts: number; prepareOpinion: number; speakOpinion: number };
}): Task =>
  task('2046', '听后简述和回答', heard, questions, {
    question_prefix: '听短文，简述内容并表达观点',
    chap_info: [
      instruction(
        `你将听到一篇短文，播放${heard.plays}遍。请先根据短文内容回答第一个问题，再就第二个问题谈谈自己的看法。`,
        'You will hear a passage. Answer the first question with facts from the passage, and the second one with your own ideas.',
      ),
    ],
    prepare_time: [times.prepareFacts, times.prepareOpinion],
    answer_time: [times.speakFacts, times.speakOpinion],
  });

/**
 * `file` is spread first, so the fields set here win if a caller passes one of the same name.
 * Every question gets the same `marks`, which makes the worth of a task `marks` times the number
 * of questions. The answers keep the order of `questions`, and that is the order in which the
 * student gives them.
 */
const task = (
  biz: string,
  name: string,
  { marks, plays, script }: Heard,
  questions: Question[],
  file: Task['file'],
): Task => ({
  biz,
  name,
  file: {
    ...file,
    title_text: script,
    title_audio: sound(script),
    art_play_num: plays,
    display_question: 1,
  },
  answers: questions.map((question) => ({ marks, file: asked(question) })),
});

/**
 * In the first sample, four questions at 4 seconds each give an `answer_time` of 16, and at 2
 * marks each the task is worth 8. The second keeps its times apart: `prepare_time` is [3, 3] and
 * `answer_time` is [8, 10], facts before opinion, for 10 marks in all.
 */
export const samples = [
  preparedAnswers({
    marks: 2,
    plays: 1,
    times: { read: 3, prepare: 2, speak: 4 },
    script:
      "M: Excuse me, is this where the snail race is?\nW: Yes! Have you got your snail with you?\nM: I have to bring my own?\nW: Of course. It's easy. You put your snail in the middle of this round table, and the first one at the edge wins. Don't touch it. You may only talk to it.\nM: How long does a race take?\nW: The fastest one took four minutes. Last year, we needed an hour and a half, because all the snails fell asleep.\nM: And what does the winner get?\nW: You get a cup. Your snail gets a large green salad.",
    questions: [
      {
        question: 'Where do the snails start?',
        ways: [
          'In the middle of the table.',
          'They start in the middle of a round table.',
          'The race starts in the middle of the table.',
        ],
        keywords: ['middle', 'table'],
      },
      {
        question: 'How long did the fastest race take?',
        ways: [
          'Four minutes.',
          'It took four minutes.',
          'The fastest race took only four minutes.',
        ],
        keywords: ['four minutes'],
      },
      {
        question: 'Why did the race last year take so long?',
        ways: [
          'Because the snails fell asleep.',
          'All the snails fell asleep.',
          'It took so long because all of them fell asleep.',
        ],
        keywords: ['asleep'],
      },
      {
        question: 'What does the fastest snail get?',
        ways: ['A salad.', 'It gets a large green salad.', 'The winner gets a salad to eat.'],
        keywords: ['salad'],
      },
    ],
  }),
  factsAndOpinion({
    marks: 5,
    plays: 1,
    times: { prepareFacts: 3, speakFacts: 8, prepareOpinion: 3, speakOpinion: 10 },
    script:
      'W: Last May, a small hotel on the coast tried something unusual. Guests who hand in their phones when they arrive pay twenty percent less. The phones sleep in a box behind the front desk. The owner, Clara Webb, thought that three or four guests a month would do it. In fact, more than half of them do. In the first few hours, she says, they keep touching their empty pockets. On the second day, they begin to talk to strangers at breakfast. It is not always easy, though. Two guests got lost on a walk, and one man came down in his pyjamas at three in the morning and asked to see his phone. Just to see it.',
    questions: [
      {
        question: 'What does the hotel offer its guests, and how does it change them?',
        ways: [
          'Guests pay less if they hand in their phones. At first, they keep touching their pockets, but on the second day, they start to talk to other people.',
          'The hotel takes twenty percent off the price for guests who give away their phones. After a day, these guests begin to talk to strangers at breakfast.',
          'People who leave their phones at the front desk get a cheaper room. They miss them in the beginning, but then they talk more with each other.',
        ],
        keywords: ['phones', 'talk'],
      },
      {
        question: 'Would you hand in your phone for a weekend? Give your reasons.',
        ways: [
          'Yes, I would, because I often look at my phone without any reason. Without it, I would have more time for my family. I could read a book or go for a walk, and I would probably sleep better, too.',
          "No, I wouldn't, because I need my phone to find my way and to take pictures. If something happened to my grandparents, I would want to know at once. I'd rather turn off the sound and put it in my bag.",
          "I would like to try it because it sounds like an adventure. The first day would be hard, but I think I would notice more things around me. But I would tell my parents first so that they don't worry.",
        ],
        keywords: ['because'],
      },
    ],
  }),
];
