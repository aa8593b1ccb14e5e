/*
 * Checks that `waysToSay` offers the readings one would expect for clock times, scores, years,
 * prices, ordinals, fractions and temperatures. Each row is a written number followed by some of
 * its readings.
 */
import { expect, it } from 'vitest';
import { waysToSay } from './numbers';

// Rows needn't be complete: they name the readings that a change could easily lose, such as the
// next hour in "11:45" or the "oh" in "305".
it.each([
  ['8:15', 'eight fifteen', 'a quarter past eight', 'fifteen past eight', 'quarter after eight'],
  ['11:45', 'eleven forty five', 'a quarter to twelve', 'fifteen minutes to twelve'],
  ['6:30', 'six thirty', 'half past six'],
  ['7:05', 'seven oh five', 'five past seven'],
  ['14:00', 'fourteen', "two o'clock"],
  ['3:1', 'three to one', 'three one'],
  ['2012', 'twenty twelve', 'two thousand and twelve', 'two thousand twelve'],
  ['1998', 'nineteen ninety eight'],
  ['1990s', 'nineteen nineties'],
  ['$3.50', 'three dollars fifty', 'three dollars and fifty cents', 'three fifty'],
  ['$3.00', 'three dollars'],
  ['£1,250', 'one thousand two hundred and fifty pounds', 'twelve fifty pounds'],
  ['120', 'a hundred and twenty', 'one hundred twenty', 'one twenty'],
  ['100%', 'one hundred percent', 'a hundred percent'],
  ['305', 'three oh five', 'three hundred and five', 'three zero five'],
  ['012', 'zero one two', 'oh one two'],
  ['21st', 'twenty first', 'the twenty first'],
  ['3rd', 'third', 'the third'],
  ['3.5', 'three point five', 'three and a half'],
  ['3/4', 'three quarters', 'three fourths'],
  ['25°C', 'twenty five degrees', 'twenty five degrees celsius'],
])('%s may be read in several ways', (number, ...ways) => {
  // `arrayContaining` ignores the order and allows further readings, so a wrong extra one isn't
  // noticed here.
  expect(waysToSay(number).map((way) => way.join(' '))).toEqual(expect.arrayContaining(ways));
});
