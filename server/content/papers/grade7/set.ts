/*
 * Describes the grade 7 practice set, flagged with forSummer, as a typed constant.
 */
import type { ExamSetFile } from '../index.ts';

export default {
  id: 31,
  name: '七年级听说起步',
  grade: 7,
  type: '单元练习',
  book: '通用版',
  forSummer: true,
} satisfies ExamSetFile;
