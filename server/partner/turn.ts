/** One turn of the coach: it collects what the coach says, and knows how a conversation goes on. */
import { anytime, freeTalk, type Line, type Talk, talkNamed } from '../content/talks/index.ts';

/** Where a conversation stands after the coach has spoken. */
export interface Place {
  /** The file of the talk. */
  talk: string;
  /** The question that waits for an answer; -1 when all were asked. */
  step: number;
  /** The student was stuck at this question before. */
  wasStuck?: boolean;
  /** The last question whose answer the coach wanted to be longer. */
  longer?: number;
  /** The student has said goodbye, and may still come back. */
  hasLeft?: boolean;
  /** What later lines can speak of, such as a friend's name. */
  kept: Record<string, string>;
  /** In a free conversation: the talks that are over. */
  past?: string[];
}

export interface Round {
  /** How many rounds come after this one. */
  left: number;
  /** The student's name in both languages. */
  student: Line;
  coach: string;
}

export interface Said {
  line: Line;
  /** What the student could answer. */
  hints: Line[];
  place: Place;
}

export class Turn {
  readonly talk: Talk;
  /** What stands in braces in the lines. */
  readonly values: Record<string, string | Line | undefined>;
  private readonly spoken: Line[] = [];

  constructor(
    private readonly place: Place,
    { student, coach }: Round,
  ) {
    this.talk = talkNamed(place.talk);
    this.values = { student, coach, ...place.kept };
  }

  say(...lines: (Line | undefined)[]): this {
    for (const line of lines) if (line) this.spoken.push(fillIn(line, this.values));
    return this;
  }

  /** Asks the next question, in words of its own if there are any. */
  goOn(own?: Line, kept = this.place.kept): Said {
    const { step, past } = this.place;
    const next = this.talk.questions[step + 1];
    if (next && this.talk !== freeTalk) {
      this.say(own ?? next.ask);
      return this.end({ step: step + 1, wasStuck: false, kept });
    }
    if (!past) return this.sayGoodbye();
    this.say(freeTalk.questions[1]?.ask);
    return this.begin(freeTalk, 1, [...past, this.talk.file]);
  }

  /** Takes up another talk of a free conversation. */
  begin(talk: Talk, step: number, past: string[]): Said {
    return this.end({ talk: talk.file, step, past, wasStuck: false, longer: undefined });
  }

  sayGoodbye(next: Partial<Place> = { step: -1 }): Said {
    this.say(this.talk.bye);
    return this.end(next);
  }

  end(next: Partial<Place> = {}): Said {
    const place = { ...this.place, ...next };
    const isOver = place.step < 0 || place.hasLeft;
    const question = talkNamed(place.talk).questions[place.step];
    return {
      line: [
        this.spoken.map(([english]) => english).join(' '),
        this.spoken.map(([, chinese]) => chinese).join(''),
      ],
      hints: (isOver ? undefined : question?.hints) ?? anytime('leave').hints,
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
