/*
 * Describes the grade 8 end-of-term mock set as a typed constant.
 */
import type { ExamSetFile } from '../index.ts';

export default {
  id: 32,
  name: '八年级期末听说模拟',
  grade: 8,
  type: '期末考试',
  book: '通用版',
} satisfies ExamSetFile;
