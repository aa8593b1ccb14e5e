import { picture, sound } from '../media.ts';
import { type Blank, blanks } from './common/blanks.ts';
import type { Task } from './common/task.ts';

/** The student finds out who belongs to which part of a picture, and writes its letter. */
export const match = (task: {
  /** For each person. */
  marks: number;
  /** The name of the drawing. The people stand in it with their numbers. */
  picture: string;
  script: string;
  people: (Blank & { name: string })[];
}): Task => ({
  biz: '1003',
  name: '听后匹配',
  file: {
    intro_text: '听录音，为每个人物选择对应的图片，并填写图片的字母编号。图片中有一项是多余的。',
    listen_ori: task.script,
    title_audio: sound(task.script),
    alt_content: [picture(task.picture)],
  },
  answers: blanks(task.marks, task.people),
});

export const samples = [
  match({
    marks: 1,
    picture: 'match-sunday',
    script:
      'Girl: Last Sunday everyone in my family was busy. Well, almost everyone. Mum wanted to bake a cake, but there were no eggs, so she played the piano for an hour. Grandpa was in the yard. He was watering his flowers and singing to them. Dad said he would go fishing, but then he saw my broken bike and repaired it instead. My brother Tim promised to help him, but he stayed in bed until eleven! And me? I went to the shop, bought some eggs and made the cake that Mum wanted.',
    people: [
      { name: 'Mum', accepted: ['B'], why: '家里没有鸡蛋，妈妈没做成蛋糕，弹了一个小时钢琴。' },
      { name: 'Grandpa', accepted: ['E'], why: '爷爷在院子里浇花。' },
      { name: 'Dad', accepted: ['C'], why: '爸爸本来想去钓鱼，结果留在家里修自行车。' },
      { name: 'Tim', accepted: ['F'], why: 'Tim 答应帮忙，却在床上躺到了十一点。' },
      { name: 'the girl', accepted: ['D'], why: '说话的女孩买来鸡蛋，做了蛋糕。' },
    ],
  }),
];
