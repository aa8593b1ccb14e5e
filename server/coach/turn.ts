/** One turn of the coach: it collects what the coach says, and knows how a conversation goes on. */
import { situations } from '../content/situations/index.ts';
import { anytime, type Line, type Question, type Talk, talkNamed } from '../content/talks/index.ts';
import { singularOf } from '../language/forms.ts';
import type { Heard } from './hear.ts';
import { countWords, find, hasKey } from './keys.ts';
import { headOf, speakOf } from './thing.ts';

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
  asked?: Line;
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

export class Turn {
  /** What stands in braces in the lines. */
  readonly values: Record<string, string | Line | undefined>;
  private readonly spoken: Line[] = [];
  private readonly told: string[];

  constructor(
    public place: Place,
    readonly round: Round,
    readonly text = '',
    readonly heard: Heard = { kind: '', situation: '', thing: '' },
  ) {
    this.values = { student: round.student, coach: round.coach, ...place.kept };
    this.told = [...round.told, text];
    if (this.hurts) this.place = { ...place, kept: { ...place.kept, hurt: text } };
  }

  /** Whether the student tells of something painful. */
  get hurts(): boolean {
    const { kind, situation } = this.heard;
    return ['sorrow', 'sad', 'trouble'].includes(kind) || !!situations.get(situation)?.hurts;
  }

  /** Whether it still hurts: who has told of other things since then is well again. */
  private get isSore(): boolean {
    return this.told.slice(-4).some((text) => text === this.place.kept.hurt);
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

  /** Something new for an occasion: what has a key in the text, or else what suits the coach. */
  line(occasion: string, text = this.text): Line | undefined {
    const { round } = this;
    const { reactions } = anytime(occasion);
    const exact = reactions.filter((reaction) => find([reaction], text)).map(({ say }) => say);
    const plain = reactions.flatMap(({ keys, say }) =>
      keys.includes('*') || keys.includes(`*${round.coach}`) ? [say] : [],
    );
    // Each conversation goes through them in an order of its own.
    const first = round.heard.length % (plain.length || 1);
    return [...exact, ...plain.slice(first), ...plain].find((line) => !this.isHeard(line));
  }

  /** What was written for a key in the text. */
  exact(occasion: string): Line | undefined {
    return find(anytime(occasion).reactions, this.text)?.say;
  }

  /** A remark that fits what the student told or asked, and the question that goes with it. */
  get fitting(): [remark: Line, question?: Line] | undefined {
    const lines = situations.get(this.heard.situation)?.lines ?? [];
    return lines.map(splitOff).find((parts) => !parts.some((part) => part && this.isHeard(part)));
  }

  /** "It rained" doesn't change what a story is about. */
  private get subject(): string | undefined {
    const { heard, place, text, round } = this;
    const isWhole = countWords(text) > 2 || !round.told.length;
    const isNew = isWhole && situations.get(heard.situation)?.isSubject;
    return isNew ? heard.situation : place.subject;
  }

  /** What the coach hasn't asked yet about the subject. */
  get open(): Line | undefined {
    const lines = situations.get(this.subject ?? '')?.lines ?? [];
    return lines.map((line) => splitOff(line)[1]).find((asked) => asked && !this.isHeard(asked));
  }

  /** Asks more about something that the student has told of, or what suits a wish, a habit or a story. */
  get curious(): Line | undefined {
    const thing = speakOf(this.heard.thing);
    const head = headOf(thing ?? '');
    // "My father got the ladder" tells little about him, and "my dog bit the postman" about the dog.
    const isActor = hasKey(['PERSON', 'ANIMAL'], head) && hasKey(['PAST'], this.text);
    if (!thing || isActor) return this.line('further');
    const isMany = singularOf.has(head);
    const [is, does] = isMany ? ['are', 'do'] : ['is', 'does'];
    Object.assign(this.values, { thing, is, does });
    // After bad news, nobody wants to know what the cake tastes like, and everybody knows "plants".
    return this.line('more', this.hurts || (isMany && thing === head) ? '' : head);
  }

  /** Whether the coach has said a line; what stands in its braces may have been something else. */
  isHeard(line: Line): boolean {
    const [fixed = ''] = line[0].split(/\{[^}]*\}/).sort((a, b) => b.length - a.length);
    return this.round.heard.toLowerCase().includes(fixed.trim().toLowerCase());
  }

  /** Asks the next question that is neither asked nor answered, in words of its own if there are any. */
  goOn(own?: Line, isBack = false): Said {
    const { talk, place, told, round } = this;
    if (!round.left) return this.sayGoodbye();
    const isOpen = (question: Question, at: number) =>
      at > place.step && !this.isHeard(question.ask) && !told.some(isToldIn(question));
    const next = place.after === 0 ? -1 : talk.questions.findIndex(isOpen);
    if (next >= 0) {
      // The next question of a chosen talk has little to do with what hurt just now.
      if (isBack && this.isSore) this.say(this.line('gently'));
      this.say(next === place.step + 1 && own ? own : talk.questions[next]?.ask);
      return this.end({ step: next, after: place.after && place.after - 1 });
    }
    if (!place.back || place.talk === 'rest') return this.sayGoodbye();
    this.place = { ...place.back, kept: place.kept };
    return this.goOn(undefined, place.talk === 'yours');
  }

  /** Lets the student tell more: asks what fits, or what can always be asked. */
  listen(own = this.open ?? this.curious): Said {
    const { talk, place, round } = this;
    if (!round.left) return this.sayGoodbye();
    const open = talk.questions.findIndex(({ ask }) => !this.isHeard(ask));
    if (!own && open < 0) return this.goOn();
    const step = own ? round.left % talk.questions.length : open;
    this.say(own ?? talk.questions[step]?.ask);
    return this.end({ step, after: place.after && place.after - 1, subject: this.subject });
  }

  /** Asks the same in easier words, but only once. */
  askAgain(tip?: Line): Said {
    const { easier } = this.question;
    return this.isHeard(easier) || !this.round.left ? this.goOn() : this.say(easier, tip).end();
  }

  /** Takes up another talk, before its first question. */
  turnTo(talk: string, back?: Place, after?: number): this {
    this.place = { talk, step: -1, back, after, kept: this.place.kept };
    return this;
  }

  /** Who tells more than was asked has answered a later question. */
  skipWhatIsTold(): this {
    const { text, place } = this;
    const rest = this.talk.questions.slice(place.step + 1);
    const open = rest.findIndex((next) => !isToldIn(next)(text) || !find(next.reactions, text));
    this.place = { ...place, step: place.step + (open < 0 ? rest.length : open) };
    return this;
  }

  sayGoodbye(): Said {
    const { told, place } = this;
    const isQuiet = isCareful(place) || !!place.kept.lost || this.isSore;
    const talk = isQuiet && !isCareful(place) ? talkNamed('comfort') : this.talk;
    if (told.length > 3 && !isQuiet) this.say(this.line('thanks'));
    if (!this.isHeard(talk.bye)) this.say(talk.bye);
    else if (!isQuiet) this.say(this.line('over'));
    return this.end({ step: -1 });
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

const isToldIn = (question: Question) => (text: string) => !!hasKey(question.told, text);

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
