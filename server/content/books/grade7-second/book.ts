import type { BookFile } from '../index.ts';

/** Announced, but its units aren't written yet. */
export default {
  id: 42,
  name: '七年级下册',
  series: { id: 4, name: '北窗英语' },
  grade: 7,
} satisfies BookFile;
