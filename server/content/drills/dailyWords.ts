/** Short drills of words, a topic each. */
import { words } from '../tasks/readWords.ts';
import type { DrillBook } from './index.ts';

/**
 * The order of the topics counts, because each book takes its id from its place here. Add a new
 * topic at the end; one put in between would shift the ids of the books after it.
 */
const topics: Record<string, string[]> = {
  学校: ['library', 'classmate', 'playground'],
  厨房: ['fridge', 'spoon', 'noodles'],
  天气: ['sunny', 'cloudy', 'windy'],
  身体: ['shoulder', 'finger', 'knee'],
  动物: ['elephant', 'monkey', 'rabbit'],
  出行: ['subway', 'airport', 'traffic'],
  职业: ['farmer', 'singer', 'engineer'],
  衣物: ['jacket', 'trousers', 'gloves'],
  家人: ['parents', 'cousin', 'uncle'],
  时间: ['weekend', 'February', 'midnight'],
  运动: ['tennis', 'volleyball', 'swimming'],
  性格: ['friendly', 'clever', 'honest'],
};

/**
 * Object.entries keeps these keys in the order written, so 学校 at 0 gets id 7001 and 性格 at 11 gets
 * 7012. Each topic becomes a book with a single task of its three words.
 */
export const dailyWords = Object.entries(topics).map(
  ([topic, texts], at): DrillBook => ({
    id: 7001 + at,
    name: `每日单词：${topic}`,
    grade: 7,
    type: '单元练习',
    difficulty: '0.90',
    tasks: [words({ marks: 1, texts, times: { prepare: 3, speak: 3 } })],
  }),
);
