/** The tutor's home: the student's totals, the coaches, and what there is to talk about. */
import { Hono } from 'hono';
import { durationOf, lastTimeOf, openChat } from '../coach/conversation.ts';
import { type Book, books, type Unit } from '../content/books/index.ts';
import { coaches } from '../content/coaches/index.ts';
import { stageOf } from '../content/grades.ts';
import { hasTalk, type Talk, talks } from '../content/talks/index.ts';
import { type Env, ok, pageOf, params, type Request, refuse } from '../replies.ts';
import { schoolTime } from '../schoolTime.ts';
import { type Chat, chatTypes } from '../state/chats.ts';
import { practiceMediaIn } from './resources.ts';
import { signedIn } from './session.ts';
import { bookOf } from './study.ts';
import { tutorMediaIn } from './tutorMedia.ts';

export const tutor = new Hono<Env>();

tutor.get('/stu/spoken/statsV1', signedIn, (c) => {
  const { state, student } = c.var;
  const chats = state.chats.of(student.uid);
  const turns = chats.flatMap((chat) => chat.turns);
  // Turns carry their time in seconds, so this is divided by 1000 before they are compared.
  const today = schoolTime(0, 0) / 1000;
  const coach = coaches.find(({ id }) => id === state.saved.coaches[student.uid]);
  const book = chatBookOf(c);
  // `finish_chat_total` counts the turns since `today`, `finish_chat_round` those of all time.
  // Until a coach is chosen, or if no book has anything to talk about, that key is missing from
  // the reply altogether, because spreading undefined adds nothing.
  return ok(c, {
    finish_chat_total: turns.filter(({ time }) => time >= today).length,
    finish_chat_round: turns.length,
    chat_time: chats.reduce((sum, chat) => sum + durationOf(chat), 0),
    freedom_chat: progressOf(c, chatTypes.free, 0),
    ...(coach && { current_coach: toCoach(c, coach) }),
    ...(book && {
      current_book: {
        id: book.id,
        name: labelOf(book),
        section: stageOf(book.grade),
        grade_id: book.grade,
      },
    }),
  });
});

tutor.get('/stu/spoken/unitStats', signedIn, (c) => {
  const book = chatBookOf(c);
  if (!book) return ok(c, {});
  const { id, grade } = book;
  return ok(c, {
    current_book: { id, name: labelOf(book), grade, section: stageOf(grade), subject: 3 },
    unit_list: book.units.filter(hasTalk).map(toUnit(c, book)),
  });
});

tutor.get('/stu/spoken/topicStats', signedIn, (c) => {
  // The group of the topic that was talked about last.
  const last = chatsByTime(c).find(({ type }) => type === chatTypes.topic);
  // Falls back to the first topic when the student has talked about none, or when the last one is
  // no longer among the talks.
  const topic = topics.find(({ id }) => id === last?.contentId) ?? topics[0];
  const tag = tags.find(({ name }) => name === topic?.group[1]);
  if (!tag) return ok(c, {});
  return ok(c, {
    current_topic: { id: tag.id, tag_name: tag.name },
    topic_list: topicsOf(tag.id).map(toTopic(c)),
  });
});

// The address of the introduction has to match the mp3 route in `tutorMedia.ts`, which has the
// coach speak it when it is asked for.
tutor.get('/stu/spoken/getVoiceList', signedIn, (c) =>
  ok(
    c,
    coaches.map((coach) => ({
      ...toCoach(c, coach),
      intro_url: tutorMediaIn(c)(`coaches/${coach.id}.mp3`),
    })),
  ),
);

/** What students choose for themselves. The app has two spellings of this path. */
tutor.on('POST', ['/uc/account/setsetting', '/uc/account/setSetting'], signedIn, async (c) => {
  const { key, value } = await params(c);
  const { state, student } = c.var;
  const id = Number(value);
  // An id counts only if such a coach or book exists. A value that isn't a number becomes NaN,
  // which equals no id, so it ends in the refusal like an unknown key. `teachingAids` comes first
  // on the second path and hands on what isn't its own.
  if (key === 'stu_chat_voice' && coaches.some((coach) => coach.id === id)) {
    state.put('coaches', student.uid, id);
  } else if (key === 'stu_chat_book' && books.some((book) => book.id === id)) {
    state.put('chatBooks', student.uid, id);
  } else {
    return refuse(c, '无法保存这项设置');
  }
  return ok(c, []);
});

tutor.get('/stu/category/getChatUnits', signedIn, (c) => {
  const { book_id, page, page_size } = c.req.query();
  // Without a book, or with 0, the units are those of the book used for talking. A book id that
  // doesn't exist isn't replaced in this way: it gives an empty list.
  const book = Number(book_id) ? books.find(({ id }) => String(id) === book_id) : chatBookOf(c);
  const units = book?.units.filter(hasTalk) ?? [];
  const shown = pageOf(units, page, Number(page_size) || 20);
  return ok(c, book ? shown.map(toUnit(c, book)) : []);
});

tutor.get('/stu/topicTag/list', signedIn, (c) => ok(c, tags));

tutor.get('/stu/chatTopic/search', signedIn, (c) => {
  const { tag_id, page, page_size } = c.req.query();
  // Without a tag the app shows all of them.
  const found = Number(tag_id) ? topicsOf(Number(tag_id)) : topics;
  return ok(c, pageOf(found, page, Number(page_size) || 20).map(toTopic(c)));
});

/**
 * The handlers above use these constants, which works because they run only once a request comes,
 * after the whole module has loaded.
 */
const topics = talks.filter(({ kind }) => kind === 'topic');
/**
 * Tags are the second names of the topics' groups, numbered from 1 as they first appear: groups A,
 * B, A give A the id 1 and B the id 2. No tag gets 0, which the search takes as no tag. Reordering
 * the talks can change the ids.
 */
const tags = [...new Set(topics.map(({ group }) => group[1]))].map((name, at) => ({
  id: at + 1,
  name,
}));
const topicsOf = (tagId: number) =>
  topics.filter(({ group }) => group[1] === tags.find(({ id }) => id === tagId)?.name);

/**
 * The book that the student chose for talking, else the one of the study tab, or another one if
 * that has nothing to talk about.
 */
function chatBookOf(c: Request): Book | undefined {
  const { state, student } = c.var;
  const chosen = books.find(({ id }) => id === state.saved.chatBooks[student.uid]);
  // The order of this list is the order of preference. The first two may be undefined, hence the
  // `?.`; if no book has a unit with a talk, the result is undefined and callers must cope with
  // that.
  return [chosen, bookOf(c), ...books].find((book) => book?.units.some(hasTalk));
}

const labelOf = ({ series, name }: Book) => series.name + name;

/** The student's conversations in which something was said, the latest first. */
export const chatsByTime = (c: Request): Chat[] =>
  c.var.state.chats
    .of(c.var.student.uid)
    .filter(({ turns }) => turns.length)
    .sort((one, other) => lastTimeOf(other) - lastTimeOf(one));

/** The conversation that can go on, and whether it was the last thing talked about. */
function progressOf(c: Request, type: number, contentId: number) {
  // `last` is the latest of all conversations, whatever its kind. Type and content must both
  // agree: after a talk about topic 5, unit 5 still gets `last_round: false`. A `chat_id` of 0
  // says that there is nothing to go on with.
  const [last] = chatsByTime(c);
  return {
    chat_id: openChat(c.var.state.chats.of(c.var.student.uid), type, contentId)?.id ?? 0,
    last_round: last?.type === type && last.contentId === contentId,
  };
}

const toCoach = (c: Request, { id, name }: (typeof coaches)[number]) => ({
  id,
  nickname: name,
  avatar: tutorMediaIn(c)(`coaches/${id}.svg`),
});

/**
 * The book is fixed first, so that the result can be handed to `map` for its units. A unit's talk
 * is found by the unit's own id, and `topic` is left undefined if there is none. `is_progress`
 * relies on `chat_id` being 0 when no conversation is open.
 */
const toUnit = (c: Request, book: Book) => (unit: Unit) => {
  const progress = progressOf(c, chatTypes.unit, unit.id);
  return {
    id: unit.id,
    book_id: book.id,
    category_id: book.series.id,
    name: unit.name,
    topic: talks.find(({ id }) => id === unit.id)?.name[1],
    pic: practiceMediaIn(c)(unit.picture),
    is_progress: progress.chat_id > 0,
    ...progress,
  };
};

/**
 * The picture's address must match the svg route for topics in `tutorMedia.ts`, which finds the
 * drawing by the same id.
 */
const toTopic =
  (c: Request) =>
  ({ id, name }: Talk) => ({
    id,
    topic_name: name[1],
    pic: tutorMediaIn(c)(`topics/${id}.svg`),
    ...progressOf(c, chatTypes.topic, id),
  });
