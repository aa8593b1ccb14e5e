/**
 * Record codecs. One table a record, from which its type, its reader, its writer and its defaults
 * come:
 *
 *   export const city = record({ id: int('id'), name: text('name'), areas: list('son', area, []) });
 *   export type City = RecordOf<typeof city>;
 *
 * A field without a default is required. What is missing or has another type fails the whole
 * record, and the error names its path.
 */

export interface Codec<T> {
  read(value: unknown, path?: string): T;
  /** `of` is the record that has the value. */
  write(value: T, of?: unknown): unknown;
}

interface Field<T> extends Codec<T> {
  /** The JSON key; of several, the first that is present is read and the first is written. */
  keys: readonly string[];
  fallback?: () => T;
}

export class CodecError extends Error {}

export function fail(path: string, expected: string): never {
  throw new CodecError(`${path || 'value'}: ${expected} expected`);
}

const plain = <T>(expected: string, fits: (value: unknown) => boolean): Codec<T> => ({
  read: (value, path = '') => (fits(value) ? (value as T) : fail(path, expected)),
  write: (value) => value,
});

export const integer = plain<number>('a whole number', Number.isInteger);
export const string = plain<string>('a text', (value) => typeof value === 'string');
const boolean = plain<boolean>('true or false', (value) => typeof value === 'boolean');
export const anything = plain<unknown>('anything', () => true);
export const map = plain<Record<string, unknown>>('an object', isMap);

export function isMap(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

export const listOf = <T>(element: Codec<T>): Codec<T[]> => ({
  read: (value, path = '') =>
    Array.isArray(value)
      ? value.map((each, at) => element.read(each, `${path}[${at}]`))
      : fail(path, 'a list'),
  write: (value) => value.map((each) => element.write(each)),
});

/** A value that may be missing; it is written as null. */
export const optional = <T>(codec: Codec<T>): Codec<T | undefined> => ({
  read: (value, path) =>
    value === null || value === undefined ? undefined : codec.read(value, path),
  write: (value) => (value === undefined ? null : codec.write(value)),
});

/** A value that is only read, never written back. */
export const reading = <T>(read: (value: unknown, path?: string) => T): Codec<T> => ({
  read,
  write: (value) => value,
});

/** A record or a list that a server sends empty, or not at all, while there is none. */
export const unlessEmpty = <T>(codec: Codec<T>): Codec<T | undefined> =>
  reading((value, path) => (isFilled(value) ? codec.read(value, path) : undefined));

/** The rows of a reply; a server leaves an empty list out. */
export const rows = <T>(element: Codec<T>): Codec<T[]> => {
  const { read, write } = listOf(element);
  return { read: (value, path) => read(value ?? [], path), write };
};

/** The same for replies whose rows lie one level deeper, under "data". */
export const rowsInside = <T>(element: Codec<T>): Codec<T[]> => {
  const page = unlessEmpty(record({ data: list('data', element, []) }));
  return reading((value, path) => page.read(value, path)?.data ?? []);
};

type Keys = string | readonly string[];
type Rest<T> = [fallback?: T];

/** A field of any codec. The default, when there is one, also stands for null. */
export function field<T>(keys: Keys, codec: Codec<T>, ...fallback: Rest<T>): Field<T> {
  return {
    ...codec,
    keys: typeof keys === 'string' ? [keys] : keys,
    fallback: fallback.length ? () => structuredClone(fallback[0] as T) : undefined,
  };
}

export const int = (keys: Keys, ...fallback: Rest<number>) => field(keys, integer, ...fallback);
export const text = (keys: Keys, ...fallback: Rest<string>) => field(keys, string, ...fallback);
export const flag = (keys: Keys, ...fallback: Rest<boolean>) => field(keys, boolean, ...fallback);
export const list = <T>(keys: Keys, element: Codec<T>, ...fallback: Rest<T[]>) =>
  field(keys, listOf(element), ...fallback);

/** A field that may be missing or null. */
export const maybe = <T>({ keys, ...codec }: Field<T>): Field<T | undefined> =>
  field(keys, optional(codec), undefined);

/** A field that follows from the others of its record: it is written for other readers only. */
export const derived = <R>(key: string, from: (of: R) => unknown): Field<never> => ({
  keys: [key],
  read: () => undefined as never,
  write: (_, of) => from(of as R),
});

/** A value of a set of names that travels under a code of its own. An unknown code reads as `other`. */
export function oneOf<Name extends string>(
  codes: Record<Name, string | number>,
  other?: NoInfer<Name>,
): Codec<Name> {
  const names = Object.keys(codes) as Name[];
  return {
    read: (value, path = '') =>
      names.find((name) => codes[name] === value) ?? other ?? fail(path, 'a known code'),
    write: (name) => codes[name],
  };
}

// biome-ignore lint/suspicious/noExplicitAny: a table holds fields of every type
type Fields = Record<string, Field<any>>;
type ValueOf<F> = F extends Field<infer T> ? T : never;
export type Values<F extends Fields> = {
  [Name in keyof F as [ValueOf<F[Name]>] extends [never] ? never : Name]: ValueOf<F[Name]>;
};

interface RecordCodec<F extends Fields> extends Codec<Values<F>> {
  /** The table itself, for records that add fields to it. */
  fields: F;
  /** A new record: the given values, and defaults for the rest. */
  create(values?: Partial<Values<F>>): Values<F>;
}

export type RecordOf<R> = R extends RecordCodec<infer F> ? Values<F> : never;

export function record<F extends Fields>(fields: F): RecordCodec<F> {
  const entries = Object.entries(fields);
  return {
    fields,
    create(values = {}) {
      const made: Record<string, unknown> = {};
      for (const [name, { fallback }] of entries) made[name] = fallback?.();
      return { ...made, ...values } as Values<F>;
    },
    read(value, path = '') {
      if (!isMap(value)) return fail(path, 'an object');
      const made: Record<string, unknown> = {};
      for (const [name, each] of entries) made[name] = readField(each, value, path);
      return made as Values<F>;
    },
    write(value) {
      const made: Record<string, unknown> = {};
      for (const [name, each] of entries) {
        made[each.keys[0] as string] = each.write(value[name as keyof typeof value], value);
      }
      return made;
    },
  };
}

/** A record that may be left out as a whole: then it has its defaults. */
export function sparse<F extends Fields>(fields: F): RecordCodec<F> {
  const codec = record(fields);
  return { ...codec, read: (value, path) => codec.read(isMap(value) ? value : {}, path) };
}

function readField<T>(
  { keys, fallback, read }: Field<T>,
  from: Record<string, unknown>,
  path: string,
) {
  const key = keys.find((key) => from[key] !== undefined && from[key] !== null);
  if (fallback && key === undefined) return fallback();
  const value = key && from[key];
  try {
    return read(value, join(path, key ?? keys[0]));
  } catch (error) {
    // Many servers write an empty map as an empty list, or the other way round.
    if (fallback && isEmpty(value)) return fallback();
    throw error;
  }
}

const isEmpty = (value: unknown) => typeof value === 'object' && !Object.keys(value ?? {}).length;
const isFilled = (value: unknown) => typeof value === 'object' && !isEmpty(value);

const join = (path: string, key = '') => (path ? `${path}.${key}` : key);
