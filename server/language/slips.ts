/** Spelling, capitals and marks: what is wrong with a sentence before anybody thinks of its grammar. */
import * as harper from 'harper.js';
import { binary } from 'harper.js/binary';
import type { Fault } from './Draft.ts';
import { distance } from './distance.ts';
import { wrongPasts, wrongPlurals } from './forms.ts';
import { chineseWords, counts } from './frequency.ts';
import type { Edit } from './mistakes/index.ts';

/** What may be meant, and the words about which there is only a doubt unless one of the edits is right. */
export async function slipsIn(sentence: string): Promise<{ edits: Edit[]; doubts: Fault[] }> {
  const groups = await linter.organizedLints(sentence, { language: 'plaintext' });
  const edits: Edit[] = [];
  const doubts: Fault[] = [];
  for (const [rule, lints] of Object.entries(groups)) {
    for (const lint of lints) {
      const { start, end } = lint.span();
      const from = sentence.slice(start, end);
      const [suggestion] = lint.suggestions();
      const [kind, why] = trusted[rule] ?? [];
      // "Tian Tian" is a name.
      const isDoubleName = rule === 'RepeatedWords' && /^[A-Z]\S* [A-Z]/.test(from);
      if (kind && why && suggestion && !isDoubleName) {
        const after = await linter.applySuggestion(sentence, lint, suggestion);
        const to = after.slice(start, after.length - (sentence.length - end));
        edits.push({ start, end, from, to, kind, why, margin: -4, place: `${start}` });
      }
      // What has a capital within a sentence is a name.
      const isName = /^[A-Z]/.test(from) && (start > 0 || from === from.toUpperCase());
      const isForm = wrongPlurals.has(from) || wrongPasts.has(from);
      if (isName || from.length < 2 || isForm || !spelling.test(rule)) continue;
      const offered = lint.suggestions().map((offer) => offer.get_replacement_text());
      edits.push(...spellings(from, offered).map((edit) => ({ ...edit, start, end })));
      if (/^[a-z]/.test(from) && !counts.has(from)) {
        doubts.push({ kind: '拼写', from, to: null, why: `${from} 的拼写请查词典核对。` });
      }
    }
  }
  return { edits, doubts };
}

const spelling = /^(?:SpellCheck|SplitWords)$/;

/** Known words that are written much the same. */
function spellings(from: string, offered: string[]): Omit<Edit, 'start' | 'end'>[] {
  const word = from.toLowerCase();
  const names = offered.filter((offer) => /^[A-Z][a-z]+$/.test(offer) && /^[a-z]/.test(from));
  // A short word with a capital is rather a name, unless everybody uses what it looks like.
  const rare = /^[A-Z]/.test(from) && from.length < 7 ? 20_000 : 100;
  const near = new Map<string, number>();
  for (const [other, count] of [...counts, ...names.map((name) => [name, 1e5] as const)]) {
    if (count < rare || Math.abs(other.length - word.length) > 2) continue;
    const slips = distance(word, other.toLowerCase()) + (other[0] === word[0] ? 0 : 0.5);
    if (slips < (word.length > 4 ? 3 : 2)) near.set(other, 6 * slips - Math.log(count));
  }
  const likeliest = [...near].sort(([, one], [, other]) => one - other).slice(0, 5);
  const short = shortForms.get(word);
  return (short ? [short] : likeliest.map(([other]) => other)).map((meant) => {
    const to = /^[A-Z]/.test(from) ? meant.charAt(0).toUpperCase() + meant.slice(1) : meant;
    const isCapital = to.toLowerCase() === word;
    const isVowel = consonantsOf(word) === consonantsOf(to.toLowerCase());
    // "Theo stood" may be right, "Becuase" can't be a name.
    const name = /^[A-Z]/.test(from) && !short ? (isVowel && word.length > 5 ? 3 : 9) : 0;
    return {
      from,
      to,
      kind: isCapital ? '大小写' : '拼写',
      why: isCapital ? `${to} 的第一个字母永远大写。` : `${from} 拼错了，应写作 ${to}。`,
      // A wrong vowel is the commonest slip.
      margin: 6 * distance(word, to.toLowerCase()) - (isVowel ? 10 : 8) + name,
      place: to,
    };
  });
}

const consonantsOf = (word: string) => word.replace(/[aeiou]/g, '');

/** By what is left without the apostrophe. */
const shortForms = new Map(
  "aren't can't couldn't didn't doesn't don't hadn't hasn't haven't isn't shouldn't wasn't weren't won't wouldn't I'm I've I'll you're they're we're he's she's it's that's what's there's let's"
    .split(' ')
    .map((form) => [form.toLowerCase().replace("'", ''), form]),
);

/** The rules of the library that are right about what pupils write. */
const trusted: Record<string, [kind: string, why: string]> = {
  SentenceCapitalization: ['大小写', '句子开头的字母要大写。'],
  CapitalizePersonalPronouns: ['大小写', '“我”永远写成大写的 I。'],
  NationalCapitals: ['大小写', '地名要大写。'],
  Holidays: ['大小写', '节日名要大写。'],
  DaysOfWeek: ['大小写', '星期要大写。'],
  Months: ['大小写', '月份要大写。'],
  ProperNouns: ['大小写', '专有名词要大写。'],
  LanguageNames: ['大小写', '语言名要大写。'],
  CommaFixes: ['标点', '逗号紧跟前一个词，后面空一格。'],
  DiscourseMarkers: ['标点', '这类连接词后面加逗号。'],
  AnA: ['冠词', '元音音素前用 an，其他音前用 a。'],
  RepeatedWords: ['多余的词', '同一个词写了两遍。'],
  OpenCompounds: ['拼写', '这个词要分开写。'],
  MergeWords: ['拼写', '这里要连成一个词。'],
  Nowadays: ['拼写', 'nowadays 是一个词。'],
  WrongApostrophe: ['拼写', '撇号的位置不对。'],
  Cant: ['拼写', "can't 中间有撇号。"],
  ItsContraction: ['拼写', "it's 是 it is，its 是“它的”。"],
};

const linter = new harper.LocalLinter({ binary, dialect: harper.Dialect.British });
await linter.importWords([
  ...'dreamed learned favorite color center gray neighbor honor labor theater traveler traveled traveling program jewelry mom math ok'.split(
    ' ',
  ),
  ...chineseWords,
]);
// The other eight hundred rules would take nearly all of the time.
const rules = Object.keys(await linter.getDefaultLintConfig());
await linter.setLintConfig(
  Object.fromEntries(rules.map((rule) => [rule, rule in trusted || spelling.test(rule)])),
);
