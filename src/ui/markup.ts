/** A piece of a question text with its marks. */
export interface MarkupRun {
  text: string;
  bold?: boolean;
  underline?: boolean;
  lineThrough?: boolean;
  italic?: boolean;
}

type Marks = Omit<MarkupRun, 'text'>;

/** In order: where two fit at one place, the first is taken. */
const kinds: [pattern: string, marks: Marks][] = [
  ['<b><u>(.*?)</u></b>', { bold: true, underline: true }],
  ['<u><b>(.*?)</b></u>', { bold: true, underline: true }],
  ['<u>(.*?)</u>', { underline: true }],
  ['<b>(.*?)</b>', { bold: true }],
  ['<s>(.*?)</s>', { lineThrough: true }],
  ['<i>(.*?)</i>', { italic: true }],
  ['(###)', { underline: true }],
];
const pattern = new RegExp(kinds.map(([each]) => each).join('|'), 'g');
const blank = ' '.repeat(8);

/**
 * Reads the inline markup of the server's texts: single tag pairs within a line, and "###" for a
 * blank. What isn't markup stays as it is written, also inside a pair.
 */
export function parseMarkup(source: string): MarkupRun[] {
  const runs: MarkupRun[] = [];
  let end = 0;
  for (const match of source.matchAll(pattern)) {
    if (match.index > end) runs.push({ text: source.slice(end, match.index) });
    const kind = match.findIndex((group, at) => at > 0 && group !== undefined) - 1;
    const text = match[kind + 1] ?? '';
    runs.push({ text: match[0] === '###' ? blank : text, ...kinds[kind]?.[1] });
    end = match.index + match[0].length;
  }
  if (end < source.length) runs.push({ text: source.slice(end) });
  return runs;
}

/** The words of a text, each with the marks around it. */
export function markupWords(source: string): MarkupRun[][] {
  const words: MarkupRun[][] = [[]];
  for (const { text, ...marks } of parseMarkup(source)) {
    for (const [at, piece] of text.split(' ').entries()) {
      if (at > 0) words.push([]);
      if (piece) words.at(-1)?.push({ text: piece, ...marks });
    }
  }
  return words.filter((word) => word.length);
}
