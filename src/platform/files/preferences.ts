/*
 * Keeps preferences in a map, which answers without waiting, and in the database, which outlasts
 * the page. Opening fills the map; a save or removal changes the map first, then waits for the
 * database.
 */
import { readAll, write } from './database';

type PreferenceValue = number | boolean | string | string[];
/**
 * Without this, a fallback of 0 would give the type 0 instead of number.
 */
type Widened<T> = T extends number
  ? number
  : T extends boolean
    ? boolean
    : T extends string
      ? string
      : string[];

const values = new Map<string, PreferenceValue>();

/** Reads all preferences into memory; they are answered from there. */
export async function openPreferences(): Promise<void> {
  for (const [key, value] of await readAll<PreferenceValue>('preference')) values.set(key, value);
}

export function getPreference<T extends PreferenceValue>(key: string, fallback: T): Widened<T> {
  // Only a missing key gets the fallback: a stored 0, false or empty text is returned as it is.
  const value = values.get(key) ?? fallback;
  if (kind(value) !== kind(fallback)) throw new TypeError(`the preference ${key} has another type`);
  return value as Widened<T>;
}

export async function savePreference(key: string, value: PreferenceValue): Promise<void> {
  values.set(key, value);
  await write(['preference'], (store) => store('preference').put(value, key));
}

export async function removePreference(key: string): Promise<void> {
  values.delete(key);
  await write(['preference'], (store) => store('preference').delete(key));
}

/**
 * By typeof alone a list would be an "object".
 */
const kind = (value: PreferenceValue) => (Array.isArray(value) ? 'list' : typeof value);
