/** The sounds of English: their practices, what the study tab recommends, and how a sound is made. */
import { Hono } from 'hono';
import {
  consonantPractices,
  type PhoneticPractice,
  phoneticPractices,
  practiceOfSound,
  vowelPractices,
} from '../content/phonetics/practices.ts';
import { type Env, ok, type Request, refuse } from '../replies.ts';
import { practicesDoneBy, withMedia } from './practices.ts';
import { signedIn } from './session.ts';

export const phonetics = new Hono<Env>();

phonetics.get('/stu/practice/phoneticlist', signedIn, (c) => {
  const groups = c.req.query('type') === '2' ? consonantPractices : vowelPractices;
  return ok(
    c,
    groups.flatMap((practices) => {
      const [first] = practices;
      if (!first) return [];
      const { unit, book } = first;
      return { ...unit, book_id: book.id, list: practices.map(toDrill(c)) };
    }),
  );
});

/** The app says which practice the student begins. Exam papers are told the same way. */
phonetics.get('/stu/practice/startAnswer', signedIn, (c, next) => {
  const { state, student } = c.var;
  const id = Number(c.req.query('practice_id'));
  if (!phoneticPractices.some((practice) => practice.id === id)) return next();
  state.put('lastSounds', student.uid, id);
  return ok(c);
});

/** As many as the study tab has room for. */
const recommended = 4;

/** What the student practised last, then what is new, then what went worst. */
phonetics.get('/stu/phonetic/firstScreen', signedIn, (c) => {
  const { state, student } = c.var;
  const last = state.saved.lastSounds[student.uid];
  const drillOf = toDrill(c);
  const drills = phoneticPractices.map((practice, at) => ({
    ...drillOf(practice, at),
    last_do: practice.id === last,
    book_id: practice.book.id,
    unit_id: practice.unit.id,
  }));
  const rank = ({ last_do, is_submit, score }: (typeof drills)[number]) =>
    last_do ? -2 : is_submit ? Number(score) : -1;
  const list = drills.sort((one, other) => rank(one) - rank(other)).slice(0, recommended);
  return ok(c, { list });
});

phonetics.get('/stu/ques/getphoneinfo', signedIn, (c) => {
  const [question] = practiceOfSound(c.req.query('phone') ?? '')?.questions ?? [];
  if (!question) return refuse(c, '暂无该音标的发音讲解');
  return ok(c, { content: { text: withMedia(c, question.file.text) } });
});

function toDrill(c: Request) {
  const done = practicesDoneBy(c);
  return ({ id, symbol, section, questions }: PhoneticPractice, at: number) => {
    const latest = done.find(({ practiceId }) => practiceId === id);
    return {
      ques_id: id,
      biz: 2022,
      is_submit: latest ? 1 : 0,
      section_id: section.id,
      section_name: section.name,
      orders: at + 1,
      topic: symbol,
      score: String(latest?.score ?? ''),
      ques_sub_ids: questions.map((question) => question.id),
      collection_id: 0,
    };
  };
}
