import { type Essay, wordCount } from './essay.ts';
import { isEnglish, small } from './words.ts';

/** So many words can be an essay. */
const enough = 5;

/** Why an essay gets no points at all. */
export function refusalOf(text: string, { sentences, repeated }: Essay): string | undefined {
  if (!text.trim()) return '作文是空的，所以没有给分。';
  const own = sentences.flatMap(({ words, isCopied }) => (isCopied ? [] : words));
  const copied = wordCount(sentences) - own.length;
  if (copied > own.length) {
    return '这篇文字大部分和题目、范文、课文或别人的作文相同，不能算你自己的作文，所以没有给分。请用自己的话再写一遍。';
  }
  const chinese = text.match(/\p{Script=Han}/gu) ?? [];
  if (!isEnglishText(own) || chinese.length > 3 * own.length) {
    return '没有读到能批改的英语句子，所以没有给分。请用英语写；如果是拍照，请检查照片是否清楚。';
  }
  if (own.length >= enough) return undefined;
  return repeated
    ? `同一句话写了 ${repeated + 1} 遍，只能算一句，所以没有给分。请接着往下写：什么时候、和谁、做了什么、感觉怎样。`
    : `只写了 ${own.length} 个词，还不是一篇作文，所以没有给分。请接着往下写：什么时候、和谁、做了什么、感觉怎样。`;
}

/**
 * Short words of other languages look English, too, but only English is held together by its own.
 * A word or two, such as "Hello!", needs none of them.
 */
const isEnglishText = (words: string[]) =>
  words.filter(isEnglish).length > 0.6 * words.length &&
  (words.length < enough ||
    words.filter((word) => small.has(word.toLowerCase())).length > 0.15 * words.length);
