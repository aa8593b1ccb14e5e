/** Whether an essay is about what was asked for, as far as its words can tell. */
import { askedIn } from './themes.ts';
import { mostOf, rootsOf, themesOf } from './words.ts';

/** Nothing, if there is no saying. */
export function topicOf(text: string, task: string, models: string[]) {
  const about = themesOf(text);
  const first = (words: string[]) => words.slice(0, 3).join('、');
  if (!task) {
    const most = about.length ? `全文写得最多的是 ${first(about)}。` : '';
    return { is_off_topic: false, analysis: `这次没有题目可以对照。${most}` };
  }
  const shared = mostOf(models.flatMap(themesOf)).flatMap(([word, times]) =>
    times > 1 ? word : [],
  );
  const asked = askedIn(task);
  const wanted = [...asked.flat(), ...themesOf(task), ...shared];
  const written = new Set(rootsOf(text));
  const met = [...new Set(wanted)].filter((word) => written.has(word));
  // Words that any essay may have don't make up for the one thing that was asked for.
  const isMissing =
    asked.flat().length >= 8 && !asked.some((words) => words.some((word) => written.has(word)));
  if (met.length > 2 && !isMissing) {
    return { is_off_topic: false, analysis: `写到了和题目有关的 ${first(met)}。` };
  }
  // Where nobody knows what has to be there, nothing is missing.
  const isClear = isMissing || met.length < 2;
  if (!isClear || wanted.length < 8 || about.length < 10) return undefined;
  const analysis = `这个题目一般会写到 ${first(wanted)}，这篇作文写的是 ${first(about)}，内容分减半。`;
  return { is_off_topic: true, analysis };
}
