/** Finds the numbers that `waysToSay` takes. */
export const numberPattern =
  /[$£€¥]?\d+(?:,\d{3})*(?:[.:/]\d+)?(?:(?:st|nd|rd|th|s)(?![a-z])|%|°[cf]?)?/i;

/**
 * Currency, whole part, mark, digits after the mark, ending: "$1,250.50" gives "$", "1,250", ".",
 * "50" and an empty ending.
 */
const numberParts = /^([$£€¥]?)([\d,]+)([.:/]?)(\d*)(.*)$/;

/**
 * All usual ways to say a number that is written in digits: "8:15" may be "a quarter past eight", too. Below,
 * a word with a question mark may be left out.
 */
export function waysToSay(number: string): string[][] {
  // Lower case lets "°C" find its unit under "°c".
  const [, currency = '', whole = '', mark, rest = '', ending = ''] =
    numberParts.exec(number.toLowerCase()) ?? [];
  const value = Number(whole.replaceAll(',', ''));
  // Currency and ending form one key, so "$" and "%" are looked up in the same table.
  const unit = units[currency + ending];
  // Two digits after a colon make a clock time, any other count a score: "8:15" against "3:1".
  const ways = () => {
    if (mark === ':' && rest.length === 2) return time(value, Number(rest));
    if (mark === ':') return [`${cardinal(value)} to? ${cardinal(Number(rest))}`];
    if (mark === '/') return fraction(value, Number(rest));
    if (mark === '.') return decimal(value, rest);
    return integer(value, whole);
  };
  // A unit goes before the other endings. Without one, "s" makes a plural, as in "1990s", and
  // whatever else is left is taken for an ordinal.
  const withEnding = () => {
    if (unit) return ways().map((way) => `${way} ${unit}`);
    if (ending === 's') return ways().map(plural);
    return ending ? [`the? ${ordinal(value)}`] : ways();
  };
  // Only two digits after the mark are cents; "$3.5" is read as a decimal with its unit.
  const all = currency && rest.length === 2 ? price(value, Number(rest), unit) : withEnding();
  // This comes before `choices`, while "one?" still has its mark: "one? quarter" also yields "a
  // quarter". Ways that don't change are doubled here, and the set below removes them.
  const withA = all.map((way) => way.replace(oneOf, 'a'));
  return [...new Set([...all, ...withA].flatMap(choices))].map((way) => way.split(' '));
}

/** "one hundred" is "a hundred", too. */
const oneOf = /^one\??(?= (hundred|thousand|million|half|quarter|third))/;

/**
 * Settles the first marked word both ways and repeats that for the rest, so two marks give up to
 * four ways. The spaces that a dropped word leaves are closed at the end, or splitting would yield
 * empty words.
 */
function choices(way: string): string[] {
  const [, before = '', word = '', after = ''] = /^(.*?)(\S+)\?(.*)$/.exec(way) ?? [];
  if (!word) return [way.trim().replace(/ +/g, ' ')];
  return [`${before}${word}${after}`, `${before}${after}`].flatMap(choices);
}

const units: Record<string, string> = {
  $: 'dollars',
  '£': 'pounds',
  '€': 'euros',
  '¥': 'yuan',
  '%': 'percent',
  '°': 'degrees',
  '°c': 'degrees celsius?',
  '°f': 'degrees fahrenheit?',
};

/** "oh five" */
const twoDigits = (value: number) => `${value < 10 ? 'oh ' : ''}${cardinal(value)}`;

/**
 * An hour above 12 is said both ways, 14 as "fourteen" and "two"; 0 becomes "twelve".
 */
function time(hour: number, minute: number): string[] {
  const now = cardinal(hour % 12 || 12);
  const hours = hour > 12 ? [cardinal(hour), now] : [now];
  if (!minute) return hours.map((each) => `${each} o'clock?`);
  // Past the half hour, the minutes left are counted to the next hour: 11:45 gives 15 and
  // "twelve", and 12:45 gives "one".
  const [left, words, nearest] =
    minute > 30
      ? [60 - minute, ['to', 'till'], cardinal((hour % 12) + 1)]
      : [minute, ['past', 'after'], now];
  const distances = [`${cardinal(left)} minutes?`];
  if (left === 15) distances.push('a? quarter');
  if (left === 30) distances.push('half');
  return [
    ...hours.map((each) => `${each} ${twoDigits(minute)}`),
    ...distances.flatMap((distance) => words.map((word) => `${distance} ${word} ${nearest}`)),
  ];
}

/**
 * For $3.50, dropping the optional words leads from "three dollars and fifty cents" to "three
 * fifty". The decimal ways get "5" from 50 / 100, hence "three and a half dollars"; 5 cents keep
 * their zero as "05".
 */
function price(value: number, rest: number, unit = ''): string[] {
  if (!rest) return [`${cardinal(value)} ${unit}`];
  return [
    `${cardinal(value)} ${unit}? and? ${cardinal(rest)} ${unit === 'pounds' ? 'pence' : 'cents'}?`,
    ...decimal(value, String(rest / 100).slice(2)).map((way) => `${way} ${unit}`),
  ];
}

const decimal = (value: number, rest: string): string[] => [
  ...digitByDigit(rest).map((digits) => `${cardinal(value)} point ${digits}`),
  ...(rest === '5' ? [`${cardinal(value)} and a half`] : []),
];

/**
 * Halves and quarters have a second name besides the ordinal. One part may go without its number:
 * "one? half" allows "half". The bare pair, "three four", is accepted too.
 */
function fraction(count: number, parts: number): string[] {
  const names = [ordinal(parts)];
  if (parts === 2) names.unshift('half');
  if (parts === 4) names.unshift('quarter');
  return [
    ...names.map((name) => (count === 1 ? `one? ${name}` : `${cardinal(count)} ${plural(name)}`)),
    `${cardinal(count)} ${cardinal(parts)}`,
  ];
}

/** Years, rooms and telephones have ways of their own: "nineteen ninety", "three oh five". */
function integer(value: number, written: string): string[] {
  // A zero before another digit, or an unbroken run of more than nine digits, is read digit by
  // digit and never as an amount.
  const isCode = /^0\d/.test(written) || written.length > 9;
  // A comma rules out this reading, so "1,250" isn't spelled digit by digit while "1250" is.
  const digits = /^\d{3,}$|^0/.test(written) ? digitByDigit(written) : [];
  if (isCode) return digits;
  // Split before the last two digits: 2012 is "twenty twelve", 305 "three oh five" and 1900
  // "nineteen hundred". It is used only between 101 and 9999.
  const pairs = `${cardinal(Math.floor(value / 100))} ${value % 100 ? twoDigits(value % 100) : 'hundred'}`;
  return [...(value > 100 && value < 10_000 ? [pairs] : []), cardinal(value), ...digits];
}

/**
 * All zeros of one way sound alike, either "zero" or "oh". The other two ways say "double" for
 * neighbours: 551 is "double five one".
 */
function digitByDigit(digits: string): string[] {
  const ways = ['zero', 'oh'].map((zero) =>
    [...digits].map((digit) => (digit === '0' ? zero : cardinal(Number(digit)))).join(' '),
  );
  return [...ways, ...ways.map((way) => way.replace(/\b(\w+) \1\b/g, 'double $1'))];
}

const small =
  `zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen
  sixteen seventeen eighteen nineteen`.split(/\s+/);
const tens = 'twenty thirty forty fifty sixty seventy eighty ninety'.split(' ');
export const numberWords = [...small, ...tens];
/**
 * From large to small, since `cardinal` takes the first size that fits.
 */
const steps: [size: number, name: string][] = [
  [1_000_000, 'million'],
  [1000, 'thousand'],
  [100, 'hundred'],
];

/**
 * Expects a whole number from zero up. The largest step is split off and both sides are read in
 * the same way; "and?" comes only before a rest below 100, so 1250 is "one thousand two hundred
 * and? fifty".
 */
function cardinal(value: number): string {
  if (value < 20) return small[value] as string;
  if (value < 100) {
    const ten = tens[Math.floor(value / 10) - 2] as string;
    return value % 10 ? `${ten} ${small[value % 10]}` : ten;
  }
  const [size, name] = steps.find(([size]) => value >= size) as [number, string];
  const rest = value % size;
  const joint = rest && rest < 100 ? 'and? ' : '';
  return `${cardinal(Math.floor(value / size))} ${name} ${joint}${rest ? cardinal(rest) : ''}`.trim();
}

const ordinals: Record<string, string> = {
  one: 'first',
  two: 'second',
  three: 'third',
  five: 'fifth',
  eight: 'eighth',
  nine: 'ninth',
  twelve: 'twelfth',
};

/**
 * Only the last word changes: 21 gives "twenty first", and 20 gives "twentieth" by way of
 * "twentie".
 */
const ordinal = (value: number) =>
  cardinal(value).replace(/\w+$/, (word) => ordinals[word] ?? `${word.replace(/y$/, 'ie')}th`);
const plural = (way: string) => (way.endsWith('y') ? `${way.slice(0, -1)}ies` : `${way}s`);
