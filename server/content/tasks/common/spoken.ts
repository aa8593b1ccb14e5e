/** What is answered in the student's own words, as several types have it. */
import { sound, spokenLine } from '../../media.ts';

export interface Spoken {
  /** Good ways to say it. */
  ways: string[];
  keywords: string[];
}

export interface Question extends Spoken {
  /** The narrator reads it out, unless it begins with who asks it. */
  question: string;
}

/** The entry of a question that is heard. */
export const asked = ({ question, ...spoken }: Question) => ({
  title_text: spokenLine(question).text,
  title_audio: sound(question),
  ...expected(spoken),
});

export const expected = ({ ways, keywords }: Spoken, ext: Record<string, unknown> = {}) => ({
  answer: ways.map((way) => [way]),
  keywords,
  analyze: '',
  ext: { unkey: [], ...ext },
});
