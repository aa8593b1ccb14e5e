/** Numbers in digits, as a reader says them. */
export function sayNumber(number: string): string[] {
  const [, currency, whole = '', mark, rest = '', ending = ''] = numberParts.exec(number) ?? [];
  const digits = whole.replaceAll(',', '');
  const words = isYear(whole) && !mark && !currency ? year(digits) : count(digits);
  if (mark === '.') words.push('point', ...eachDigit(rest));
  if (mark === ':' && Number(rest)) {
    words.push(...(rest.startsWith('0') ? ['oh'] : []), ...cardinal(Number(rest)));
  }
  if (ending === '%') words.push('percent');
  else if (ending === 's') words.push(plural(words.pop() ?? ''));
  else if (ending) words.push(ordinal(words.pop() ?? ''));
  if (currency) words.push(currencies[currency] ?? '');
  return words;
}

/** Finds what `sayNumber` takes. */
export const numberPattern = /[$£€¥]?\d+(?:,\d{3})*(?:[.:]\d+)?(?:(?:st|nd|rd|th|s)(?![a-z])|%)?/i;

const numberParts = /^([$£€¥])?([\d,]+)(?:([.:])(\d+))?(.*)$/;

const currencies: Record<string, string> = {
  $: 'dollars',
  '£': 'pounds',
  '€': 'euros',
  '¥': 'yuan',
};

const isYear = (digits: string) => /^(1[1-9]|20[1-9])\d+$/.test(digits) && digits.length === 4;

function year(digits: string): string[] {
  const [century, rest] = [Number(digits.slice(0, 2)), Number(digits.slice(2))];
  if (!rest) return [...cardinal(century), 'hundred'];
  return [...cardinal(century), ...(rest < 10 ? ['oh'] : []), ...cardinal(rest)];
}

/** Room and telephone numbers are read digit by digit. */
const count = (digits: string) =>
  digits.length > 9 || /^0\d/.test(digits) ? eachDigit(digits) : cardinal(Number(digits));

const eachDigit = (digits: string) => [...digits].map((digit) => small[Number(digit)] as string);

const small =
  `zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen
  sixteen seventeen eighteen nineteen`.split(/\s+/);
const tens = 'twenty thirty forty fifty sixty seventy eighty ninety'.split(' ');
const steps: [size: number, name: string][] = [
  [1_000_000, 'million'],
  [1000, 'thousand'],
  [100, 'hundred'],
];

function cardinal(value: number): string[] {
  if (value < 20) return [small[value] as string];
  if (value < 100) {
    const ten = tens[Math.floor(value / 10) - 2] as string;
    return value % 10 ? [ten, small[value % 10] as string] : [ten];
  }
  const [size, name] = steps.find(([size]) => value >= size) as [number, string];
  const rest = value % size;
  const joint = rest && rest < 100 ? ['and'] : [];
  return [...cardinal(Math.floor(value / size)), name, ...joint, ...(rest ? cardinal(rest) : [])];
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

const ordinal = (word: string) => ordinals[word] ?? `${word.replace(/y$/, 'ie')}th`;
const plural = (word: string) => (word.endsWith('y') ? `${word.slice(0, -1)}ies` : `${word}s`);
