/*
 * Holds this worker's one Dictation: the model's files open it and get an undefined answer, as
 * does a recording that comes before it is open.
 */
import { answerQuestions } from '../WorkerLine';
import { type Dictated, Dictation, type DictationFiles } from './Dictation';

/** The first question brings the model; all others are recordings. */
export type Question = DictationFiles | { samples: Float32Array; expected: readonly string[] };

let dictation: Dictation | undefined;

answerQuestions(async (question: Question): Promise<Dictated | undefined> => {
  if ('runtime' in question) dictation = await Dictation.open(question);
  else return dictation?.hear(question.samples, question.expected);
});
