/*
 * Builds two kinds of listening task with spoken answers: one where every question has options in
 * brackets, and one where the questions of the first recording have them and those of the second
 * do not. Both builders write their own headings and instructions, take common settings from
 * rules, and pass the result to task. That function joins the questions of all recordings into one
 * list, adds the scripts and the map from recordings to questions, and has entryOf make each
 * answer.
 */
import { sound } from '../media.ts';
import { asked, type Question } from './common/spoken.ts';
import { instruction, type Task } from './common/task.ts';

/**
 * entryOf goes by the presence of the options key to tell this from a plain Question. An empty
 * list would still count as having options and give the tip ().
 */
interface Selecting extends Question {
  /** They stand below the question; the student says the right one. */
  options: string[];
  why: string;
}

/**
 * Kind lets a builder demand options for one recording and not for another: selectingAndAnswering
 * takes a Recording<Selecting> beside a Recording<Question>, and task accepts both.
 */
interface Recording<Kind extends Question> {
  script: string;
  questions: Kind[];
}

interface Common {
  /** For each answer. */
  marks: number;
  /**
   * Named in the headings and passed on as art_play_num, so the text and the setting agree.
   */
  plays: number;
  /** Seconds to read the questions about a recording, and for each answer. */
  times: { read: number; speak: number };
}

/** The student hears two recordings, and chooses what to answer. */
export const selecting = ({
  recordings,
  ...common
}: Common & { recordings: [Recording<Selecting>, Recording<Selecting>] }): Task => {
  // recordings is a pair because the instructions name a first and a second one and prepare_time
  // has two entries. A third would need a further instruction and a further time.
  const { plays, times } = common;
  const read = `现在你有${times.read}秒钟的时间阅读问题。`;
  // The two times after rules replace the ones it sets, so they must stay below the spread.
  // prepare_time gets an entry per recording, and answer_time covers all answers together: five
  // questions of 4 seconds in the sample give 20, where rules alone would give 4.
  return task('2024', '听选信息', common, recordings, {
    title_map: {
      title1: '听选信息',
      title1_audio: sound('Listening for information.'),
      title2: `听两段录音，每段播放${plays}遍。请根据所听内容，用括号中的信息口头回答问题。`,
      title2_audio: sound(
        'Listen to two recordings and answer the questions. Choose from the words in brackets.',
      ),
    },
    chap_info: [
      instruction(
        '回答可以是单词、词组或句子。',
        'You may answer with words or with whole sentences.',
      ),
      instruction(
        `请听第一段录音。${read}`,
        `The first recording. You have ${times.read} seconds to read the questions.`,
      ),
      instruction(
        `请听第二段录音。${read}`,
        `The second recording. You have ${times.read} seconds to read the questions.`,
      ),
    ],
    ...rules('', common),
    prepare_time: [times.read, times.read],
    answer_time: times.speak * recordings.flatMap(({ questions }) => questions).length,
  });
};

/** First the student chooses what to answer, then there are no options any more. */
export const selectingAndAnswering = ({
  selecting,
  answering,
  ...common
}: Common & { selecting: Recording<Selecting>; answering: Recording<Question> }): Task => {
  // Inside this function, selecting is the recording from the argument and hides the exported
  // function of the same name.
  const { plays, times } = common;
  // The same object stands in chap_info and second_chap_info, so changing it in place would alter
  // both parts.
  const listen = instruction(
    `请听录音。现在你有${times.read}秒钟的时间阅读问题。`,
    `You have ${times.read} seconds to read the questions. Then listen.`,
  );
  // The order of the pair decides the numbering: with three questions in the first part and two in
  // the second, title_ques_map becomes [[0, 1, 2], [3, 4]]. The two calls of rules do not collide,
  // because the second puts second_ before each key. answer_time stays the time for one answer
  // here, not a sum as in selecting.
  return task('2039', '听选信息并回答问题', common, [selecting, answering], {
    title_map: {
      title1: '听选信息并回答问题',
      title1_audio: sound('Listening and answering.'),
      title2: `本节分为两部分，录音均播放${plays}遍。`,
      title2_audio: sound('This section has two parts. Listen carefully.'),
    },
    chap_info: [
      instruction(
        '第一部分：请用括号中的信息口头回答问题。',
        'In the first part, choose from the words in brackets.',
      ),
      listen,
    ],
    second_chap_info: [
      instruction(
        '第二部分：问题没有备选答案，请用自己的话回答。',
        'In the second part, answer in your own words.',
      ),
      listen,
    ],
    ...rules('', common),
    ...rules('second_', common),
  });
};

/** What holds for all recordings of a part. */
const rules = (prefix: '' | 'second_', { plays, times }: Common) => ({
  [`${prefix}prepare_time`]: [times.read],
  [`${prefix}answer_time`]: times.speak,
  [`${prefix}art_play_num`]: plays,
  [`${prefix}play_num`]: 1,
  [`${prefix}display_question`]: 1,
});

/**
 * Completes the file for both builders. title and title_ques_map come after the spread, so they
 * win over fields of that name in the file passed in.
 */
function task(
  biz: string,
  name: string,
  { marks }: Common,
  recordings: Recording<Question | Selecting>[],
  file: Task['file'],
): Task {
  // Holds the very objects from the recordings, which lets indexOf find them below by identity.
  // Each question must be an object of its own: one used twice would point to its first place both
  // times.
  const questions = recordings.flatMap((recording) => recording.questions);
  return {
    biz,
    name,
    file: {
      ...file,
      title: recordings.map(({ script }) => ({ text: script, audio: sound(script) })),
      title_ques_map: recordings.map((recording) =>
        recording.questions.map((question) => questions.indexOf(question)),
      ),
    },
    answers: questions.map((question) => ({ marks, file: entryOf(question) })),
    saysNumbers: true,
  };
}

function entryOf(question: Question | Selecting) {
  const file = asked(question);
  if (!('options' in question)) return file;
  // The first sample question gives (A snake. / A rabbit. / A hamster.), full stops included.
  const tip = `(${question.options.join(' / ')})`;
  // ext is spread again because the outer spread copies just the top level: an ext with answer_tip
  // alone would lose the fields that asked put there.
  return { ...file, analyze: question.why, ext: { ...file.ext, answer_tip: tip } };
}

/**
 * Both builders run while the module loads. These calls must stay below rules, a const that throws
 * if it is read before its line has run; task and entryOf are function declarations and do not
 * depend on their place.
 */
export const samples = [
  selecting({
    marks: 1,
    plays: 1,
    times: { read: 3, speak: 4 },
    recordings: [
      {
        script:
          "M: Good afternoon. Are you looking for a pet?\nGirl: Yes. My brother wants a snake, but I'd like a rabbit.\nM: I'm sorry, the last rabbit went home with a family this morning. How about a hamster?\nGirl: Oh, look at its little hands! Is it difficult to look after?\nM: Not at all. But it sleeps all day and runs all night.\nGirl: Just like my brother! I'll take it. How much is it?\nM: Thirty yuan. And the cage is fifty.\nGirl: We still have a cage at home, thank you.",
        questions: [
          {
            question: 'Which pet does the girl buy?',
            options: ['A snake.', 'A rabbit.', 'A hamster.'],
            why: '兔子早上卖完了，女孩买了仓鼠（hamster）。',
            ways: ['A hamster.', 'She buys a hamster.', 'The girl buys a hamster.'],
            keywords: ['hamster'],
          },
          {
            question: 'How much does she pay?',
            options: ['Thirty yuan.', 'Fifty yuan.', 'Eighty yuan.'],
            why: '家里有笼子，她只付仓鼠的 30 元。',
            ways: ['Thirty yuan.', 'She pays thirty yuan.', 'Only thirty yuan.'],
            keywords: ['thirty'],
          },
        ],
      },
      {
        script:
          'Boy: I learned to swim when I was nine. My father wanted to teach me in the sea, but the waves were too high. My aunt took me to a swimming pool, but I only held on to the ladder. In the end, my cousin Ella taught me, and she is just a year older than me! Every day, she threw a spoon into the water, and I had to bring it back. After two weeks, I could swim like a fish. But Grandma has no spoons in her kitchen any more.',
        questions: [
          {
            question: 'Who taught the boy to swim?',
            options: ['His father.', 'His aunt.', 'His cousin.'],
            why: '爸爸和姑姑都没有教会他，最后是表姐 Ella 教会的。',
            ways: ['His cousin.', 'His cousin taught him.', 'It was his cousin Ella.'],
            keywords: ['cousin'],
          },
          {
            question: 'What did he have to bring back?',
            options: ['A fish.', 'A spoon.', 'A ladder.'],
            why: 'Ella 每天把勺子扔进水里让他捞。',
            ways: [
              'A spoon.',
              'He had to bring back a spoon.',
              'A spoon that she threw into the water.',
            ],
            keywords: ['spoon'],
          },
          {
            question: 'How long did it take him to learn?',
            options: ['Nine days.', 'Two weeks.', 'A year.'],
            why: 'After two weeks, I could swim：两个星期后学会了。',
            ways: ['Two weeks.', 'It took him two weeks.', 'He learned it in two weeks.'],
            keywords: ['two weeks'],
          },
        ],
      },
    ],
  }),
  selectingAndAnswering({
    marks: 1.5,
    plays: 1,
    times: { read: 3, speak: 4 },
    selecting: {
      script:
        "W: Next, please. Where is your parcel going?\nM: To my sister in Canada. It's her birthday on Sunday.\nW: By ship, it's forty yuan, and it takes six weeks. By plane, it's a hundred and twenty, and it takes four days. What's in it?\nM: A pair of socks and a cheesecake.\nW: A cheesecake? In six weeks, it will walk to Canada by itself.\nM: You're right. Four days, please.",
      questions: [
        {
          question: 'Who is the parcel for?',
          options: ['His mother.', 'His sister.', 'His friend.'],
          why: '包裹是寄给在加拿大的姐姐（妹妹）的。',
          ways: ['His sister.', 'It is for his sister.', "The man's sister in Canada."],
          keywords: ['sister'],
        },
        {
          question: 'What is in the parcel besides the socks?',
          options: ['A pair of shoes.', 'A birthday card.', 'A cake.'],
          why: '包裹里是一双袜子和一个芝士蛋糕。',
          ways: ['A cake.', 'There is a cheesecake.', 'There is also a cake in it.'],
          keywords: ['cake'],
        },
        {
          question: 'How much does the man pay?',
          options: ['Forty yuan.', 'A hundred and twenty yuan.', 'A hundred and sixty yuan.'],
          why: '他选了四天到的空运，120 元。',
          ways: [
            'A hundred and twenty yuan.',
            'He pays a hundred and twenty yuan.',
            'A hundred and twenty, because it goes by plane.',
          ],
          keywords: ['twenty'],
        },
      ],
    },
    answering: {
      script:
        'Girl: My uncle Otto repairs clocks. There are eighty-three clocks in his shop, and no two of them show the same time. When I was small, I asked him which one was right. "None of them," he said. "I look at the cat. When she sits down in front of her plate, it is half past five." He is late for everything, but nobody minds. He would have been late for his own wedding, but my aunt had told him to come an hour earlier than everyone else. So he arrived exactly on time.',
      questions: [
        {
          question: "What is Uncle Otto's job?",
          ways: [
            'He repairs clocks.',
            'He works in a shop and repairs clocks.',
            'His job is to repair clocks.',
          ],
          keywords: ['repairs', 'clocks'],
        },
        {
          question: 'How does he know that it is half past five?',
          ways: [
            'He looks at his cat.',
            'The cat sits down in front of her plate.',
            'His cat waits for her food at half past five.',
          ],
          keywords: ['cat'],
        },
      ],
    },
  }),
];
