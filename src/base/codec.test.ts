/*
 * Pins down how record codecs treat alternative keys, defaults, empty containers and errors, using
 * a small city table that has one field of each kind.
 */
import { expect, it } from 'vitest';
import { field, int, list, maybe, oneOf, record, string, text } from './codec';

const area = record({ id: int('id'), name: text('name') });
const city = record({
  id: int('id'),
  score: int(['pronunciation', 'accuracy'], 0),
  kind: field('kind', oneOf({ old: 1, new: 2 }), 'new'),
  areas: list('son', area, []),
  tags: maybe(list('tags', string)),
  capital: maybe(field('capital', area)),
});

it('reads what is there, takes defaults for the rest, and writes it back in order', () => {
  // `score` comes from its second key, as the first is absent, and null in `kind` gives the
  // default.
  const read = city.read({ id: 1, accuracy: 80, son: [{ id: 2, name: '西湖区' }], kind: null });
  expect(read).toEqual({
    id: 1,
    score: 80,
    kind: 'new',
    areas: [{ id: 2, name: '西湖区' }],
    tags: undefined,
    capital: undefined,
  });
  // Writing uses the first key, so the 80 moves to "pronunciation", and `new` travels as its code
  // 2.
  expect(JSON.stringify(city.write(read))).toBe(
    '{"id":1,"pronunciation":80,"kind":2,"son":[{"id":2,"name":"西湖区"}],"tags":null,"capital":null}',
  );
});

it('takes an empty list for an empty map, and the other way round', () => {
  // `tags` stays an empty list, since that is already a valid value and no fallback is needed.
  expect(city.read({ id: 1, capital: [], son: {}, tags: [] })).toMatchObject({
    capital: undefined,
    areas: [],
    tags: [],
  });
});

it('never shares a default between two records', () => {
  // Changing one record's default list must not reach the next record, so each read clones it.
  city.read({ id: 1 }).areas.push({ id: 3, name: '' });
  expect(city.read({ id: 1 }).areas).toEqual([]);
});

it.each([
  [{}, 'id'],
  [{ id: '1' }, 'id'],
  [{ id: 1.5 }, 'id'],
  [{ id: [] }, 'id'],
  [{ id: 1, kind: 3 }, 'kind'],
  [{ id: 1, capital: [1] }, 'capital'],
  [{ id: 1, son: [{ id: 1, name: 'a' }, { id: 2 }] }, 'son[1].name'],
])('names the path of what is wrong in %j', (value, path) => {
  // A list adds its index to the path: the second area lacks a name, hence `son[1].name`.
  expect(() => city.read(value)).toThrow(`${path}: `);
});
