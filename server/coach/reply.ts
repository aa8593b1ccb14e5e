/**
 * What the coach says. It follows from the talk's file, from what was heard and said before, and from
 * where the talk stands: the same turn always gets the same answer.
 */
import { situations } from '../content/situations/index.ts';
import { anytime, type Talk, talkNamed } from '../content/talks/index.ts';
import { reactionTo } from './expected.ts';
import { type Heard, isQuestion } from './hear.ts';
import { countWords, find, findTalk, hasKey } from './keys.ts';
import { isAlarmed, isCareful, type Place, type Round, type Said, splitOff, Turn } from './turn.ts';

/** The coach opens the conversation; without a talk the student chooses what it is about. */
export function open(talk: Talk | undefined, round: Round): Said {
  const turn = new Turn({ talk: talk?.file ?? 'anything', step: 0, kept: {} }, round);
  return turn.say(turn.talk.hello, turn.question.ask).end();
}

export function reply(place: Place, text: string, heard: Heard, round: Round): Said {
  const kind = kindOf(place, text, heard, round);
  const turn = new Turn(place, round, text, { ...heard, kind }).skipWhatIsTold();
  if (place.step < 0 && !news.includes(kind)) return turn.say(turn.line('over')).end();
  return (answers[kind] ?? takeUp)(turn);
}

/** What answers no "Who …?" or "Why …?": who says it gets an easier question. */
const bare = /^(?:yes|yeah|no|nothing|maybe|whatever|(?:i )?(?:don['’]?t|do not) know)\W*$/i;
/** The coach's own question, asked back. */
const returned =
  /^(?:and )?(?:you|(?:what|how) about you|what do you think|what(?:['’]s| is| was) your(?:s| favou?rite(?: \w+)?))\W*$/i;

/** What nothing else may hide. */
const news = ['danger', 'worry', 'sorrow', 'sad'];

function kindOf(place: Place, text: string, heard: Heard, { isSure }: Round): string {
  const { kind, situation } = heard;
  if (!/[a-z\d]/i.test(text)) return /\p{Script=Han}/u.test(text) ? 'chinese' : 'silent';
  // What was hardly understood counts as bad news only.
  if (!isSure) return ['danger', 'worry', 'sorrow'].includes(kind) ? kind : 'unclear';
  if (place.talk !== 'yours' && !isCareful(place)) {
    if (returned.test(text)) return 'asked';
    const question = talkNamed(place.talk).questions.at(place.step);
    if (question && bare.test(text)) return reactionTo(question, text)?.found ? '' : 'stuck';
  }
  // A mere "Goodbye!" says nothing bad, whatever was said before.
  if (news.includes(kind) && countWords(text) > 3) return kind;
  const isLost = /\bwhat (?:should|can|could|shall|do) i do\b[^.]*$/i.test(text);
  const isNamed = countWords(text) > 6 && situations.get(situation)?.isQuestion;
  if (isLost && !isAlarmed(place) && !isNamed) return 'lost';
  // What everybody says in the same few words needs no network.
  const plain = ['again', 'stuck', 'pass', 'leave'].find(
    (each) => countWords(text) < 8 && find(anytime(each).reactions, text),
  );
  // "I'd like to see snow" and "I like trains" are no wishes for the talk.
  const isTold = kind === 'wish' && (outside.test(text) || /^i (?:like|love) (?!to )/i.test(text));
  // Before bad news, nothing can be taken back.
  return plain ?? (isTold || (kind === 'joke' && !isCareful(place)) ? '' : kind);
}

/** What a child would like to do outside of the conversation. */
const outside =
  /\b(?:want|wish|hope|like|love) to (?!talk|tell|speak|discuss|chat|hear|say|ask|change|choose|know|practi|do|go on|continue|start|stop|try)/i;

/** What the coach does with all that is more than an answer. */
const answers: Record<string, (turn: Turn) => Said> = {
  danger: (turn) => {
    const { place, round } = turn;
    turn.say(turn.line('danger'), turn.line('help'));
    // Who tells more is listened to.
    const isTelling = place.talk === 'rest' && place.step >= 0 && round.left;
    const said = isTelling
      ? turn.end()
      : closeSubject(turn)
          .turnTo('rest', { ...place, subject: undefined })
          .goOn();
    return { ...said, helpline: '12355' };
  },
  worry: (turn) =>
    isCareful(turn.place)
      ? takeUp(turn)
      : turn.say(turn.line('worry')).turnTo('worry', turn.place, 1).goOn(),
  sorrow: comfort,
  // Who would cry if a game is lost isn't crying now.
  sad: (turn) =>
    countWords(turn.text) < 4 && reactionTo(turn.question, turn.text)?.found
      ? takeUp(turn)
      : comfort(turn),
  trouble: (turn) =>
    turn.fitting || (countWords(turn.text) < 7 && reactionTo(turn.question, turn.text))
      ? takeUp(turn)
      : follow(turn.say(turn.line('trouble')), turn.line('stay')),
  lost: (turn) => {
    const [remark, question] = splitOff(turn.line('counsel') ?? ['', '']);
    return follow(turn.say(remark), question);
  },
  // It wasn't meant, or isn't so bad: the talk goes on where it was.
  joke: (turn) => {
    const { place } = turn;
    turn.say(turn.line(place.talk === 'rest' ? 'joke' : 'fine'));
    turn.place = { ...(place.back ?? place) };
    return isFree(turn.place) ? follow(turn) : turn.askAgain();
  },
  again: (turn) =>
    turn.round.left ? turn.say(turn.line('again'), turn.round.asked).end() : turn.sayGoodbye(),
  wish: choose,
  pass: (turn) => {
    const { place, text } = turn;
    turn.say(turn.line('pass'));
    // "I don't want to talk about exams" is more than one question.
    if (findTalk(text)?.file === place.talk) return turn.turnTo('anything').goOn();
    if (place.talk === 'yours' && place.back) turn.place = { ...place.back };
    return turn.goOn();
  },
  // Who says it first of all was misheard, or came by mistake.
  leave: (turn) => {
    const isPlain = /\b(?:bye|goodbye|good ?night|see you|go|stop|finish|enough)\b/i.test(
      turn.text,
    );
    if (turn.round.told.length && isPlain) return turn.say(turn.line('leave')).sayGoodbye();
    return turn.say(turn.line(turn.round.told.length ? 'unsure' : 'early')).askAgain();
  },
  stuck: help,
  silent: help,
  chinese: help,
  unclear: (turn) => turn.say(turn.line('unclear')).askAgain(),
  wrong: (turn) => {
    turn.say(turn.line('wrong'));
    return turn.fitting ? takeUp(turn) : follow(turn);
  },
};

/** Kind words and some quiet questions. From there on, the conversation follows the student. */
function comfort(turn: Turn): Said {
  const { kind, situation } = turn.heard;
  const [remark, own] = turn.fitting ?? [];
  if (turn.place.talk === 'rest') return turn.say(turn.line(kind)).goOn();
  // Who tells it again hasn't been heard well enough.
  if (turn.place.talk === 'comfort' && turn.round.left) {
    return turn.say(turn.line(kind), turn.line('stay')).end();
  }
  if (kind === 'sad' && remark) {
    return closeSubject(turn).turnTo('yours', start).say(remark).listen(own);
  }
  const answer = situations.get(situation)?.isQuestion ? remark : undefined;
  turn.say(turn.line(kind), answer);
  return closeSubject(turn).turnTo('comfort', start, 3).goOn();
}

/** The conversation doesn't come back to what hurts. */
function closeSubject(turn: Turn): Turn {
  const { place, text } = turn;
  const lost = findTalk(text)?.file ?? place.kept.lost ?? (place.back ?? place).talk;
  turn.place = { ...place, kept: { lost } };
  return turn;
}
const start: Place = { talk: 'anything', step: 0, kept: {} };

/** For who doesn't find the words: the same in easier ones, and an example. */
function help(turn: Turn): Said {
  const { question, round, place, heard, text } = turn;
  // Who can't decide what to talk about gets what the first hint speaks of.
  const isChoosing = place.talk === 'anything' && heard.kind === 'stuck';
  const mayDecide = turn.isHeard(question.easier) || /\byou (?:choose|decide)\b/i.test(text);
  const talk = isChoosing && mayDecide && findTalk(question.hints[0]?.[0] ?? '');
  if (talk) {
    turn.values.topic = talk.name;
    return turn.say(turn.line('decide')).turnTo(talk.file, place).goOn();
  }
  turn.values.hint = question.hints[round.left % 3];
  const isAnswer = /^y/i.test(text) || turn.isHeard(question.easier);
  turn.say(turn.line(bare.test(text) && isAnswer ? 'listening' : heard.kind));
  return turn.askAgain(place.talk === 'yours' ? undefined : turn.line('tip'));
}

/** Takes up what the student wishes to talk about. */
function choose(turn: Turn): Said {
  const { place, text, heard } = turn;
  // "Friendship" can be what a story is about.
  const isAnswer = !isFree(place) && countWords(text) < 3 && reactionTo(turn.question, text)?.found;
  if (turn.fitting || isAnswer) return takeUp(turn);
  const back = isFree(place) ? (place.back ?? place) : place;
  const wanted = findTalk(text);
  const isTold = heard.kind !== 'wish' && countWords(text) > 3;
  turn.say(turn.line(isTold ? 'listening' : 'gladly'));
  if (wanted && wanted.file !== place.kept.lost && wanted.file !== place.talk) {
    return turn.turnTo(wanted.file, back).skipWhatIsTold().goOn();
  }
  const isNamed =
    heard.thing || /\b(?:about|tell you) (?!(?:something|anything|another|other)\b)/i.test(text);
  return isNamed ? turn.turnTo('yours', back).listen() : turn.turnTo('anything').goOn();
}

/** Without a talk of its own, the conversation follows the student. */
const isFree = ({ talk, back }: Place) => talk === 'anything' || back?.talk === 'anything';

/** Who tells a lot has more to say than the question wanted to know. */
const isStory = (text: string) => countWords(text.replace(/\bbecause\b.*/i, '')) > 8;

/** Whether it names something to talk about: "My aunt opened a shop" already tells of it. */
const isTopic = (text: string) =>
  findTalk(text) && !isStory(text) && !outside.test(text) && !hasKey(['PAST'], text);

/** Says something to what the student told or asked, and goes on. */
function takeUp(turn: Turn): Said {
  const { place, question, text, heard } = turn;
  const expected = returned.test(text) ? undefined : reactionTo(question, text);
  const [comment, next] = expected ? splitOff(expected.say) : [];
  turn.values.it = expected?.found;
  // "Mum, when are you coming home?" is what a child would like to say to its family.
  const isForOthers = /\bsay to\b/.test(question.ask[0]);
  const isAsking =
    !isForOthers &&
    (heard.kind === 'asked' ||
      situations.get(heard.situation)?.isQuestion ||
      (!expected && isQuestion(text)));
  const unknown = isAsking ? turn.line('asked') : undefined;
  const fitting = isForOthers && !turn.hurts ? undefined : turn.fitting;
  const [remark, own] = fitting ?? (unknown ? splitOff(unknown) : []);
  if (isAsking) {
    // After an alarm, whoever asks what to do has to be told.
    const advice = isAlarmed(place) && turn.exact('advice');
    if (heard.kind === 'asked') turn.say(comment, question.me);
    else turn.say(advice || remark);
    if (isFree(place)) return follow(turn, own);
    // "I like pandas! Do you?" has an answer, too.
    return expected || /[.!] +\S/.test(text) ? turn.goOn() : turn.askAgain();
  }
  const isMore = isCareful(place) ? !expected?.found : isFree(place) || isStory(text);
  // "No, I am afraid of dogs" is more than a "no".
  const isAnswer = expected && (bare.test(text) || !/^(?:YES|NO)$/.test(expected.key ?? ''));
  if (remark && (isMore || !isAnswer)) return follow(turn.say(remark), own);
  if (place.talk === 'anything' && isTopic(text)) return choose(turn);
  const isTelling =
    ['anything', 'yours'].includes(place.talk) || (isCareful(place) ? isMore : isStory(text));
  if (isTelling) {
    turn.say(turn.line('listening'));
    // Who has no more to say is asked about something else.
    const isDone = place.talk === 'yours' && bare.test(text) && !/^y/i.test(text) && !turn.open;
    return isDone && isFree(place) ? turn.turnTo('anything').goOn() : follow(turn);
  }

  const kept = { ...place.kept };
  if (expected?.found && expected.say[0].includes('{it}')) kept[question.keep] = expected.found;
  turn.place = { ...place, kept };
  Object.assign(turn.values, kept);
  return turn.say(comment ?? turn.line('listening')).goOn(next);
}

/**
 * Asks more about what was told. A chosen talk is taken up again once the story has ended, but not at
 * once after what hurts.
 */
function follow(turn: Turn, own = turn.line('wishes')): Said {
  const { hurts, text } = turn;
  // An alarm or kind words only came in between.
  const { back, kept } = turn.place;
  if (isCareful(turn.place) && back) turn.place = { ...back, kept };
  const { place } = turn;
  const isFollowing = place.talk === 'yours';
  if (isFree(place)) {
    return (isFollowing ? turn : turn.turnTo('yours', place.back ?? place)).listen(own);
  }
  if (isFollowing && !place.after && !hurts && !isStory(text)) return turn.goOn();
  const home = (isFollowing && place.back) || place;
  return (place.after ? turn : turn.turnTo('yours', home, hurts ? 2 : 1)).listen(own);
}
