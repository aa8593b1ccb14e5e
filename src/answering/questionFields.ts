/**
 * The fields of question files, for both engines. The server writes one thing in several ways there,
 * so these take the place of their namesakes in `base/codec`: a number may be written as text and a
 * text as number. Maps are `sparse`, since an empty one comes as a list or not at all. As everywhere,
 * what has no default must be there.
 */
import { type Codec, fail, field, maybe, reading, sparse } from '@/base/codec';

type Rest<T> = [] | [fallback: T];

/** 12, "12" and 12.9 are 12, anything else is 0. */
export const integer = reading((value, path = '') => {
  if (value === undefined) return fail(path, 'a number');
  const number = typeof value === 'string' ? Number(value) : value;
  return Number.isFinite(number) ? Math.trunc(number as number) : 0;
});
export const int = (key: string, ...fallback: Rest<number>) => field(key, integer, ...fallback);

const characters = new Map(
  Object.entries({
    amp: '&',
    apos: "'",
    gt: '>',
    hellip: '…',
    ldquo: '“',
    lsquo: '‘',
    lt: '<',
    mdash: '—',
    nbsp: ' ',
    ndash: '–',
    quot: '"',
    rdquo: '”',
    rsquo: '’',
  }),
);
const character = (name: string) =>
  name.startsWith('#') ? String.fromCodePoint(Number(`0${name.slice(1)}`)) : characters.get(name);

/** What editors leave of a web page in a text is neither for the student nor for the scoring. */
const plain = (text: string) =>
  text
    .replace(/<br\s*\/?>/gi, '\n')
    // Some texts went through it twice.
    .replaceAll('&amp;', '&')
    .replace(/&(\w+|#\d{2,6}|#x[\da-f]{2,5});/gi, (entity, name) => character(name) ?? entity);

export const string = reading((value, path = '') =>
  typeof value === 'string' || typeof value === 'number'
    ? plain(String(value))
    : fail(path, 'a text'),
);
export const text = (key: string, ...fallback: Rest<string>) => field(key, string, ...fallback);

const isOn = reading((value) => value === 1 || value === true);
export const flag = (key: string, ...fallback: Rest<boolean>) => field(key, isOn, ...fallback);
/** Of the ways to show something, the second one. */
export const two = (key: string) =>
  field(
    key,
    reading((value) => value === 2),
    false,
  );

/** Records by the ids of what they belong to. */
export const byId = <T>(key: string, element: Codec<T>) =>
  field<Record<string, T>>(
    key,
    reading((value) => {
      const entries = Object.entries(value ?? {});
      return Object.fromEntries(entries.map(([id, each]) => [id, element.read(each, id)]));
    }),
    {},
  );

/** What the student reads as the name of a question. */
export const nameConf = sparse({ name: text('name', '') });

/** Any value as it is written: what `QuestionHtml` shows, and what replies hold beside strict fields. */
export const textForm = (key: string, fallback = '') =>
  field(
    key,
    reading((value) => String(value)),
    fallback,
  );
/** Ids, however they are listed: [12, 13], ["12", "13"], "[12,13]" and "12, 13". */
export const idsIn = (key: string) =>
  maybe(
    field(
      key,
      reading((value) => String(value).match(/\d+/g)?.map(Number)),
    ),
  );
