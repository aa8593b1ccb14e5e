/** What a teacher writes below an essay: facts, with the student's own sentences as examples. */
import { type Essay, finest, type Sentence, wordCount } from './essay.ts';
import { paragraphsIn } from './grade.ts';
import { type Link, linksIn } from './links.ts';
import { mostOf } from './words.ts';

/** `share` is how much of the marks the essay got, `goal` how many words it should have. */
export function reviewOf(essay: Essay, own: Sentence[], share: number, goal: number) {
  return {
    content: contentReview(essay, own, goal),
    grammar: grammarReview(own),
    structure: structureReview(own),
    overall_evaluation: `${verdictOn(share)}，${nextStep(own, goal)}。`,
  };
}

function contentReview({ sentences, repeated }: Essay, own: Sentence[], goal: number): string {
  const words = wordCount(own);
  const best = finest(own);
  // "Dear Tom," is no sentence.
  const short = own.filter(({ text, words }) => words.length < 6 && /[.!?]["”]?$/.test(text));
  // With a goal of 80, fewer than 72 words are thin, and so is a text in which more than half of
  // the sentences are short.
  const isThin = words < 0.9 * goal || short.length > own.length / 2;
  // A short sentence about a feeling is the easiest to continue, then any short one, then the
  // last. There is none only if `own` is empty.
  const start = short.find(({ text }) => feeling.test(text)) ?? short[0] ?? own.at(-1);
  // This holds only if `own` was taken from the same essay's sentences.
  const copied = sentences.length - own.length;
  return [
    words < 0.9 * goal
      ? `有 ${words} 个词计分，这个阶段一般要写 ${goal} 个词左右。`
      : `有 ${words} 个词计分，篇幅足够。`,
    best && `${quote(best.text)}这句把事情说得很清楚。`,
    isThin && start && `${quote(start.corrected)}后面可以接着写：为什么？什么时候？你当时怎么想？`,
    repeated > 0 && `有 ${repeated} 句是重复的，没有计分。`,
    copied > 0 && `有 ${copied} 句和题目、范文、课文或别人的作文相同，没有计分。`,
  ]
    .filter(Boolean)
    .join('');
}

const feeling = /\b(?:happy|excited|kind|like|love|good|fun|interesting|sad)\b/i;

function grammarReview(own: Sentence[]): string {
  const kinds = kindsOfFaults(own);
  if (!kinds.length) return '没有发现语法和拼写错误。';
  const total = kinds.reduce((sum, [, count]) => sum + count, 0);
  // A kind found once is not called the most frequent, so with single faults only the total is
  // told.
  const most = kinds
    .slice(0, 2)
    .flatMap(([kind, count]) => (count > 1 ? `${kind}（${count} 处）` : []));
  // `filter` makes a new list, so sorting leaves the order of `own` alone. Among equals the
  // earlier sentence wins.
  const [worst] = own
    .filter(({ text, corrected }) => text !== corrected)
    .sort((one, other) => other.faults.length - one.faults.length);
  // A fault whose `to` is null has no wording to put after “改成”, so it can't be the example.
  const change = worst?.faults.find(({ to }) => to !== null);
  const example =
    change && `先改这句：${quote(worst?.text ?? '')}，把 ${change.from} 改成 ${change.to}。`;
  return `一共找到 ${total} 处要改${most.length ? `，最多的是${most.join('和')}` : ''}。${example ?? ''}`;
}

function structureReview(own: Sentence[]): string {
  const paragraphs = paragraphsIn(own);
  const links = linksIn(own);
  // The words come in the order of the kinds in `linksIn`, not of the essay, and the first five
  // are enough.
  const used = [...links.values()].flat().slice(0, 5);
  const missing = missingLink(links);
  // Without sentences there is no first entry, and the defaults keep `count` at 0. Four of seven
  // sentences that begin with "I" are mentioned, four of eight aren't.
  const [beginning, count = 0] = mostOf(own.map(({ words }) => words[0] ?? ''))[0] ?? [];
  return [
    paragraphs > 1
      ? `分了 ${paragraphs} 段，层次清楚。`
      : '全文只有一段，可以分成开头、中间和结尾三段。',
    used.length ? `用了 ${used.join('、')} 来连接句子。` : '句子之间没有连接词。',
    missing && `还可以加上${missing}。`,
    count > 3 && count > own.length / 2 && `有 ${count} 句都用 ${beginning} 开头，可以换一换。`,
  ]
    .filter(Boolean)
    .join('');
}

const verdictOn = (share: number) => {
  // The limits must fall from top to bottom: 0.7 fails the first and is caught by the second.
  if (share >= 0.85) return '写得很好';
  if (share >= 0.65) return '基本写清楚了';
  return share >= 0.4 ? '意思能看懂' : '刚刚起步';
};

function nextStep(own: Sentence[], goal: number): string {
  const [[kind, count = 0] = []] = kindsOfFaults(own);
  const faults = own.flatMap(({ faults }) => faults);
  // The order is the priority: faults, then length, then links. Four faults of four different
  // kinds have no leading kind, so the marked places are named instead.
  if (faults.length > 3) return `下一步先把${count > 1 ? kind : '划线的地方'}改对`;
  if (wordCount(own) < 0.9 * goal) return '下一步先把内容写够';
  const missing = missingLink(linksIn(own));
  return missing ? `下一步试着加上${missing}` : '下一步可以写更长、更有变化的句子';
}

/**
 * The order decides what is suggested first: an essay that lacks both a reason and a contrast is
 * told about the reason. Kinds that aren't listed here are never suggested.
 */
const examples: Partial<Record<Link, string>> = {
  原因: ' because（因为）',
  转折: ' but 或 however（但是）',
  顺序: ' first、then、finally（先、然后、最后）',
  总结: '一句总结（例如 In a word, …）',
};

/** What would connect the sentences better; nothing if there is enough. */
const missingLink = (links: Map<Link, readonly string[]>) =>
  links.size < 4
    ? Object.entries(examples).find(([kind]) => !links.has(kind as Link))?.[1]
    : undefined;

const kindsOfFaults = (own: Sentence[]) =>
  mostOf(own.flatMap(({ faults }) => faults.map(({ kind }) => kind)));

/**
 * A text of more than 80 characters is cut at 70, and then back to the last space, so that no word
 * is quoted in half.
 */
const quote = (text: string) =>
  `“${text.length > 80 ? `${text.slice(0, 70).replace(/\s\S*$/, '')} …` : text}”`;
