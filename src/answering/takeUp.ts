import { isMap } from '@/base/codec';

/** What a student does to a question, by its names in the items. All else is what the question says. */
const done =
  /^cur\w*Index$|CurrentPlay$|^(useDuration|isSummary|showPhoneticMemorize|showPreview|localAudioUrl|recordResult|extraData|selectedIndex|answers|answer|count|composeVideoUrl)$/;

/**
 * A question that was begun earlier, as the teacher has it today: the texts, the sounds and the
 * sub-questions are the fresh ones, and each takes over what the student has done.
 */
export function takeUp<Part>(fresh: Part, saved: unknown): Part {
  if (Array.isArray(fresh)) {
    const before = Array.isArray(saved) ? saved : [];
    return fresh.map((each, at) => takeUp(each, counterpart(each, before, at))) as Part;
  }
  if (!isMap(fresh) || !isMap(saved)) return fresh;
  const parts = Object.entries(fresh).map(([name, part]) => [
    name,
    done.test(name) && name in saved ? saved[name] : takeUp(part, saved[name]),
  ]);
  const item = Object.fromEntries(parts);
  if (isChoice(item) && isChoice(saved)) item.selectedIndex = chosenIn(item, saved);
  return item;
}

interface Choice {
  answerIndex: string[];
  answerDetail: string[];
  answerUrlDetail: string[];
  selectedIndex: string[];
}

const isChoice = (part: object): part is Choice => 'answerIndex' in part;

/** The student has chosen what an option says: another one may have its letter today. */
const chosenIn = (fresh: Choice, saved: Choice): string[] =>
  saved.selectedIndex.map((letter) => {
    const isSame = (other: string) => optionOf(fresh, other) === optionOf(saved, letter);
    return [letter, ...fresh.answerIndex].find(isSame) ?? letter;
  });

function optionOf({ answerIndex, answerDetail, answerUrlDetail }: Choice, letter: string): string {
  const at = answerIndex.indexOf(letter);
  return `${answerDetail[at]} ${answerUrlDetail[at]}`;
}

/** What has an id is known by it, all else by its place. */
function counterpart(part: unknown, before: readonly unknown[], at: number): unknown {
  const id = idOf(part);
  return id && id !== idOf(before[at]) ? before.find((other) => idOf(other) === id) : before[at];
}

const idOf = (part: unknown) =>
  isMap(part) ? (part.recordId ?? part.selectId ?? part.writeId) : undefined;
