/**
 * How submitted answers are judged, and the reports that follow from them. A spoken answer gets its
 * share of the marks from its own score, in halves as on a real paper; a choice or a blank is right or
 * wrong; what wasn't answered gives nothing. An essay has no points before the teacher has read it. Of
 * two questions that were asked in one go each counts half, and without a special question among them
 * they are worth half of it.
 */
import { marksOf, type NumberedAnswer, type Paper, type Question } from './content/papers/index.ts';
import type { Correction } from './teacher/correctEssay.ts';

/** A submission that doesn't fit its questions. The message is for the student. */
export class Malformed extends Error {}

/** The judged answers of each question, by its id. */
export type Judged = Record<string, JudgedQuestion>;

interface JudgedQuestion {
  answers: JudgedAnswer[];
  analyze?: unknown;
  /** The address of the film that the student gave a voice. */
  film?: string;
}

export interface JudgedAnswer {
  ques_id: string;
  is_right: 0 | 1;
  stu_score: string;
  origin_score: string;
  judge_answer: JudgedBlank[];
  has_special_question?: unknown;
  ai_analysis?: Correction;
  user_answer: {
    ques_id: string;
    type: 'record' | 'choice' | 'fillblank' | 'writing';
    answer: unknown;
  };
}

/** What stands in a blank, and whether it belongs there. */
interface JudgedBlank {
  txt: string;
  is_right: 0 | 1;
}

/** Judges what the app sends as "answer_content". */
export function judge({ questions }: { questions: Question[] }, content: string): Judged {
  const given = answersIn(content);
  const judged = questions.map((question) => {
    const answers = judgeQuestion(question, given.get(question.id) ?? []);
    given.delete(question.id);
    return [question.id, { answers }];
  });
  if (given.size) throw new Malformed('答案和试卷对不上');
  return Object.fromEntries(judged);
}

/** The answers of a submission, by the ids of their questions. */
export function answersIn(content: string): Map<number, unknown[]> {
  const given = new Map<number, unknown[]>();
  for (const entry of listIn(parse(content))) {
    const { model_id: id, answers } = mapIn(entry);
    if (typeof id !== 'number' || given.has(id)) throw new Malformed('答案重复或缺少题号');
    given.set(id, listIn(answers));
  }
  return given;
}

/** The films that came with the answers, by the ids of their questions. */
export function filmsIn(content: string): Map<unknown, string> {
  const entries = listIn(parse(content)).map(mapIn);
  return new Map(entries.map(({ model_id: id, dub_video: film }) => [id, String(film ?? '')]));
}

function judgeQuestion(question: Question, given: unknown[]): JudgedAnswer[] {
  const answers = new Map<string, Given>();
  for (const entry of given) {
    const { user_answer, ...beside } = mapIn(entry);
    const { ques_id, answer } = mapIn(user_answer);
    // A question with a single answer gives it no id of its own.
    const [only, second] = question.answers;
    const id = second ? String(ques_id) : (only?.id ?? '');
    if (answers.has(id) || !question.answers.some((each) => each.id === id)) {
      throw new Malformed('答案和试卷对不上');
    }
    answers.set(id, { ...beside, answer });
  }
  return question.answers.map((each) => {
    const given = answers.get(each.id) ?? {};
    const { type, answer, score, blanks = [] } = judgeAnswer(each, given);
    return {
      ques_id: each.id,
      is_right: score === each.marks ? 1 : 0,
      stu_score: String(score),
      origin_score: String(each.marks),
      judge_answer: blanks,
      has_special_question: given.has_special_question,
      user_answer: { ques_id: each.id, type, answer },
    };
  });
}

interface Given {
  answer?: unknown;
  /** The scores of two questions that were asked in one go. */
  split_answer?: unknown;
  has_special_question?: unknown;
}

interface Verdict {
  type: JudgedAnswer['user_answer']['type'];
  answer: unknown;
  score: number;
  blanks?: JudgedBlank[];
}

function judgeAnswer({ marks, right, blanks, essay }: NumberedAnswer, given: Given): Verdict {
  if (essay) return { type: 'writing', answer: mapIn(given.answer ?? {}), score: 0 };
  if (right) return judgeChoice(marks, right, given.answer);
  return blanks ? judgeBlanks(marks, blanks, given.answer) : judgeSpeech(marks, given);
}

function judgeChoice(marks: number, right: string, answer: unknown = []): Verdict {
  const chosen = listIn(answer);
  const isRight = chosen.length === 1 && chosen[0] === right;
  return { type: 'choice', answer, score: isRight ? marks : 0 };
}

function judgeBlanks(marks: number, accepted: string[][], answer: unknown = []): Verdict {
  const written = listIn(answer);
  const blanks = accepted.map((texts, at): JudgedBlank => {
    const txt = String(written[at] ?? '').trim();
    return { txt, is_right: texts.some((text) => plain(text) === plain(txt)) ? 1 : 0 };
  });
  const isRight = blanks.every((blank) => blank.is_right);
  return { type: 'fillblank', answer, score: isRight ? marks : 0, blanks };
}

/**
 * Capitals, spaces and a full stop at the end, which phones add by themselves, don't count against the
 * student, nor do the signs of a Chinese keyboard.
 */
const plain = (text: string) =>
  text
    .normalize('NFKC')
    .replace(/[‘’]/g, "'")
    .replace(/[.。]?\s*$/, '')
    .replace(/\s+/g, ' ')
    .trim()
    .toLowerCase();

function judgeSpeech(marks: number, given: Given): Verdict {
  const { answer = {}, split_answer: split, has_special_question: isSpecial = true } = given;
  const { _from: from, score = 0 } = mapIn(answer);
  // The scores of stretches are written as texts.
  const scores = split ? listIn(split).map((each) => Number(mapIn(each).score)) : [score];
  if (
    !scores.every((each): each is number => typeof each === 'number' && each >= 0 && each <= 100)
  ) {
    throw new Malformed('录音的分数无法读取');
  }
  const sum = scores.reduce((total, each) => total + each, 0);
  const share = from ? sum / scores.length / (isSpecial ? 100 : 200) : 0;
  return { type: 'record', answer, score: Math.round(2 * marks * share) / 2 };
}

const scoreOf = (answers: { stu_score: string }[] = []) =>
  answers.reduce((sum, answer) => sum + Number(answer.stu_score), 0);

export const totalOf = (judged: Judged) =>
  Object.values(judged).reduce((sum, { answers }) => sum + scoreOf(answers), 0);

/** The report card of a submission, but for what the attempt itself knows. */
export function reportOf(paper: Paper, judged: Judged) {
  const answers = Object.values(judged).flatMap((question) => question.answers);
  const right = answers.filter((answer) => answer.is_right).length;
  const wrong = answers.filter((answer) => answer.stu_score === '0').length;
  return {
    score: String(totalOf(judged)),
    all_score: String(paper.marks),
    correct: right,
    error: wrong,
    lost: answers.length - right - wrong,
    answers: partsOf(paper, judged),
  };
}

/**
 * The parts of a paper as answer sheet and report card list them: questions that are chosen or
 * written into blanks as a grid of their numbers, every spoken one as a bar.
 */
export function partsOf({ groups, questions }: Paper, judged: Judged = {}) {
  const pageOf = (question: Question) => questions.indexOf(question);
  return groups.flatMap(({ title, questions }) =>
    inParts(questions).map((part, at) => {
      const [first] = part;
      return {
        id: first.id,
        model_id: first.id,
        index: '',
        title: at ? '' : title,
        name: first.name,
        biz: first.biz,
        score: String(part.reduce((sum, { id }) => sum + scoreOf(judged[id]?.answers), 0)),
        all_score: String(marksOf(part)),
        show_style: isSilent(first) ? 1 : 2,
        page_id: pageOf(first),
        finish_status: 2,
        item_answers: part.flatMap((question) =>
          question.answers.map(({ id, number, marks }, at) => ({
            id,
            model_id: question.id,
            show_index: number,
            score: judged[question.id]?.answers[at]?.stu_score ?? '0',
            all_score: String(marks),
            page_id: pageOf(question),
            anchor_index: at,
          })),
        ),
      };
    }),
  );
}

type Part = [Question, ...Question[]];

const isSilent = ({ answers }: Question) => answers.every(({ right, blanks }) => right || blanks);

/** Questions without speech that follow each other under one name belong together. */
export function inParts(questions: Question[]): Part[] {
  const parts: Part[] = [];
  for (const question of questions) {
    const last = parts.at(-1);
    if (last && isSilent(question) && last[0].name === question.name) last.push(question);
    else parts.push([question]);
  }
  return parts;
}

function parse(content: string): unknown {
  try {
    return JSON.parse(content);
  } catch {
    throw new Malformed('答案无法读取');
  }
}

function listIn(value: unknown): unknown[] {
  if (!Array.isArray(value)) throw new Malformed('答案无法读取');
  return value;
}

function mapIn(value: unknown): Record<string, unknown> {
  if (typeof value !== 'object' || !value || Array.isArray(value)) {
    throw new Malformed('答案无法读取');
  }
  return value as Record<string, unknown>;
}
