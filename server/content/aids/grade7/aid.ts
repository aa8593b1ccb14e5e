/*
 * Describes the grade 7 exercise book whose units lie beside it.
 */
import type { AidFile } from '../index.ts';

/**
 * Unit ids grow from `id`: 81 gives 8101, 8102 and so on.
 */
export default {
  id: 81,
  series: '听说同步练',
  name: '七年级上册',
  press: '北窗英语教研室　编',
  grade: 7,
} satisfies AidFile;
