/** What the teacher's process does. */
export { correct } from '../language/correct.ts';
export { correctEssay } from './correctEssay.ts';
