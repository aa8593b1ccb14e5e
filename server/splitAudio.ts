/** Tells apart two questions that a student has asked in one go. */

/** What the app's own speech engine hears; other engines write something else. */
interface Heard {
  /** Empty when it wasn't understood. */
  text?: string;
  /** What lies between the pauses, in ms. */
  speech?: { begin: number; end: number }[];
}

/** Where the second question begins, and whether one of them asks with a word like "where". */
export function splitAudio({ text = '', speech = [] }: Heard) {
  const pauses = speech
    .slice(1)
    .map(({ begin }, at) => ({ begin, length: begin - (speech[at]?.end ?? 0) }));
  const [longest] = pauses.toSorted((one, other) => other.length - one.length);
  return {
    end_time: longest?.begin ?? withoutPause(text, speech[0]),
    // In doubt for the student.
    has_special_question: text ? special.test(text) : speech.length > 0,
  };
}

/** Questions take as long as they are long; one that wasn't understood may be as long as the other. */
function withoutPause(text: string, { begin, end } = { begin: 0, end: 0 }): number {
  const [first = ''] = text.split(/(?<=[.?!]) /);
  const share = text ? first.length / text.length : 0.5;
  return Math.round(begin + share * (end - begin));
}

const special = /(^|[.?!,] +)((and|so|but) )?(who|whose|whom|what|which|when|where|why|how)\b/i;
