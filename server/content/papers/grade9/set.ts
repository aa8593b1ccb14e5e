/*
 * Describes one grade 9 exam set, of the mock exam type.
 */
import type { ExamSetFile } from '../index.ts';

export default {
  id: 33,
  name: '九年级中考听说模拟',
  grade: 9,
  type: '中考模拟',
  book: '通用版',
} satisfies ExamSetFile;
