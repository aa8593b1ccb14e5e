/** Spelling, capitals and marks: what is wrong with a sentence before anybody thinks of its grammar. */
import * as harper from 'harper.js';
import { binary } from 'harper.js/binary';
import { distance } from './distance.ts';
import { wrongPasts, wrongPlurals } from './forms.ts';
import { chineseWords, counts } from './frequency.ts';

/** What to write instead, or null where there is only a doubt, and where. */
export interface Slip {
  start: number;
  end: number;
  from: string;
  to: string | null;
  kind: string;
  why: string;
}

export async function slipsIn(sentence: string): Promise<Slip[]> {
  const groups = await linter.organizedLints(sentence, { language: 'plaintext' });
  const slips: Slip[] = [];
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
        slips.push({ start, end, from, to, kind, why });
      } else if (spelling.test(rule)) {
        const offered = lint.suggestions().map((offer) => offer.get_replacement_text());
        const slip = misspelled(from, offered, start > 0);
        if (slip) slips.push({ ...slip, start, end, from });
      }
    }
  }
  // The last ones first, so that the places of the others stay; of two in one place the first.
  return slips
    .filter(
      ({ start, end }, at) =>
        !slips.slice(0, at).some((other) => start < other.end && other.start < end),
    )
    .sort((one, other) => other.start - one.start);
}

const spelling = /^(?:SpellCheck|SplitWords)$/;

/** An unknown word: the likeliest of those that are written much the same, if there are any. */
function misspelled(
  from: string,
  offered: string[],
  isInside: boolean,
): Pick<Slip, 'to' | 'kind' | 'why'> | undefined {
  const word = from.toLowerCase();
  const isCapital = /^[A-Z]/.test(from);
  // What has a capital within a sentence is a name.
  if (from.length < 2 || (isCapital && (isInside || from === from.toUpperCase()))) return undefined;
  const name = isCapital ? undefined : offered.find((offer) => offer.toLowerCase() === word);
  if (name) return { to: name, kind: '大小写', why: `${name} 的第一个字母永远大写。` };
  const short = shortForms.get(word);
  // "buyed" is no slip of the pen.
  const isForm = wrongPasts.has(word) || wrongPlurals.has(word);
  if (isForm || (counts.has(word) && !short)) return undefined;
  const meant = short ?? nearest(word, isCapital);
  if (!meant)
    return isCapital ? undefined : { to: null, kind: '拼写', why: `${from} 的拼写请查词典核对。` };
  const to = isCapital ? meant.charAt(0).toUpperCase() + meant.slice(1) : meant;
  return { to, kind: '拼写', why: `${from} 拼错了，应写作 ${to}。` };
}

/** Who hears a word rather mistakes its vowels, or how many letters stand for a sound. */
const soundOf = (word: string) => word.replace(/[aeiouy]/g, '').replace(/(.)\1+/g, '$1');

const common = [...counts]
  .filter(([, count]) => count >= 20)
  .map(([word, count]) => ({ word, count, sound: soundOf(word) }));

function nearest(word: string, isCapital: boolean): string | undefined {
  const sound = soundOf(word);
  let best: { word?: string; price: number } = { price: word.length > 4 ? 12 : 4 };
  for (const other of common) {
    if (Math.abs(other.word.length - word.length) > 2) continue;
    const isAlike = other.sound === sound;
    // "Theo" may be a name, "Becuase" can't be one.
    if (isCapital && !(isAlike && word.length > 5)) continue;
    // The first letter is hardly ever wrong.
    const first = other.word[0] === word[0] ? 0 : 0.5;
    const bonus = Math.log(other.count) + (isAlike ? 5 : 0);
    if (6 * (first || 1) - bonus > best.price) continue;
    const slips = distance(word, other.word) + first;
    const price = 6 * slips - bonus;
    if (slips < 3 && price < best.price) best = { word: other.word, price };
  }
  return best.word;
}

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
