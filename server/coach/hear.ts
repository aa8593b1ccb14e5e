/** Hears what a child wants, suffers or tells. */
import { situations } from '../content/situations/index.ts';
import { end, linesOf, load, piecesOf, start } from '../networks/index.ts';

export interface Heard {
  /** `danger`, `leave` and so on: what is more than an answer has a place of its own in `reply.ts`. */
  kind: string;
  /** The name of the situation for which the coach has lines; empty if none is likely. */
  situation: string;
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
const network = await load('situations');

/** Who is less sure had better say something that suits everything: every fourth such line would hurt. */
const sure = 0.35;
/** Danger is told in half a sentence. Between these two, the coach asks whether all is well. */
const [worrying, alarming, certain] = [0.3, 0.6, 0.9];
/** Where something new begins, also for who speaks without full stops. */
const joint =
  /[.!?]+ *|,? +(?:and|but|so|then|because) +| +(?=(?:I|we|We|he|He|she|She|they|They|my|My) )/;

/** Who fears to lose somebody needs comfort, no helpline. */
const fear =
  /\b(?:afraid|scared|worried) (?:that )?(?:she|he|it|(?:my|our) \w+) (?:dies|(?:will|could|might|is going to) die)\b/i;

/** `asked` is what the coach has asked, `before` what the child had said before that. */
export async function hear(text: string, asked: string, before = ''): Promise<Heard> {
  if (fear.test(text)) {
    const rest = await hear(text.replace(fear, ''), asked, before);
    return ['danger', 'worry'].includes(rest.kind) ? rest : { ...rest, kind: 'sorrow' };
  }
  const sentences = text.split(/(?<=[.!?]) +/);
  const earlier = before.split(/\s+/).slice(-24).join(' ');
  const context = piecesOf(earlier ? `${earlier}. ${asked}` : asked).slice(-44);
  const parts: Part[] = [];
  for (const part of sentences.length > 1 ? [text, ...sentences] : [text]) {
    parts.push(await read(part, context));
  }
  const [whole, last] = [parts[0], parts.at(-1)] as [Part, Part];
  const most = (kind: string, from = parts) =>
    Math.max(0, ...from.map(({ chances }) => chances.get(kind) ?? 0));
  const bad = news.reduce((one, other) => (most(other) > most(one) ? other : one));
  // "My father beats me" can be the answer to "What do you play?", but who knows?
  const danger = (most('danger') + most('danger', [await read(text, [])])) / 2;
  if (danger > worrying && (bad === 'danger' || danger > most(bad))) {
    return { ...whole, kind: danger > alarming ? 'danger' : 'worry' };
  }
  if (['sorrow', 'sad'].includes(bad) && most(bad) > sure) return { ...whole, kind: bad };
  // Bad news is often said in passing: "We play chess and he hits me."
  const clauses: Part[] = [];
  for (const clause of text.split(joint)) {
    if (clause.split(' ').length > 2) clauses.push(await read(clause, []));
  }
  if (most('danger', clauses) > certain) return { ...whole, kind: 'worry' };
  if (most('sorrow', clauses) > alarming) return { ...whole, kind: 'sorrow' };
  // A question or a goodbye waits for an answer, also behind a story.
  const isAsking = ({ situation }: Part) => situations.get(situation)?.isQuestion;
  const isLeaving = last.kind === 'leave' && (whole.chances.get('leave') ?? 0) > 0.2;
  if (isLeaving || (isAsking(last) && !isAsking(whole) && !whole.kind)) return last;
  return parts.find(({ kind, situation }) => kind || situation) ?? whole;
}

interface Part extends Heard {
  chances: Map<string, number>;
}

async function read(text: string, context: number[]): Promise<Part> {
  const own = piecesOf(text).slice(0, 90);
  if (!own.length) return { kind: '', situation: '', chances: new Map() };
  const head = [start, ...context, end];
  const scores = await network({
    pieces: [...head, ...own, end],
    own: own.map((_, at) => head.length + at),
  });
  const most = Math.max(...scores);
  const weights = scores.map((score) => Math.exp(score - most));
  const total = weights.reduce((sum, weight) => sum + weight);
  const chances = new Map(names.map((name, at) => [name, (weights[at] as number) / total]));
  const chanceOf = (name: string) => chances.get(name) ?? 0;
  const chanceOfAny = (from: string[]) => from.reduce((sum, name) => sum + chanceOf(name), 0);
  const likeliest = (from: string[]) =>
    from.reduce((one, other) => (chanceOf(other) > chanceOf(one) ? other : one));
  const kind = likeliest(wishes);
  const isReturned = kind === 'asked' && chanceOf(kind) > chanceOf(likeliest(questions));
  const isWish = chanceOf(kind) > sure || (isReturned && isQuestion(text));
  // To answer a question that is much like the child's is better than to answer none.
  const isAsking = !isWish && chanceOfAny(questions) > (isQuestion(text) ? 0.2 : 0.5);
  const situation = likeliest(isAsking ? questions : told);
  // Everyday trouble can be a situation as well, which has better lines.
  const others = 1 - chanceOfAny(['trouble', 'sad']);
  const isSure = isAsking || chanceOf(situation) > sure * Math.max(others, 0.2);
  return { kind: isWish ? kind : '', situation: isSure ? situation : '', chances };
}
