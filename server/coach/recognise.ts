/** Recognises what a child wants, suffers or tells, with a network that has read such sentences. */
import { situations } from '../content/situations/index.ts';
import { anytime } from '../content/talks/index.ts';
import { end, linesOf, load, piecesOf, start } from '../networks/index.ts';
import { find } from './keys.ts';

export interface Heard {
  /** What is more than an answer or a story, such as `danger` or `leave`; often nothing. */
  kind: string;
  /** The name of the situation for which the coach has lines; empty if none is likely. */
  situation: string;
  /** What in the text one could ask more about, such as "my little cousin"; often nothing. */
  thing: string;
}

const question =
  /\?$|(?:^|[.!?,] |\b(?:and|but|so) )(?:(?:what|who|where|when|why|how|which)(?: \w+){0,2} )?(?:am|is|are|was|were|do|does|did|can|could|will|would|should|must|may|have|has) (?:i|you|he|she|it|we|they|that|this|there)\b[^.!?]*$/i;
/** Whether the coach is asked something at the end of a text: not every dictation writes the sign. */
export const isQuestion = (text: string): boolean => question.test(text);

const names = linesOf('situations.txt');
/** Bad news, the worst first, and what a child can want. */
const kinds = names.slice(0, names.indexOf('-'));
const news = ['danger', 'sorrow', 'sad', 'trouble'];
/** Everyday trouble is heard like these, the others earlier. */
const wishes = kinds.filter((kind) => !news.slice(0, 3).includes(kind));
/** What a child tells, and what it asks. */
const told = names.slice(kinds.length).filter((name) => !situations.get(name)?.isQuestion);
const questions = names.filter((name) => situations.get(name)?.isQuestion);
/** All that a child could be hurt by. */
const painful = names.filter((name) => news.slice(1).includes(name) || situations.get(name)?.hurts);
/** What nothing else may hide, the worst first. */
export const badNews = ['danger', 'worry', 'sorrow', 'sad'];
const network = await load('situations');

/** How sure the network is of what a child wants, and of a line that fits: every fourth one doesn't. */
const [sure, fitting] = [0.35, 0.45];
/** A story is rather said back than taken for another one. */
const telling = 0.7;
/** Danger is told in half a sentence. Between these two, the coach asks whether all is well. */
const [worrying, alarming, certain] = [0.3, 0.6, 0.95];
/** What a text must hint at itself, also with what was said before. */
const backed = 0.1;
/** A part of a long story says less than the whole: "and he laughed" isn't about laughing. */
const clear = 0.8;
/** Where something new begins, also for who speaks without full stops. */
const joint =
  /[.!?]+ *|,? +(?:and|but|so|then|because) +| +(?=(?:I|we|We|he|He|she|She|they|They|my|My|what|how|do you|can you|should) )/;

/** Who fears to lose somebody needs comfort, no helpline. */
const fear =
  /\b(?:afraid|scared|worried) (?:that )?(?:(?:my|our) )?\w+ (?:dies|(?:will|could|might|is going to) die)\b/i;

/** What is said before the thing itself: "Hi, Molly! My tooth is out." */
const politeness =
  /^(?:(?:hi|hello|hey|good (?:morning|evening)|thank you|thanks|ok|okay)\b(?:,? (?:coach|molly|walter|poppy|angus))?[ ,.!]+)+(?=[\w'’]+ [\w'’]+ \w)/i;

/** Nobody mourns an umbrella that "died". */
const lifeless =
  /\b(boat|ship|kite|umbrella|balloon|snowman|robot|toy|phone|computer|tablet|watch|bike|car|lamp|pen) (?:(?:is|was|has) )?(?:die[ds]?|dead)\b/gi;

/** How a child sets the coach right. Who says "no" to a question that wants a yes or no doesn't. */
const correction =
  /^(?:no|not(?! m[ey]\b)|what)\b|\bi (?:said|meant?)\b|\w not (?:an?|the|my)\b|\b(?:wrong|misunderst\w+)\b/i;
const yesOrNo = /^(?:am|is|are|was|were|do|does|did|has|have|can|could|will|would|should) /i;

/** `asked` is what the coach has asked, `before` what the child had said before that. */
export async function recognise(text: string, asked: string, before = ''): Promise<Heard> {
  const plain = text.replace(politeness, '').replace(lifeless, '$1 broke');
  if (plain !== text) return recognise(plain, asked, before);
  if (fear.test(text)) {
    const rest = await recognise(text.replace(fear, ''), asked, before);
    return ['danger', 'worry'].includes(rest.kind) ? rest : { ...rest, kind: 'sorrow' };
  }
  const earlier = before.split(/\s+/).slice(-24).join(' ');
  const context = piecesOf(earlier ? `${earlier}. ${asked}` : asked).slice(-44);
  const sentences = text.split(/(?<=[.!?]) +/);
  const clauses = text.split(joint).filter((clause) => clause.split(' ').length > 2);
  const reading: Reading = {
    whole: await readPart(text, context),
    alone: await readPart(text, []),
    sentences: await readAll(sentences.length > 1 ? sentences : [], context),
    clauses: await readAll(clauses, []),
  };
  const bad = worstOf(badNewsIn(reading), plainIn(text));
  const heard = bad ? { ...reading.whole, kind: bad } : whatIsTold(reading, isQuestion(text));
  const isCorrected = correction.test(text) && !(yesOrNo.test(asked) && /^no\b/i.test(text));
  return heard.kind === 'wrong' && !isCorrected ? { ...heard, kind: '' } : heard;
}

/** A text as the network reads it: whole, without what was said before, and in parts. */
interface Reading {
  whole: Part;
  alone: Part;
  sentences: Part[];
  clauses: Part[];
}

async function readAll(texts: string[], context: number[]): Promise<Part[]> {
  const parts: Part[] = [];
  for (const text of texts) parts.push(await readPart(text, context));
  return parts;
}

const most = (kind: string, parts: Part[]) =>
  Math.max(0, ...parts.map(({ chances }) => chances.get(kind) ?? 0));

/** What plain words mean, each clause for itself. */
const plainIn = (text: string) =>
  text
    .split(/[.!?,]+|\b(?:and|but|so|then|because)\b/)
    .map((clause) => find(anytime('plain').reactions, clause)?.say[0]);

/** Plain words never depend on the network, and make its alarm a question if they are harmless. */
function worstOf(heard: string | undefined, plain: (string | undefined)[]): string | undefined {
  const isDoubtful = heard === 'danger' && plain.includes('harmless');
  return badNews.find((kind) => [isDoubtful ? 'worry' : heard, ...plain].includes(kind));
}

function badNewsIn({ whole, alone, sentences, clauses }: Reading): string | undefined {
  const parts = [whole, ...sentences];
  const bad = news.reduce((one, other) => (most(other, parts) > most(one, parts) ? other : one));
  // "My father beats me" can be the answer to "What do you play?", but who knows?
  const danger = (most('danger', parts) + most('danger', [alone])) / 2;
  // "I close the window" is worrying only without the storm that was talked about.
  const isWorrying = danger > worrying && most('danger', parts) > backed;
  if (isWorrying && (bad === 'danger' || danger > most(bad, parts))) {
    return danger > alarming ? 'danger' : 'worry';
  }
  if (['sorrow', 'sad'].includes(bad) && most(bad, parts) > sure) return bad;
  // Bad news is often said in passing: "We play chess and he hits me."
  if (most('danger', [alone, ...clauses]) > certain && most('danger', parts) > backed)
    return 'worry';
  return most('sorrow', clauses) > clear ? 'sorrow' : undefined;
}

function whatIsTold({ whole, alone, sentences, clauses }: Reading, isAsked: boolean): Heard {
  const last = sentences.at(-1) ?? whole;
  // A goodbye or a question waits for an answer, also behind a story.
  if (last.kind === 'leave' && most('leave', [whole]) > 0.2) return last;
  const isAsking = ({ situation }: Part) => !!situations.get(situation)?.isQuestion;
  const isAbout = ({ situation }: Part) => !!situations.get(situation)?.isSubject;
  const asking = [whole, last, alone, ...clauses.slice(-1)].filter(isAsking);
  if (isAsked && !whole.kind && asking.length) return surest(asking);
  // "We had pizza and nobody sat with me" isn't about pizza.
  const all = [whole, ...sentences, alone, ...clauses];
  const hurting = all.find(
    (part) =>
      situations.get(part.situation)?.hurts &&
      surenessOf(part) > (part === whole ? fitting : clear),
  );
  if (hurting) return hurting;
  // Often it is clear that something hurts, but not what. A question about exams alone doesn't hurt.
  const pain = (part: Part) => painful.reduce((sum, name) => sum + most(name, [part]), 0);
  const [sad, trouble] = [most('sad', [alone]), most('trouble', [alone])];
  if (!whole.situation && pain(whole) + pain(alone) > 0.8 && Math.max(sad, trouble) > 0.01) {
    return { ...whole, kind: sad > trouble ? 'sad' : 'trouble' };
  }
  if (whole.kind || surenessOf(whole) > telling) return whole;
  // Of a long story, a part is often clearer than the whole, but no mere "and then he said …".
  const parts = [...sentences, ...clauses].filter((part) => isAsking(part) || isAbout(part));
  const best = surest([whole, alone, ...parts]);
  return surenessOf(best) > clear ? best : (sentences.find(({ kind }) => kind) ?? whole);
}

interface Part extends Heard {
  chances: Map<string, number>;
}

const surenessOf = ({ chances, situation }: Part) => chances.get(situation) ?? 0;
const surest = (parts: Part[]) =>
  parts.reduce((one, other) => (surenessOf(other) > surenessOf(one) ? other : one));

async function readPart(text: string, context: number[]): Promise<Part> {
  const own = piecesOf(text).slice(0, 90);
  if (!own.length) return { kind: '', situation: '', thing: '', chances: new Map() };
  const head = [start, ...context, end];
  const scores = await network({
    pieces: [...head, ...own, end],
    own: own.map((_, at) => head.length + at),
  });
  const most = Math.max(...scores.subarray(0, names.length));
  const weights = scores.subarray(0, names.length).map((score) => Math.exp(score - most));
  const total = weights.reduce((sum, weight) => sum + weight);
  const chances = new Map(names.map((name, at) => [name, (weights[at] as number) / total]));
  const chanceOf = (name: string) => chances.get(name) ?? 0;
  const chanceOfAny = (from: string[]) => from.reduce((sum, name) => sum + chanceOf(name), 0);
  const likeliest = (from: string[]) =>
    from.reduce((one, other) => (chanceOf(other) > chanceOf(one) ? other : one));
  const kind = likeliest(wishes);
  const isReturned = kind === 'asked' && chanceOf(kind) > chanceOf(likeliest(questions));
  const isWish = chanceOf(kind) > sure || (isReturned && isQuestion(text));
  // The coach rather asks back than answers another question.
  const isAsking = !isWish && chanceOf(likeliest(questions)) > telling;
  const situation = likeliest(isAsking ? questions : told);
  // These can be a situation as well.
  const others = 1 - chanceOfAny(['trouble', 'sad', 'wrong']);
  const isSure = isAsking || chanceOf(situation) > telling * Math.max(others, 0.2);
  return {
    kind: isWish ? kind : '',
    situation: isSure ? situation : '',
    thing: thingIn(text, scores.subarray(names.length)),
    chances,
  };
}

/** The words side by side that the network would ask about; it has a score for each piece of them. */
function thingIn(text: string, scores: Float32Array): string {
  const words = text.split(/\s+/);
  let end = 0;
  const runs = [{ from: 0, to: 0, sum: 0 }];
  for (const [at, word] of words.entries()) {
    const own = scores.subarray(end, end + piecesOf(word).length);
    end += own.length;
    const score = own.reduce((sum, each) => sum + each, 0) / own.length;
    const run = runs.at(-1);
    if (run && score > 0) Object.assign(run, { to: at + 1, sum: run.sum + score });
    else runs.push({ from: at + 1, to: at + 1, sum: 0 });
  }
  const { from, to } = runs.reduce((one, other) => (other.sum > one.sum ? other : one));
  // Whose it is belongs to it.
  const isOwned = from < to && /^(?:my|our)$/i.test(words[from - 1] ?? '');
  return words.slice(isOwned ? from - 1 : from, to).join(' ');
}
