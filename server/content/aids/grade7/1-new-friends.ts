/*
 * Puts together a unit of an exercise book from what the textbook unit already has and from new
 * material. One story does double duty: as a plain recording for the whole unit, and as the script
 * of a choice exercise in the second class hour. `toUnit` in `../index.ts` tells the items apart
 * by their keys: `paper`, `recording`, or neither for an exercise. The spread brings in the
 * textbook's own texts, so a change there shows up here as well.
 */
import { text } from '../../books/exercises.ts';
import newFriends from '../../books/grade7/1-new-friends.ts';
import { choices } from '../../books/listening.ts';
import type { AidUnitFile } from '../index.ts';

/**
 * One line for each array entry, joined by line breaks. The choice questions below lean on its
 * wording: the gate in the first line, the hat and dark glasses on Wednesday, the names on the
 * lunch boxes. Change one of these and options, `right` and `why` must follow.
 */
const greenCap = [
  'Every morning, a boy in a green cap stands at our school gate.',
  'He says hello to every student, and he knows every name.',
  'On my first day, he smiled at me. Hello, Mia, he said. Welcome to our school!',
  'I was very surprised. I was new in town, and nobody knew me.',
  'At lunch, I asked my desk mate about the boy.',
  "That's Theo, she said. He never forgets a name. Nobody knows how he does it.",
  'On Tuesday, I watched him. He did not have a list, and he did not have a phone.',
  'Hello, Sam. Hello, Grace. Hello, Mia. He was right every time.',
  'On Wednesday, I wore a big hat and dark glasses.',
  'Hello, Mia, said Theo. Is it sunny inside today?',
  'On Thursday, I walked behind our tall science teacher.',
  'Good morning, Mr Wood, said Theo. And good morning, Mia.',
  'On Friday, I was late. I took the first lunch box on the kitchen table and ran.',
  'Theo looked at me, and then he looked at my lunch box.',
  'Hello, Grandpa, he said.',
  'I looked at the box, too. It said Grandpa, in big red letters.',
  'So that was it! In our school, everyone has a lunch box, and every lunch box has a name on it.',
  'Now Theo and I stand at the gate together.',
  'He looks at the lunch boxes on the left, and I look at the lunch boxes on the right.',
  'Nobody knows how we do it.',
].join('\n');

/**
 * `toUnit` numbers items in order, first `items`, then hour by hour, and a paper uses up a number
 * too. In a unit with id 8101 the story is 810101, the paper takes 810102, and the two textbook
 * texts are 810103 and 810104. Whatever is put in between moves the ids after it.
 */
export default {
  name: 'Unit 1 New Friends',
  items: [{ recording: '听力故事：The Boy in the Green Cap', script: greenCap }, { paper: 3102 }],
  hours: {
    '第1课时 初次见面': [
      ...newFriends.texts.课文,
      {
        recording: '情景对话：Lost on the First Day',
        script:
          "Nora: Excuse me, is this the way to the music room?\nFelix: I hope so. I'm looking for it, too.\nNora: Are you new?\nFelix: No, I've been here for two years. They paint the doors every summer.",
      },
    ],
    '第2课时 听故事，记细节': [
      choices(
        {
          title: 'The Boy in the Green Cap',
          task: '听故事，选出最佳答案。',
          script: greenCap,
        },
        {
          text: 'Where does Theo stand every morning?',
          options: ['In the kitchen.', 'At the school gate.', 'Behind a teacher.'],
          right: 'B',
          why: '故事第一句说，他每天早上站在校门口。',
        },
        {
          text: 'What did Mia wear on Wednesday?',
          options: ['A green cap.', 'A red coat.', 'A hat and dark glasses.'],
          right: 'C',
          why: '星期三她戴了大帽子和墨镜，Theo 还是认出了她。',
        },
        {
          text: 'How does Theo know the names?',
          options: ['From the lunch boxes.', 'From a list.', 'From his phone.'],
          right: 'A',
          why: '每个饭盒上都写着名字，他既没有名单，也不用手机。',
        },
      ),
      text(
        'My Name on a Box',
        ['My grandfather writes our names on everything.', '我爷爷在所有东西上都写上我们的名字。'],
        ['There is a name on every cup and every umbrella.', '每个杯子、每把雨伞上都有名字。'],
        ['Yesterday, I found a name on a banana.', '昨天，我在一根香蕉上发现了名字。'],
        ['It was his.', '是他自己的。'],
      ),
    ],
  },
} satisfies AidUnitFile;
