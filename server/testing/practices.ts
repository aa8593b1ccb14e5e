/** What a student does with a practice, for the tests that begin after that. */
import type { Delivery } from '@/answering/results/upload';
import { answerContentOf } from '@/answering/submission';
import { questionModuleOf } from '@/base/modules';
import * as exercise from '@/exercise/api';
import { parsePractice } from '@/exercise/loading/parsePractice';
import { PracticeSession } from '@/exercise/model/PracticeSession';
import type { Practice } from '@/exercise/model/practice';
import { idList } from '@/exercise/model/practice';
import type { ExerciseBaseItem } from '@/exercise/model/records';
import { isSupported, typeOf } from '@/exercise/types';
import type { ExerciseWrite } from '@/exercise/types/common/listening/exerciseWrite';
import { evaluateResult } from '@/speech';
import { type PlacedPractice, practices } from '../content/books/index.ts';
import { allPractices } from '../content/practices.ts';
import { dataOf } from './server.ts';

/**
 * The cast hides a miss: a misspelled name gives undefined and fails only where the practice is
 * used.
 */
export const practiceWith = (name: string) =>
  practices.find((practice) => practice.name === name) as PlacedPractice;

export const practiceFor = ({ book, unit, section, questions }: PlacedPractice): Practice => ({
  uniqueIdentify: '',
  moduleType: questionModuleOf(section.kind),
  moduleId: -1,
  quesSubIds: idList(questions.map(({ id }) => id)),
  bookId: String(book.id),
  unitId: String(unit.id),
  sectionId: String(section.id),
  title: '',
});

export const slotsOf = (item: ExerciseBaseItem) => typeOf(item.biz).slots(item);

export const writesOf = (item: ExerciseBaseItem) =>
  ('writeList' in item ? item.writeList : []) as ExerciseWrite[];

/**
 * `dataOf` throws if the server refuses, so a test stops here and not at a missing item.
 */
export const load = async (practice: Practice) =>
  parsePractice(await dataOf(exercise.getExerciseDetailInfo(practice)));

/**
 * A slot is matched to its answer by id alone, so the answers of all practices are laid out in one
 * list.
 */
const allAnswers = allPractices.flatMap(({ questions }) =>
  questions.flatMap(({ answers }) => answers),
);

/** Speaks every answer of a practice equally well, chooses and writes what is right, and hands it in. */
export async function answer(
  practice: Practice,
  score: number,
  finish: (item: ExerciseBaseItem) => void = () => {},
): Promise<Delivery> {
  const items = await load(practice);
  // `finish` sees the items before anything is answered, and `answers` that it sets on a write are
  // replaced below.
  items.forEach(finish);
  const speech = evaluateResult.write(evaluateResult.create({ from: 'test', score, fluency: 70 }));
  for (const slot of items.flatMap(slotsOf)) {
    // An answer with a right choice is chosen. One without it, or an id that isn't found, gets the
    // spoken result instead, and `stu_score` is the same for both.
    const right = allAnswers.find(({ id }) => id === slot.id)?.right;
    slot.fill({ stu_score: String(score), user_answer: { answer: right ? [right] : speech } });
  }
  for (const write of items.flatMap(writesOf)) {
    // Each gap lists the texts that are accepted, and the first is written. A gap with an empty
    // list gets an empty text, so the places still line up.
    write.answers = write.correctAns.map(([text = '']) => text);
  }
  // The session is made after the filling and holds the same items, so it carries their answers.
  const session = new PracticeSession(practice, items);
  // Items of unsupported types are left out of the content. A type without `details` adds an empty
  // object, since spreading undefined gives nothing.
  return dataOf(
    exercise.submitData(
      session,
      answerContentOf(items.filter(isSupported), slotsOf, (item) => ({
        ...typeOf(item.biz).details?.(item),
      })),
    ),
  );
}
