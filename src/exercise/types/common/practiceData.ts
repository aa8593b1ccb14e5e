/** How the questions of a practice are read. What a question lacks against its table drops it. */
import { digits } from '@/answering/questionFields';
import { fail, field, reading, string } from '@/base/codec';

/**
 * A whole number however it is written, and 0 when there is none. Stricter than the `whole` of the
 * exam questions: a text that is no number is an error.
 */
export const strictWhole = (key: string) =>
  field(
    key,
    reading((value, path = '') => {
      if (typeof value === 'string' && !digits.test(value)) return fail(path, 'a number');
      return typeof value === 'string' || typeof value === 'number' ? Math.trunc(Number(value)) : 0;
    }),
    0,
  );

/** A time that must be there, written as text. */
export const writtenTime = (key: string) =>
  field(
    key,
    reading((value, path = '') =>
      typeof value === 'string' && digits.test(value)
        ? Number(value)
        : fail(path, 'a time in digits'),
    ),
  );

/** Entities of the server's texts, and the marks in them that only its own scoring reads. */
const replacements = [
  ['&quot;', '"'],
  ['&apos;', "'"],
  ['&amp;', '&'],
  ['&lt;', '<'],
  ['&gt;', '>'],
  ['(s:1)', ''],
  ['(t:1)', ''],
  ['(s:1, t:1)', ''],
] as const;

const cleaned = reading((value, path) =>
  replacements.reduce(
    (text, [mark, character]) => text.replaceAll(mark, character),
    string.read(value, path),
  ),
);
export const cleanText = (key: string) => field(key, cleaned);
