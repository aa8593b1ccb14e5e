/** One turn of the coach: what it knows of the conversation, and what it says. */
import { type Situation, situations } from '../content/situations/index.ts';
import {
  anytime,
  type Line,
  type Question,
  type Reaction,
  type Talk,
  talkNamed,
} from '../content/talks/index.ts';
import { type Expected, isTold, reactionTo } from './expected.ts';
import { countWords, find, hasKey } from './keys.ts';
import type { Heard } from './recognise.ts';

/** Where a conversation stands after the coach has spoken. */
export interface Place {
  /** The file of the talk. */
  talk: string;
  /** The question that waits for an answer; -1 when all were asked. */
  step: number;
  /** Where the conversation goes on after this talk, or after so many questions. */
  back?: Place;
  after?: number;
  /** The situation that the student tells of. */
  subject?: string;
  /** What later lines can speak of, such as a friend's name. */
  kept: Record<string, string>;
}

export interface Round {
  /** How many rounds come after this one. */
  left: number;
  /** The student's name in both languages. */
  student: Line;
  coach: string;
  /** All that the coach has said before, in English: nothing is said twice. */
  heard: string;
  /** What the student has said before. */
  told: string[];
  /** Whether the dictation trusts what it wrote. */
  isSure: boolean;
  /** What the coach has asked last. */
  asked: Line;
}

export interface Said {
  line: Line;
  /** What the student could answer. */
  hints: Line[];
  place: Place;
  /** A number to call: the student is in danger. */
  helpline?: string;
}

/** After bad news the coach makes no jokes, and its words come with their Chinese. */
export const isCareful = ({ talk }: Pick<Place, 'talk'>) =>
  ['comfort', 'rest', 'worry'].includes(talk);

/** After an alarm, only the child's safety counts at first. */
export const isAlarmed = ({ talk }: Place) => talk === 'rest' || talk === 'worry';

/** Without a talk of its own, the conversation follows the student. */
export const isFree = ({ talk, back }: Place) => talk === 'anything' || back?.talk === 'anything';

/** What answers no "Who …?" or "Why …?". */
export const isBare = (text: string) =>
  /^(?:yes|yeah|no|nothing|maybe|whatever|[eu]+[hmr]+|h+m+|(?:just )?so[- ]so|(?:i )?(?:don['’]?t|do not) know)\W*$/i.test(
    text,
  );

/** Whether a cheerful word would hurt. */
export const isSad = (text: string) => !!hasKey(sad, text);
const sad = [
  'i/we … SORE',
  'SORE … me/us',
  'laugh at me/us/my',
  'angry with/at me',
  'throw … my',
  'not want go',
];

/** Who laughs about it doesn't suffer from it. */
export const isMerry = (text: string) =>
  /\bha\W?ha/i.test(text) || !!hasKey(['happy', 'be/have fun', 'be funny', 'i/we laugh'], text);

/** Who tells a lot has more to say than the question wanted to know. */
export const isStory = (text: string) => countWords(text.replace(/\bbecause\b.*/i, '')) > 8;

/** What the coach does about each kind of text; nothing if it is just an answer or a story. */
export type Answers = Record<string, (turn: Turn) => Said | undefined>;

export class Turn {
  /** What stands in braces in the lines. */
  readonly values: Record<string, string | Line | undefined>;
  private readonly spoken: Line[] = [];
  readonly told: string[];
  heard: Heard = { kind: '', situation: '', thing: '' };
  /** What the student has told, as the coach would say it. */
  echo?: string;
  /** What was written for such an answer to the question. */
  readonly expected?: Expected;

  constructor(
    public place: Place,
    readonly round: Round,
    readonly text = '',
  ) {
    // The quiet questions alternate with others that belong to the story.
    const isAsked = place.talk !== 'comfort' || this.question.ask[0] === round.asked[0];
    this.expected = isAsked ? reactionTo(this.question, text) : undefined;
    const { student, coach } = round;
    this.values = { student, coach, it: this.expected?.found, ...place.kept };
    this.told = [...round.told, text];
  }

  /** Whether the student tells of something painful. */
  get hurts(): boolean {
    const isTold = this.situation ? this.situation.hurts : isSad(this.text);
    return (
      (isTold && !isMerry(this.text)) || ['sorrow', 'sad', 'trouble'].includes(this.heard.kind)
    );
  }

  /** Whether it still hurts: who laughs, or has told of other things since then, is well again. */
  get isSore(): boolean {
    return !isMerry(this.text) && this.told.slice(-4).some((text) => text === this.place.kept.hurt);
  }

  get talk(): Talk {
    return talkNamed(this.place.talk);
  }

  get question(): Question {
    return this.talk.questions.at(this.place.step) as Question;
  }

  say(...lines: (Line | undefined)[]): this {
    for (const line of lines) if (line?.[0]) this.spoken.push(fillIn(line, this.values));
    return this;
  }

  /** A friendly word that fits the text, or what was told in good English. */
  nod(): this {
    const gentle = this.isSore ? 'gentle' : 'heard';
    const remark = this.line(this.hurts ? 'sorry' : gentle);
    if (remark) return this.say(remark);
    const isCloudy = this.isSore || hasKey(['CLOUD'], this.text);
    // Who hears every sentence again talks to a parrot.
    if (this.echo && !isCloudy && this.told.length % 2) {
      const end = /!|\bha\W*ha\b/i.test(this.text) ? '!' : '.';
      return this.say([this.echo + end, `“${this.echo}”，我听到了。`]);
    }
    const occasion = isCloudy ? 'quiet' : 'listening';
    return this.say(this.line(countWords(this.text) < 3 ? 'nod' : occasion));
  }

  /** Something new for an occasion: what has a key in the text, or else what suits the coach. */
  line(occasion: string, text = this.text): Line | undefined {
    const { reactions } = anytime(occasion);
    const [best, ...exact] = reactions.filter((reaction) => find([reaction], text));
    const plain = reactions.filter(({ keys }) =>
      keys.some((key) => ['*', `*${this.round.coach}`].includes(key)),
    );
    const equal = reactions.filter(({ keys }) => keys.join() === best?.keys.join());
    return [...this.shift(equal), ...exact, ...this.shift(plain)]
      .map(({ say }) => say)
      .find((line) => !this.isHeard(line));
  }

  /** Each conversation goes through equal lines in an order of its own. */
  private shift(lines: Reaction[]): Reaction[] {
    const first = this.round.heard.length % (lines.length || 1);
    return [...lines.slice(first), ...lines.slice(0, first)];
  }

  /** What the student tells or asks. A mere "Okay" asks nothing, but "Hello" greets the coach. */
  get situation(): Situation | undefined {
    const { heard, text, round } = this;
    const found = situations.get(heard.situation);
    const isWord = round.told.length && countWords(text) < 2 && !text.endsWith('?');
    return found?.isQuestion && isWord ? undefined : found;
  }

  /** A remark that fits what the student told or asked, and the question that goes with it. */
  get fitting(): [remark: Line, question?: Line] | undefined {
    const lines = this.situation?.lines ?? [];
    const told = this.told.slice(-2).join('. ');
    return lines
      .map(splitOff)
      .find(
        ([remark, asked]) =>
          !this.isHeard(remark) && !(asked && (this.isHeard(asked) || isTold(asked[0], told))),
      );
  }

  /** Whether the coach has said a line; what stands in its braces may have been something else. */
  isHeard(line: Line): boolean {
    const [fixed = ''] = line[0].split(/\{[^}]*\}/).sort((a, b) => b.length - a.length);
    return this.round.heard.toLowerCase().includes(fixed.trim().toLowerCase());
  }

  /** Takes up another talk, before its first question. */
  turnTo(talk: string, back?: Place, after?: number): this {
    this.place = { talk, step: -1, back, after, kept: this.place.kept };
    return this;
  }

  /** Goes back to where the conversation was before a story. */
  leave(): this {
    const { back, kept } = this.place;
    if (back) this.place = { ...back, kept: { ...back.kept, ...kept } };
    return this;
  }

  end(next: Partial<Place> = {}): Said {
    const place = { ...this.place, ...next };
    const isOver = place.step < 0;
    if (!this.spoken.length) this.spoken.push(isOver ? ['Bye-bye!', '拜拜！'] : this.question.ask);
    return {
      line: [
        this.spoken.map(([english]) => english).join(' '),
        this.spoken.map(([, chinese]) => chinese).join(''),
      ],
      hints: (isOver ? anytime('leave') : this.talk.questions[place.step])?.hints ?? [],
      place,
    };
  }
}

/** Puts in what stands in braces: {name}, or {name/what to say without it}. */
function fillIn(line: Line, values: Turn['values']): Line {
  const [english = '', chinese = ''] = line.map((text, at) =>
    text
      .replace(/\{(\w+)(?:\/([^}]*))?\}/g, (_, name: string, without = '') => {
        const value = values[name];
        return (typeof value === 'string' ? value : value?.[at]) || without;
      })
      .trim()
      .replace(/^[a-z]|(?<=[.!?] )[a-z]/g, (letter) => letter.toUpperCase()),
  );
  return [english, chinese];
}

/** Parts a line from the question at its end. */
export function splitOff([english, chinese]: Line): [Line, Line?] {
  const asked = english.match(/(?!["”])[^.!?]+\?$/)?.[0];
  const translated = chinese.match(/(?!”)[^。！？]+？$/)?.[0] ?? '';
  if (!asked) return [[english, chinese]];
  return [
    [english.slice(0, -asked.length), chinese.slice(0, chinese.length - translated.length)],
    [asked, translated],
  ];
}
