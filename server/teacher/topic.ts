/** Whether an essay is about what was asked for, as far as its words can tell. */
import { mostOf, themesOf } from './words.ts';

/** Nothing, if there is no saying. */
export function topicOf(text: string, task: string, models: string[]) {
  const about = themesOf(text);
  if (!task) {
    const most = about.length ? `全文写得最多的是 ${about.slice(0, 2).join('、')}。` : '';
    return { is_off_topic: false, analysis: `这次没有题目可以对照。${most}` };
  }
  const usual = mostOf([task, ...models].flatMap(themesOf));
  const met = usual.map(([word]) => word).filter((word) => about.includes(word));
  const share = met.length / about.length;
  const first = (words: string[]) => words.slice(0, 3).join('、');
  if (met.length > 1 && share >= 0.2) {
    return { is_off_topic: false, analysis: `写到了和题目有关的 ${first(met)}。` };
  }
  // Where everybody writes about something else, other words mean nothing.
  const shared = usual.flatMap(([word, times]) => (times > 1 ? word : []));
  if (shared.length < 8 || about.length < 15 || share >= 0.1) return undefined;
  const analysis = `这个题目一般会写到 ${first(shared)}，这篇作文写的是 ${first(about)}，内容分减半。`;
  return { is_off_topic: true, analysis };
}
