import type { ExamSetFile } from '../index.ts';

export default {
  id: 32,
  name: '八年级期末听说模拟',
  desc: '两套期末难度的试卷，包括长对话、朗读、复述和角色扮演。',
  grade: 8,
  type: '期末考试',
  book: '通用版',
} satisfies ExamSetFile;
