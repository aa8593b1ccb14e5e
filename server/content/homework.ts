/** What teachers have given their classes to do: papers, and practices of textbooks. */
import type { PlacedPractice } from './books/index.ts';
import { type Paper, papers } from './papers/index.ts';
import { allPractices } from './practices.ts';

/**
 * A piece of homework carries either a paper or practices, not both. The other key is declared as
 * optional and undefined, so code may read `homework.paper` on any entry, and a check of it tells
 * TypeScript which of the two it holds.
 */
export type Homework = Facts &
  ({ paper: Paper; practices?: undefined } | { practices: PlacedPractice[]; paper?: undefined });

interface Facts {
  /**
   * Ids must differ across all classes, which numbers.test.ts checks. In this list those of class
   * 80703 start with 61 and that of 80801 with 62.
   */
  id: number;
  /**
   * A string, so comparing it strictly with a number fails.
   */
  classNo: string;
  name: string;
  /** The app's word for its kind. */
  type: 'exam' | 'sync' | 'expa' | 'dubb' | 'phonetic' | 'class_room' | 'mentor_school_exam';
  /** It is due on this day at nine in the evening, counted from today: there is always some to do. */
  dueIn: number;
  /** How it stands before the student has submitted it. */
  state?: 'late' | 'sentBack';
  /** Whoever has less is sent back to do it again. */
  passMark?: number;
}

/**
 * The lookup runs while this module loads, so a wrong id stops the import instead of leaving
 * homework without its paper. Entries with the same id share one Paper object: 6104 and 6111 both
 * hold paper 3102.
 */
const paperWith = (id: number): Paper => {
  const found = papers.find((each) => each.id === id);
  if (!found) throw new Error(`there is no paper ${id}`);
  return found;
};

/**
 * Keeps the order of the given names, so 6109 starts with 'The Lost Glasses' and ends with 'Small
 * but Fast'.
 */
const named = (...names: string[]): PlacedPractice[] =>
  names.map((name) => {
    // The name has to match exactly, including a suffix such as ' 单词'. If two practices had the
    // same name, the first in `allPractices` would be taken. Renaming a practice means changing
    // its name here too.
    const found = allPractices.find((each) => each.name === name);
    if (!found) throw new Error(`no practice is called ${name}`);
    return found;
  });

/**
 * Has to stay below `paperWith` and `named`: both are constants that the entries call while the
 * list is being built.
 */
export const allHomework: Homework[] = [
  {
    id: 6101,
    classNo: '80703',
    name: 'Unit 1 对话跟读与单词',
    type: 'sync',
    dueIn: 2,
    passMark: 60,
    practices: named('The New Boy', 'New Friends 单词'),
  },
  {
    id: 6102,
    classNo: '80703',
    name: '周末听说：我的校园生活',
    type: 'exam',
    dueIn: 4,
    paper: paperWith(3103),
  },
  {
    id: 6103,
    classNo: '80703',
    name: 'Unit 1 短文跟读',
    type: 'sync',
    dueIn: 1,
    state: 'sentBack',
    passMark: 60,
    practices: named('My Desk Mate'),
  },
  {
    id: 6104,
    classNo: '80703',
    name: '两分钟听说热身',
    type: 'exam',
    dueIn: 1,
    state: 'sentBack',
    paper: paperWith(3102),
  },
  {
    id: 6105,
    classNo: '80703',
    name: 'Unit 2 单词（可补交）',
    type: 'sync',
    dueIn: 1,
    state: 'late',
    practices: named('My Day 单词'),
  },
  {
    id: 6106,
    classNo: '80703',
    name: '第一次练习（可补交）',
    type: 'exam',
    dueIn: 1,
    state: 'late',
    paper: paperWith(3101),
  },
  {
    id: 6107,
    classNo: '80703',
    name: '电影配音：帮我一把',
    type: 'dubb',
    dueIn: 5,
    practices: named('帮我一把'),
  },
  {
    id: 6108,
    classNo: '80703',
    name: '音标：咬住舌尖的两个音',
    type: 'phonetic',
    dueIn: 6,
    passMark: 60,
    practices: named('音标 /θ/', '音标 /ð/'),
  },
  {
    id: 6109,
    classNo: '80703',
    name: 'Unit 1 听力与听写',
    type: 'sync',
    dueIn: 3,
    passMark: 60,
    practices: named('The Lost Glasses', 'Club Day', 'New Friends 听写', 'Small but Fast'),
  },
  {
    id: 6110,
    classNo: '80703',
    name: '课外阅读：石头汤',
    type: 'expa',
    dueIn: 6,
    passMark: 60,
    practices: named('A Hungry Traveller', 'Everyone Adds Something'),
  },
  {
    id: 6111,
    classNo: '80703',
    name: '课堂练习：两分钟听说热身',
    type: 'class_room',
    dueIn: 1,
    paper: paperWith(3102),
  },
  {
    id: 6112,
    classNo: '80703',
    name: '机房考试：我的校园生活',
    type: 'mentor_school_exam',
    dueIn: 2,
    paper: paperWith(3103),
  },
  {
    id: 6201,
    classNo: '80801',
    name: 'Unit 1 对话跟读',
    type: 'sync',
    dueIn: 3,
    passMark: 60,
    practices: named('A Noise at Midnight', 'A Trip to Remember 单词'),
  },
];
