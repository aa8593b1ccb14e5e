/** Fields of question data, in which the server writes one thing in several ways. */
import { field, list, maybe, reading, record } from '@/base/codec';

/** A whole number written as text. */
export const digits = /^\s*[+-]?\d+\s*$/;
/** A number however it is written: 12, "12" and 12.9 are 12, anything else is 0. */
const wholeNumber = reading((value) => {
  const number = typeof value === 'string' && digits.test(value) ? Number(value) : value;
  return Number.isFinite(number) ? Math.trunc(number as number) : 0;
});
const asText = reading((value) => String(value));
const asSwitch = reading((value) => value === 1);

export const whole = (key: string, fallback = 0) => field(key, wholeNumber, fallback);
export const wholeList = (key: string, ...fallback: [] | [number[]]) =>
  list(key, wholeNumber, ...fallback);
/** Any value as text; an empty one when there is none. */
export const textForm = (key: string, fallback = '') => field(key, asText, fallback);
/** Ids, however they are listed: [12, 13], ["12", "13"], "[12,13]" and "12, 13". */
export const idsIn = (key: string) =>
  maybe(
    field(
      key,
      reading((value) => String(value).match(/\d+/g)?.map(Number)),
    ),
  );
/** Only the number 1 switches something on. */
export const one = (key: string, fallback = false) => field(key, asSwitch, fallback);
/** Of the ways to show something, the second one. */
export const two = (key: string) =>
  field(
    key,
    reading((value) => value === 2),
    false,
  );

/** What the student reads as the name of a question. */
export const nameConf = record({ name: textForm('name') });
