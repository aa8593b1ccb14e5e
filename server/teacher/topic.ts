/** Whether an essay is about what was asked for. */
import { themesOf } from './words.ts';

/** Words of a task that tell how to write, not what about. */
const orders =
  /^(?:write|essay|composition|letter|email|word|topic|title|least|following|passage|include|according|paragraph)$/;

/** Tasks are often written in Chinese; then the model essays tell what is asked for. */
export function topicOf(text: string, task: string, models: string[]) {
  const about = themesOf(text);
  const asked = themesOf(task).filter((word) => !orders.test(word));
  const usual = themesOf(models.join(' ')).slice(0, 12);
  const wanted = asked.length < 3 ? usual : asked;
  if (wanted.length < 3) {
    const most = about.length ? `全文写得最多的是 ${about.slice(0, 2).join('、')}。` : '';
    return { is_off_topic: false, analysis: `这次没有题目可以对照。${most}` };
  }
  const met = wanted.filter((word) => about.includes(word));
  return met.length
    ? { is_off_topic: false, analysis: `和题目有关的 ${met.slice(0, 3).join('、')} 都写到了。` }
    : {
        is_off_topic: true,
        analysis: `题目要求写 ${wanted.slice(0, 3).join('、')}，作文里没有写到，内容分减半。`,
      };
}
