/*
 * Describes the grade 8 exercise book whose units lie beside it.
 */
import type { AidFile } from '../index.ts';

/**
 * Unit ids grow from `id`: 82 gives 8201, 8202 and so on.
 */
export default {
  id: 82,
  series: '听说同步练',
  name: '八年级上册',
  press: '北窗英语教研室　编',
  grade: 8,
} satisfies AidFile;
