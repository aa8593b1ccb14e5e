/**
 * `npm run correct-essay -- FILE` corrects the essay in a text file as the teacher does: points, every
 * change with its reason, and the comments. A second file holds the task, a third word is the level.
 */
import { readFileSync } from 'node:fs';
import { correctEssay } from '../server/teacher/correctEssay.ts';
import type { Level } from '../server/teacher/expected.ts';

const [essay = '', task = '', level] = process.argv.slice(2);
const read = (file: string) => (file ? readFileSync(file, 'utf8') : '');
const start = performance.now();
const { grading, polish, analysis } = await correctEssay(
  read(essay),
  { task: read(task), level: level as Level },
  [],
);

const { score, total_score, language_score, description_score, structure_score } = grading;
console.log(
  `${score}/${total_score}: 语言 ${language_score}, 内容 ${description_score}, 结构 ${structure_score}`,
);
for (const { original_sentence, errors } of [
  ...analysis.grammar_error_analysis,
  ...analysis.structure_error_analysis,
]) {
  console.log(`\n${original_sentence}`);
  for (const { error_type, correction, reason } of errors) {
    console.log(`  ${error_type} → ${correction}: ${reason}`);
  }
}
const { content, grammar, structure, overall_evaluation } = analysis.content_review;
const topic = analysis.off_topic_analysis?.analysis;
console.log(`\n${polish.opt_article}\n`);
for (const comment of [content, grammar, structure, overall_evaluation, topic]) {
  if (comment) console.log(comment);
}
console.log(`${((performance.now() - start) / 1000).toFixed(1)} s`);
process.exit();
