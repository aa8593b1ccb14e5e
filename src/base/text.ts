/** Checks and forms of short texts. */

export const trimAll = (text: string) => text.replace(/\s+/g, '');

/** "1" and ten digits, however the number is grouped. */
export const isAvailablePhone = (text: string) => /^1\d{10}$/.test(trimAll(text));

/** A code from a text message. */
export const isAvailableNumbers = (text: string) => /^\d{4,6}$/.test(text.trim());

/** 6 to 20 letters and digits, with at least one of each. */
export const isAvailablePassword = (text: string) =>
  /^(?=.*\d)(?=.*[a-z])[a-z\d]{6,20}$/i.test(text.trim());

/** A Chinese name. */
export const isChineseValid = (text: string) => /^[一-龥]{1,25}$/.test(text.trim());

/** Whether there is a text; the server also writes "null" for none. */
export const isNotEmpty = (text: string | undefined): text is string =>
  text !== undefined && text !== '' && text.trim().toLowerCase() !== 'null';

/** A phone number with its middle hidden. */
export const maskedPhone = (phone: string) =>
  phone.length < 7 ? '****' : `${phone.slice(0, 3)}****${phone.slice(7)}`;
