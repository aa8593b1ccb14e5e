/*
 * Builds three kinds of reading task whose questions all end up as options with one right letter.
 * Each builder puts its material into `title_text`, in a form of its own, and lets `choice` make
 * the answer entries. `cloze` and `reading` hand their options on as they are, while `matching`
 * first replaces each person's short list with the names of all offers and moves the right letter
 * along with it. The builders share no state, and the layout of the text that comes in is what
 * they rely on.
 */
import { type Choice, letters } from '../choice.ts';
import type { Picture } from '../media.ts';
import { choice } from './common/choices.ts';
import type { Task } from './common/task.ts';

/**
 * What the three builders have in common. `marks` counts for one blank, person or question, so the
 * ten blanks of the sample at 1 mark each make a task of 10.
 */
interface Text {
  /** For each question. */
  marks: number;
  /**
   * Its layout depends on the builder. `cloze` replaces every run of exactly four underscores with
   * an underlined gap, and the gaps have to come in the same order and number as `blanks`, since
   * nothing but their position connects them. `matching` cuts the text at empty lines. `reading`
   * prints it unchanged.
   */
  text: string;
}

/** A text with blanks, each written as "____". */
export const cloze = ({
  name = '完形填空',
  marks,
  text,
  blanks,
}: Text & { name?: '补全对话' | '完形填空'; blanks: Omit<Choice, 'text'>[] }): Task => ({
  biz: '3001',
  name,
  file: {
    intro_title: '通读下面的材料，掌握其大意，从每题所给的选项中选出最佳选项。',
    title_text: text.replaceAll('____', `<u>${' '.repeat(6)}</u>`),
  },
  answers: blanks.map((blank) => choice(marks, { text: '', ...blank })),
});

/** Offers with an empty line between them, and people who look for one each. */
export const matching = ({
  marks,
  title,
  text,
  people,
}: Text & { title: string; people: Choice[] }): Task => {
  // One empty line separates two offers, so there may be none inside an offer, or it would count
  // as two and all later letters would move on by one. With two empty lines in a row, the next
  // offer would begin with a line break and its name would be empty.
  const offers = text.split('\n\n');
  // The first line of an offer is its name, and these names become the options of every person.
  // `split` always returns at least one piece here, so the empty string only satisfies the type
  // checker.
  const names = offers.map((offer) => offer.split('\n')[0] ?? '');
  return {
    biz: '3002',
    name: '信息匹配',
    file: {
      intro_title: '阅读下面的材料，为每个人物选择最合适的一项。',
      center_title: title,
      title_text: offers.map((offer, at) => `${letters[at]}. ${offer}`).join('\n\n'),
    },
    answers: people.map(({ options, right, ...person }) => {
      // `right` is a letter in the person's own short list, but the page shows all offers, so the
      // letter has to be translated by way of the name. For Jack, C is the third of his options,
      // "Shadow Theatre"; that is the fourth offer, at index 3, and his answer becomes D. The
      // names are compared exactly, so each option must repeat the first line of its offer to the
      // letter, capitals and spaces included.
      const wanted = names.indexOf(options[letters.indexOf(right)] as string);
      return choice(marks, { ...person, options: names, right: letters[wanted] ?? right });
    }),
  };
};

/**
 * A picture has to be in two places: as an image tag after the text, and in `resources_list`. Both
 * are taken from the same object, so the file name in the tag fits the entry in the list. Without
 * a picture, the text gets no tag and the list is empty, but it is still there.
 */
export const reading = ({
  marks,
  text,
  picture,
  questions,
}: Text & { picture?: Picture; questions: Choice[] }): Task => ({
  biz: '3003',
  name: '阅读理解',
  file: {
    intro_title: '阅读下面的短文，从每题所给的选项中选出最佳选项。',
    title_text: picture ? `${text}\n<img src="${picture.file}">` : text,
    resources_list: picture ? [picture] : [],
  },
  answers: questions.map((question) => choice(marks, question)),
});

/**
 * These run while the module loads, one for each builder. In the matching sample, the people's own
 * letters are C, A, B, D, A, and after the translation they are D, B, A, E, C, because there are
 * five offers and each person lists only four. Whoever renames an offer has to rename it in the
 * options of the people too. The reading sample has no picture and shows the case with an empty
 * `resources_list`.
 */
export const samples = [
  cloze({
    marks: 1,
    name: '完形填空',
    text: 'My family lives on the ninth floor of a tall building. For years, I met the same people in the lift every morning, but nobody ever ____. We all looked at our phones or at our shoes.\nOne evening in December, the lift suddenly ____ between the fifth and the sixth floor. There were six of us in it. The light went out, and a little girl began to ____. "Don\'t be ____," said the tall man from the seventh floor. He had a deep voice, and he started to sing. To my ____, he sang very badly. The girl became quiet. Then she laughed, and soon we were ____ laughing.\nWe had to wait for two hours. An old lady opened her shopping bag and ____ her bread and oranges with us. I learned that she had once been a pilot, and that the tall man was ____ a book about mice. When the door ____ opened, nobody wanted to go home.\nSince then, we have met on the stairs on the last Friday of every month. We still use the old lift. And every time it ____ a little, everybody looks up and smiles.',
    blanks: [
      {
        options: ['spoke', 'paid', 'slept', 'got in'],
        right: 'A',
        why: '大家只看手机或鞋子，没有人说话。',
      },
      {
        options: ['arrived', 'stopped', 'started', 'rang'],
        right: 'B',
        why: '电梯停在五楼和六楼之间，后文说他们等了两个小时。',
      },
      {
        options: ['sing', 'jump', 'cry', 'read'],
        right: 'C',
        why: '灯灭了，小女孩哭了起来；下文 became quiet 是提示。',
      },
      {
        options: ['late', 'lazy', 'proud', 'afraid'],
        right: 'D',
        why: '男士在安慰小女孩：别害怕。',
      },
      {
        options: ['surprise', 'advice', 'question', 'answer'],
        right: 'A',
        why: 'to my surprise 意为“令我惊讶的是”：声音低沉的人却唱得很难听。',
      },
      { options: ['both', 'all', 'either', 'none'], right: 'B', why: '电梯里有六个人，用 all。' },
      {
        options: ['sold', 'counted', 'shared', 'hid'],
        right: 'C',
        why: 'share something with somebody：与某人分享。',
      },
      {
        options: ['writing', 'wearing', 'cooking', 'driving'],
        right: 'A',
        why: '宾语是 a book，只能是在写一本书。',
      },
      {
        options: ['hardly', 'never', 'seldom', 'finally'],
        right: 'D',
        why: '等了两个小时，门终于开了。',
      },
      {
        options: ['speaks', 'grows', 'shakes', 'counts'],
        right: 'C',
        why: '电梯旧了，会轻轻晃动，让大家想起那个晚上。',
      },
    ],
  }),
  matching({
    marks: 2,
    title: 'Weekend Workshops',
    text: 'Flowerpot Bread\nSaturday, 8 to 11 a.m. Mix, wait, bake, eat! Please bring a clean flowerpot.\n\nBird Boxes\nSaturday, 2 to 5 p.m. You will work with wood, hammers and saws, so wear old clothes. From the age of 12.\n\nNight Photos\nSaturday, 7 to 9 p.m. Learn to take pictures in the dark. Bring your own camera.\n\nShadow Theatre\nSunday, 10 a.m. to noon. Cut out paper animals and play a story behind a white cloth. No experience needed.\n\nBicycle Doctor\nSunday, 2 to 4 p.m. Repair a flat tyre in less than ten minutes. Bring your own bicycle.',
    people: [
      {
        text: 'Jack, 12, has piano lessons on Saturdays. He has neither a camera nor a bicycle.',
        options: ['Flowerpot Bread', 'Night Photos', 'Shadow Theatre', 'Bicycle Doctor'],
        right: 'C',
        why: 'Jack 周六没空，又没有自行车，只能选周日上午的皮影戏。',
      },
      {
        text: 'Ella, 13, would like to make something out of wood for her garden.',
        options: ['Bird Boxes', 'Flowerpot Bread', 'Shadow Theatre', 'Bicycle Doctor'],
        right: 'A',
        why: '她想用木头为花园做点东西，鸟屋（bird boxes）正合适。',
      },
      {
        text: 'Rosa, 11, gets up early at weekends and is always hungry.',
        options: ['Bird Boxes', 'Flowerpot Bread', 'Night Photos', 'Bicycle Doctor'],
        right: 'B',
        why: '烤面包从早上八点开始，做完就能吃。',
      },
      {
        text: 'Ben, 14, rides to school, and last week he was late because of a nail on the road.',
        options: ['Flowerpot Bread', 'Night Photos', 'Shadow Theatre', 'Bicycle Doctor'],
        right: 'D',
        why: '路上的钉子扎破了车胎，他需要学会补胎。',
      },
      {
        text: 'Mike, 15, got a camera for his birthday. He works in a shop until six.',
        options: ['Night Photos', 'Bird Boxes', 'Flowerpot Bread', 'Shadow Theatre'],
        right: 'A',
        why: '他有相机，晚上才有空，适合夜间摄影。',
      },
    ],
  }),
  reading({
    marks: 2,
    text: 'There is a goose at our school gate. His name is Gustav. He came three years ago, on a cold Monday in November, and he never left. He sleeps behind the kitchen, and the cook gives him carrots.\nGustav knows every student and every teacher. He never makes a sound when we come in. But when a stranger opens the gate, he is louder than our school bell. Last month, a man wanted to take two bicycles at night. Gustav ran after him all the way to the police station! The man was so afraid that he asked the police to close the door.\nNow Gustav has his own photo in the hall, between the head teacher and the football team.',
    questions: [
      {
        text: 'Where does Gustav sleep?',
        options: [
          'At the school gate.',
          'Behind the kitchen.',
          'In the hall.',
          'At the police station.',
        ],
        right: 'B',
        why: '第一段：He sleeps behind the kitchen.',
      },
      {
        text: 'When is Gustav loud?',
        options: [
          'When the bell rings.',
          'When he is hungry.',
          'When the students come in.',
          'When a stranger comes in.',
        ],
        right: 'D',
        why: '第二段：陌生人开门时，它叫得比校铃还响。',
      },
      {
        text: 'What did the man want to do at night?',
        options: ['Catch the goose.', 'Take two bicycles.', 'Visit the cook.', 'Call the police.'],
        right: 'B',
        why: '第二段：a man wanted to take two bicycles at night.',
      },
      {
        text: 'Why is there a photo of Gustav in the hall?',
        options: [
          'Because the school is proud of him.',
          'Because he plays football.',
          'Because nobody can find him.',
          'Because he is the oldest goose in town.',
        ],
        right: 'A',
        why: '它把小偷一路追到了警察局，学校为它感到骄傲，所以把照片挂在大厅。',
      },
    ],
  }),
];
