/**
 * Corrects English sentences, and touches only what is surely wrong. Loading takes seconds and much
 * memory: call it in an `ownProcess`.
 */
import * as harper from 'harper.js';
import { binary } from 'harper.js/binary';
import { distance } from './distance.ts';
import { isPredicate } from './forms.ts';
import { chineseWords, counts } from './frequency.ts';
import { apply, check, type Fault } from './rules/index.ts';

interface Options {
  /** The sentence belongs to a story about the past. */
  story?: boolean;
  /** The sentence was spoken: it has no spelling, capitals or commas of its own. */
  spoken?: boolean;
}

/** The corrected sentence and all that was wrong; a fault whose `to` is null is only a doubt. */
export async function correct(sentence: string, { story, spoken }: Options = {}) {
  const isMeant = ({ kind }: Fault) => !spoken || !writtenKinds.includes(kind);
  // Spelling first: the grammar rules read the repaired sentence.
  const first = (await faultsOf(sentence)).filter(isMeant);
  const repaired = apply(sentence, first);
  const second = check(repaired, story).filter(isMeant);
  const mended = apply(repaired, second);
  // One correction can uncover another.
  const third = check(mended, story).filter(isMeant);
  return { text: apply(mended, third), faults: [...first, ...second, ...third] };
}

const writtenKinds = ['拼写', '大小写', '标点'];

/** Spelling, and small things that need no grammar. */
async function faultsOf(sentence: string): Promise<Fault[]> {
  const groups = await linter.organizedLints(sentence, { language: 'plaintext' });
  const found: Fault[] = [];
  for (const [rule, lints] of Object.entries(groups)) {
    for (const lint of lints) {
      const isSpelling = lint.lint_kind() === 'Spelling';
      const fault = isSpelling ? misspelling(sentence, lint) : await slip(sentence, rule, lint);
      if (fault) found.push(fault);
    }
  }
  const kept: Fault[] = [];
  for (const fault of found.sort((one, other) => one.start - other.start)) {
    if (fault.start >= (kept.at(-1)?.end ?? 0)) kept.push(fault);
  }
  return kept;
}

function misspelling(sentence: string, lint: harper.Lint): Fault | undefined {
  const { start, end } = lint.span();
  const from = sentence.slice(start, end);
  const offers = lint.suggestions().map((offer) => offer.get_replacement_text().toLowerCase());
  const isCapital = /^[A-Z]/.test(from);
  const meant = spelling(from.toLowerCase(), offers);
  if (isCapital && (start > 0 || isName(from, sentence.slice(end), meant))) return undefined;
  const to = meant && (isCapital ? meant.charAt(0).toUpperCase() + meant.slice(1) : meant);
  const why = to ? `${from} 拼错了，应写作 ${to}。` : `${from} 的拼写请查词典核对。`;
  return { kind: '拼写', start, end, from, to, why };
}

/** Whether the unknown first word of a sentence is a name: Chinese, or of somebody who does something. */
function isName(word: string, rest: string, meant: string | null): boolean {
  if (!meant || meant === 'the' || pinyin.test(word)) return true;
  const [, next = ''] = /^ ?([a-z]+|['’]s)/.exec(rest) ?? [];
  return (isPredicate(next) || /^(?:and|.s)$/.test(next)) && !subjects.test(meant);
}

const pinyin =
  /^(?:(?![bpfjqxw]e(?![in]))(?:[bpmfdtnlgkhjqxrzcsyw]|[zcs]h)?(?:[aeiou]|ai|ei|ao|ou|an|en|ang|eng|er|ong|i(?:a|e|u|n|an|ao|ang|ng|ong)|u(?:a|o|e|i|n|ai|an|ang)))+$/i;
const subjects =
  /^(?:they|we|he|she|it|there|this|that|which|what|who|every(?:one|body|thing)|some(?:one|body)|people|children|students|friends|parents|teachers)$/;

async function slip(sentence: string, rule: string, lint: harper.Lint): Promise<Fault | undefined> {
  const why = trusted[rule];
  const [suggestion] = lint.suggestions();
  // "Which country are you sailing to first?"
  const isStranded = rule === 'ToTwoToo' && /^(?:Wh|How).*\?$/.test(sentence);
  const { start, end } = lint.span();
  const isTime = /^\.m\b/.test(sentence.slice(end));
  if (!why || !suggestion || isStranded || isTime) return undefined;
  const after = await linter.applySuggestion(sentence, lint, suggestion);
  const to = after.slice(start, after.length - (sentence.length - end));
  return { kind: kindOf(rule), start, end, from: sentence.slice(start, end), to, why };
}

/** The one word that was surely meant, or null. */
function spelling(word: string, offers: string[]): string | null {
  const short =
    usual[word] ??
    offers.find((offer) => contraction.test(offer) && offer.replace("'", '') === word);
  if (short) return short;
  const [best, next] = offers
    .filter((offer) => /^[a-z]+$/.test(offer))
    .map((to) => ({ to, score: likeness(word, to) }))
    .sort((one, other) => other.score - one.score);
  const isSure = best && best.score >= 1 && best.score - (next?.score ?? -9) > 1;
  return word.length > 3 && isSure ? best.to : null;
}

const contraction = /n't$|'(?:re|ve|ll)$|^(?:he|she|that|there|what|who|where)'s$/;

/** Short words are too much alike for that, but some are always meant the same. */
const usual: Record<string, string> = { thay: 'they', wich: 'which', im: "I'm" };

/** How likely it is that `from` was meant to be `to`: common words and small slips lead. */
const likeness = (from: string, to: string) =>
  Math.log10((counts.get(to) ?? 0) + 1) -
  2.6 * distance(from, to) +
  (from[0] === to[0] ? 1 : -1) +
  (bones(from) === bones(to) ? 1.2 : 0) +
  (from.at(-1) === to.at(-1) ? 0.5 : 0);
const bones = (word: string) => word.replace(/(.)\1/g, '$1').replace(/[aeiou]/g, '');

const linter = new harper.LocalLinter({ binary, dialect: harper.Dialect.British });
await linter.setup();
await linter.importWords([
  ...'dreamed learned favorite color center gray neighbor honor labor theater traveler traveled traveling program jewelry Li Hua Mei Wang Zhang Liu Chen Yang Zhao Huang Zhou Xu Sun Ming Lei Daming Lingling'.split(
    ' ',
  ),
  ...chineseWords,
]);

/** The rules of the library that are right about what pupils write. */
const trusted: Record<string, string> = {
  SentenceCapitalization: '句子开头的字母要大写。',
  CapitalizePersonalPronouns: '“我”永远写成大写的 I。',
  CommaFixes: '逗号紧跟前一个词，后面空一格。',
  DiscourseMarkers: '这类连接词后面加逗号。',
  AnA: '元音音素前用 an，其他音前用 a。',
  OpenCompounds: '这个词要分开写。',
  WrongApostrophe: '撇号的位置不对。',
  RepeatedWords: '同一个词写了两遍。',
  AdjectiveDoubleDegree: '比较级不能重复。',
  SimplePastToPastParticiple: 'have 后面用过去分词。',
  ItsContraction: "it's 是 it is，its 是“它的”。",
  Cant: "can't 中间有撇号。",
  Nowadays: 'nowadays 是一个词。',
  MergeWords: '这里要连成一个词。',
  DespiteOf: 'despite 后面不加 of。',
  WorthToDo: 'worth 后面用 -ing 形式。',
  DoubleModal: '情态动词不能连用。',
  ThenThan: '比较用 than，then 是“然后”。',
  ToTwoToo: 'to、too、two 要分清。',
  OfCourse: 'of course 是固定写法。',
  NationalCapitals: '地名要大写。',
  Holidays: '节日名要大写。',
  DaysOfWeek: '星期要大写。',
  Months: '月份要大写。',
  ProperNouns: '专有名词要大写。',
  LanguageNames: '语言名要大写。',
  DidPast: 'did 后面用动词原形。',
};
const kindOf = (rule: string) => {
  if (/Comma|Discourse/.test(rule)) return '标点';
  if (/Capital|Names|Nouns|Days|Months|Holidays/.test(rule)) return '大小写';
  const isSpelling = /Compounds|Apostrophe|Its|Cant|Nowadays|Merge|Then|ToTwo|OfCourse/.test(rule);
  return isSpelling ? '拼写' : '语法';
};
