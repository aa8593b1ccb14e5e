/*
 * Describes the grade 7 textbook whose units stand in the same folder.
 */
import type { BookFile } from '../index.ts';

/**
 * The ids of its units grow from this id: the first is 4101.
 */
export default {
  id: 41,
  name: '七年级上册',
  series: { id: 4, name: '北窗英语' },
  grade: 7,
} satisfies BookFile;
