/*
 * Describes the grade 8 textbook, in the same series as grade 7.
 */
import type { BookFile } from '../index.ts';

/**
 * Books are sorted by id, so 43 comes after 41; its first unit is 4301.
 */
export default {
  id: 43,
  name: '八年级上册',
  series: { id: 4, name: '北窗英语' },
  grade: 8,
} satisfies BookFile;
