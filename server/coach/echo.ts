/**
 * Says back what a student has told, in good English: "My hat is fly away" returns as "Your hat flew away".
 * Whoever hears that knows to be understood, also where the coach has nothing to say to it.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import type { Corrected } from '../language/correct.ts';
import { isPredicate } from '../language/forms.ts';
import { correct } from '../teacher/index.ts';

/** Nothing if nothing can be said back, or while the teacher is busy. */
export async function echoOf(text: string): Promise<string | undefined> {
  const sentences = text.split(/(?<=[.!?]) +/);
  const inTime = sleep(1000, [], { ref: false });
  const corrected = await Promise.race([correct(sentences, { spoken: true }), inTime]).catch(
    () => [],
  );
  // Where much was wrong, something mostly still is.
  const isClear = ({ text, faults }: Corrected) => faults.length <= text.split(' ').length / 4;
  return sayBack(corrected.filter(isClear).map(({ text }) => text));
}

/** The last thing that was told. */
export function sayBack(sentences: string[]): string | undefined {
  const clauses = sentences
    .flatMap((sentence) => (sentence.endsWith('?') ? [] : sentence.split(joint)))
    .map((clause) => clause.replace(/[.!]+$/, '').replace(before, ''))
    .filter(canReturn);
  // "I gave him" isn't much to say back.
  const told = clauses.findLast((clause) => clause.split(' ').length > 3);
  if (!told) return undefined;
  const said = swaps
    .reduce((clause, [from, to]) => clause.replace(from, to), told)
    .replace(kin, toYours)
    .replace(/^./, (letter) => letter.toUpperCase());
  // "It is too short" says nothing about who told it.
  return /\byou/i.test(said) ? said : undefined;
}

/** Where a clause begins that has a subject of its own. */
const joint =
  /,? +(?:and|but|so|then|because) +(?=(?:I|we|he|she|it|they|there|my|our|his|her|their|the|nobody|everybody)\b)|, +/i;
const before =
  /^(?:(?:and|but|so|then|because|yes|no|well|oh|haha|ha|also|today|now|yesterday)\b,? *)+/i;

const family =
  'mum|mom|mummy|mommy|dad|daddy|papa|mama|grandma|grandpa|granny|grandfather|grandmother|mother|father';
/** "In physics I forgot my pen" begins with one, too. */
const lead = "(?:(?:in|on|at|after|last|every) (?:[\\w'’]+ ){1,3}?)?";
const subject = RegExp(
  `^${lead}(?:I|we|he|she|it|they|there|my|our|his|her|their|its|the|an?|some|many|one|two|three|this|these|nobody|everybody|${family}|[A-Z][a-z]+)\\b`,
);
/** What is said to the coach, or of what was said, or shouldn't be said. */
const never =
  /^(?:the|my|his|her) \w+ (?:I|we) |^(?:when|if|as|what|how|who)\b|\b(?:maybe|perhaps)\b|\byou|["“”?]|\b(?:know|think|mean|guess|remember|say|says|said|told|tell|should|fuck\w*|shit|bitch|ass|asshole|bastard|dick|sexy?|damn)\b/i;

/** "The line long to the door" has no verb. */
const adjective =
  /^(?:long|last|warm|dry|clean|own|free|light|like|back|cool|slow|empty|clear|open)$/;

function canReturn(clause: string): boolean {
  const words = clause.split(' ');
  const isWhole =
    subject.test(clause) &&
    words.slice(1).some((word) => isPredicate(word) && !adjective.test(word));
  return isWhole && words.length < 13 && !never.test(clause);
}

/** Who tells of "me" is "you" for the coach. */
const swaps: [RegExp, string][] = [
  // "My friend he sweeps the floor"
  [/^((?:my|our|his|her|the) \w+) (?:he|she|it|they) (?=\w)/i, '$1 '],
  [/\bI am\b/g, 'you are'],
  [/\bI['’]m\b/g, "you're"],
  [/\bI was/g, 'you were'],
  [/\b(?:I|me|we|us)\b/gi, 'you'],
  [/\b(?:my|our)\b/gi, 'your'],
  [/\b(?:mine|ours)\b/gi, 'yours'],
  [/\bmyself\b/g, 'yourself'],
  [/\bourselves\b/g, 'yourselves'],
];
const kin = RegExp(
  `(?<!\\b(?:his|her|their|the|an?|['’]s)(?: \\w+)? )(?:\\byour )?\\b(?:${family})\\b`,
  'gi',
);
const toYours = (who: string) => `your ${who.toLowerCase().replace('your ', '')}`;
