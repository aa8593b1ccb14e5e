/**
 * The results of practices, and of homework made of them. Every answer is marked out of 100; a
 * question has the mean of that, and the whole practice the mean of its questions.
 */
import type { Question } from './content/papers/index.ts';
import { filmsIn, type Judged, type JudgedAnswer, judge } from './scoring.ts';

/** Judges the answers like those of a paper, and adds what the analysis says of each question. */
export function judgePractice(practice: { questions: Question[] }, content: string): Judged {
  const judged = judge(practice, content);
  const films = filmsIn(content);
  return Object.fromEntries(
    practice.questions.map(({ id, biz }) => {
      const { answers } = judged[id] ?? { answers: [] };
      return [id, { answers, analyze: summaryOf(biz, answers), film: films.get(id) }];
    }),
  );
}

export function practiceScoreOf(judged: Judged): number {
  const answered = Object.values(judged).filter(({ answers }) => answers.length);
  return tenths(mean(answered.map(({ answers }) => questionScoreOf(answers))));
}

/**
 * The questions as answer sheet and report list them: those about a recording as a grid of their
 * numbers, every other one as a bar. What can't be answered has no part.
 */
export const practicePartsOf = ({ questions }: { questions: Question[] }, judged: Judged = {}) =>
  questions.flatMap(({ id, biz, name, answers, file }, page) => {
    if (!answers.length) return [];
    const part = {
      model_id: id,
      index: '',
      name,
      biz,
      score: String(questionScoreOf(judged[id]?.answers)),
      all_score: '100',
      page_id: page,
    };
    if (biz === '2023') return { ...part, compose: workOf(file, judged[id]?.film) };
    if (!isListening(biz)) return part;
    const items = answers.map((answer, at) => ({
      id: answer.id,
      model_id: id,
      show_index: answer.number,
      score: judged[id]?.answers[at]?.stu_score ?? '0',
      all_score: String(answer.marks),
      page_id: page,
      anchor_index: at,
    }));
    return { ...part, group_biz: 'listen', item_answers: items };
  });

const isListening = (biz: string) => biz.startsWith('10');

/** The film with the student's voice, behind the cover of its clip. */
function workOf(file: Question['file'], film = '') {
  const { video_img, video_time } = file.text as Record<string, unknown>;
  return { img_url: video_img, duration: video_time, compose_video: film };
}

/** The report card, but for what the submission itself knows. */
export const practiceReportOf = (practice: { questions: Question[] }, judged: Judged) => ({
  score: String(practiceScoreOf(judged)),
  all_score: '100',
  answers: practicePartsOf(practice, judged),
  ques_sub_ids: practice.questions.map(({ id }) => id),
});

const scoreOf = ({ stu_score }: JudgedAnswer) => Number(stu_score);
const questionScoreOf = (answers: JudgedAnswer[] = []) => tenths(mean(answers.map(scoreOf)));

/**
 * How much was read well, and for texts the sides of speaking; words are too short to show them. What
 * was left out is missing from the whole, but isn't read badly. There is nothing to say of what was chosen
 * or written.
 */
function summaryOf(biz: string, answers: JudgedAnswer[]) {
  if (answers.some(({ user_answer }) => user_answer.type !== 'record')) return undefined;
  const speechIn = ({ user_answer }: JudgedAnswer) => user_answer.answer as Record<string, unknown>;
  const read = answers.filter((answer) => speechIn(answer)._from);
  const sideOf = (key: string, among = read) =>
    Math.round(mean(among.map((answer) => Number(speechIn(answer)[key] ?? 0))));
  const good = read.filter((answer) => scoreOf(answer) >= 80).length;
  const bad = read.filter((answer) => scoreOf(answer) < 60).length;
  const unit = units[biz] ?? '句';
  return {
    is_show_detail_num: read.length > 0,
    is_show_detail_pro: unit !== '词' && read.length > 0,
    good_str: `读得好：${good}${unit}`,
    bad_str: `需加强：${bad}${unit}`,
    fluency: sideOf('fluency'),
    integrity: sideOf('integrity', answers),
    accuracy: sideOf('pronunciation'),
  };
}

/** What is read, where it isn't a text. A sound is practised in words and in sentences. */
const units: Record<string, string> = { 2016: '词', 2022: '项' };

const mean = (values: number[]) =>
  values.length ? values.reduce((sum, value) => sum + value, 0) / values.length : 0;

/** Binary numbers are a little off: 0.1 and 64.6 have a mean of 32.349999999999994. */
const tenths = (value: number) => Math.round(Number((10 * value).toFixed(6))) / 10;
