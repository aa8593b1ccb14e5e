/*
 * Describes one grade 12 mock-exam set as a typed constant, with no logic.
 */
import type { ExamSetFile } from '../index.ts';

export default {
  id: 34,
  name: '高三高考听说模拟',
  grade: 12,
  type: '高考模拟',
  book: '通用版',
} satisfies ExamSetFile;
