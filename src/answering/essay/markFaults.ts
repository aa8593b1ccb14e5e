import type { ErrorAnalysis, WritingAnalysisModel } from './correction';

type Errors = ErrorAnalysis['errors'];

/** The essay in pieces; a sentence with mistakes is a piece of its own. */
export function markFaults(
  content: string,
  { grammarErrorAnalysis, structureErrorAnalysis }: WritingAnalysisModel,
): { text: string; errors?: Errors }[] {
  const faults = new Map<string, Errors>();
  for (const { originalSentence, errors } of [...grammarErrorAnalysis, ...structureErrorAnalysis]) {
    const words = wordsOf(originalSentence);
    faults.set(words, [...(faults.get(words) ?? []), ...errors]);
  }
  return cutOut(content, [...faults.keys()], '[.!?"”’]*').map((text) => ({
    text,
    errors: faults.get(wordsOf(text)),
  }));
}

/** Cuts a text before and after the phrases and their end marks: every second piece is one of them. */
export function cutOut(text: string, phrases: string[], endMarks = ''): string[] {
  const patterns = phrases
    .map((phrase) => wordsOf(phrase).replaceAll(' ', `${noWord}+`))
    .filter(Boolean)
    .sort((one, other) => other.length - one.length);
  if (!patterns.length) return [text];
  return text.split(
    new RegExp(`(?<!${word})((?:${patterns.join('|')})(?!${word})${endMarks})`, 'u'),
  );
}

const word = '[\\p{L}\\p{N}]';
const noWord = '[^A-Za-z\\d]';

/** The server may have tidied the marks between them. */
const wordsOf = (text: string) => text.match(/[\p{L}\p{N}]+/gu)?.join(' ') ?? '';
