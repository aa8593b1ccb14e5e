/** Checks and forms of short texts. */

export const trimAll = (text: string) => text.replace(/\s+/g, '');

/** "1" and ten digits, however the number is grouped. */
export const isValidPhone = (text: string) => /^1\d{10}$/.test(trimAll(text));

/** A code from a text message. */
export const isValidCode = (text: string) => /^\d{4,6}$/.test(text.trim());

/** 6 to 20 letters and digits, with at least one of each. */
export const isValidPassword = (text: string) =>
  /^(?=.*\d)(?=.*[a-z])[a-z\d]{6,20}$/i.test(text.trim());

/** 1 to 25 Chinese characters, as names of people and schools have. */
export const isChineseText = (text: string) => /^[一-龥]{1,25}$/.test(text.trim());

/** Letters, digits and Chinese characters, nothing else. */
export const isLettersAndDigits = (text: string) => /^[a-z\d一-龥]+$/i.test(text.trim());

/** Whether there is a text; the server also writes "null" for none. */
export const isNotEmpty = (text: string | undefined): text is string =>
  text !== undefined && text !== '' && text.trim().toLowerCase() !== 'null';

/** English words: "don't" is one, "well-known" are two, a number is none. */
export const countWords = (text: string) => text.match(/[A-Za-z']+/g)?.length ?? 0;

/** A phone number with its middle hidden. */
export const maskedPhone = (phone: string) =>
  phone.length < 7 ? '****' : `${phone.slice(0, 3)}****${phone.slice(7)}`;

/** A duration as students read it: 1分05秒, from an hour on 1小时00秒. */
export function showTime(seconds: number): string {
  const hours = Math.trunc(seconds / 3600);
  const minutes = Math.trunc(seconds / 60) % 60;
  const rest = String(seconds % 60).padStart(2, '0');
  return `${hours ? `${hours}小时` : ''}${minutes ? `${minutes}分` : ''}${rest}秒`;
}

/** Where a sound stands, in minutes and seconds: 01:23. Hours are left out. */
export function clockTime(milliseconds: number): string {
  const seconds = Math.trunc(milliseconds / 1000) || 0;
  const digits = (value: number) => String(value % 60).padStart(2, '0');
  return `${digits(Math.trunc(seconds / 60))}:${digits(seconds)}`;
}

/** The time until a deadline: 1天2时3分, without the parts that lead with nothing. */
export function showLeftTime(seconds: number): string {
  if (seconds < 0) return '暂无剩余时间';
  const minutes = Math.trunc(seconds / 60) % 60;
  const hours = Math.trunc(seconds / 3600);
  if (hours >= 24) return `${Math.trunc(hours / 24)}天${hours % 24}时${minutes}分`;
  return hours ? `${hours}时${minutes}分` : `${minutes || 1}分`;
}

/** Swedish dates have the wanted form. */
const swedish = new Intl.DateTimeFormat('sv', { dateStyle: 'short', timeStyle: 'short' });

/** A moment, given in seconds since 1970: 2025-01-31 08:05. */
export const timeText = (seconds: number) => swedish.format(seconds * 1000);

/** The same in words: 2025年1月31日  08:05. */
export const timeInWords = (seconds: number) =>
  timeText(seconds).replace(/(\d+)-0?(\d+)-0?(\d+)/, '$1年$2月$3日 ');

/** Keeps what stands before and after it on one line. */
export const wordJoiner = '\u2060';
