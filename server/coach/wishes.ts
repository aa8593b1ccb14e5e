/** What the coach does when a student wants something of the conversation, or can't go on. */
import { countWords, findTalk, hasKey } from './keys.ts';
import { ask, follow, takeUpThing } from './story.ts';
import { askAgain, goOn, sayGoodbye, skipWhatIsTold, takeAnswer } from './talk.ts';
import { type Answers, isCareful, isFree, isSad, type Said, type Turn } from './turn.ts';

export const wishes: Answers = {
  words: takeAnswer,
  hello: (turn) => turn.say(turn.line('hello'), turn.question.ask).end(),
  again: (turn) =>
    turn.round.left ? turn.say(turn.line('again'), turn.round.asked).end() : sayGoodbye(turn),
  wish: choose,
  topic: choose,
  pass: (turn) => {
    const { place, text } = turn;
    turn.say(turn.line('pass'));
    // "I don't want to talk about exams" is more than one question.
    if (findTalk(text)?.file === place.talk) return goOn(turn.turnTo('anything'));
    return goOn(place.talk === 'yours' ? turn.leave() : turn);
  },
  bored: (turn) => goOn(turn.say(turn.line('bored')).turnTo('anything')),
  // Who says it first of all was misheard, or came by mistake.
  leave: (turn) => {
    const isPlain = /\b(?:bye|goodbye|good ?night|see you|go|stop|finish|enough)\b/i.test(
      turn.text,
    );
    if (turn.round.told.length && isPlain) return sayGoodbye(turn.say(turn.line('leave')));
    // Who has no time for anything is not shown the door.
    if (turn.isSore) return undefined;
    return askAgain(turn.say(turn.line(turn.round.told.length ? 'unsure' : 'early')));
  },
  stuck: help,
  silent: help,
  chinese: help,
  unclear: (turn) => askAgain(turn.say(turn.line('unclear'))),
  wrong: (turn) => {
    turn.say(turn.line('wrong'));
    return turn.fitting ? undefined : follow(turn);
  },
};

/** For who doesn't find the words: the same in easier ones, and an example. */
function help(turn: Turn): Said {
  const { question, round, place, heard, text } = turn;
  // Who can't decide what to talk about gets what the first hint speaks of.
  const isChoosing = place.talk === 'anything' && heard.kind === 'stuck';
  const mayDecide =
    turn.isHeard(question.easier) || hasKey(['you choose/decide/say', 'anything'], text);
  const talk = isChoosing && mayDecide && findTalk(question.hints[0]?.[0] ?? '');
  if (talk) {
    turn.values.topic = talk.name;
    return goOn(turn.say(turn.line('decide')).turnTo(talk.file, place));
  }
  turn.values.hint = question.hints[round.left % 3];
  const isAnswer = /^(?:yes|yeah|no|nothing|maybe|whatever|(?:just )?so[- ]so)\W*$/i.test(text);
  turn.say(turn.line(isAnswer ? 'nod' : heard.kind));
  // What the coach has asked about a story has no easier words.
  return place.talk === 'yours' ? goOn(turn.leave()) : askAgain(turn, turn.line('tip'));
}

/** Takes up what the student wishes to talk about. */
function choose(turn: Turn): Said | undefined {
  const { place, text, heard, round } = turn;
  // After "Shall we talk about something else?", whatever is told sounds like a wish.
  const isWish =
    !isCareful(place) || /\b(?:else|another|other|talk|speak|change|tell)\b/i.test(text);
  if (turn.fitting || isSad(text) || !(isWish || findTalk(text))) return undefined;
  const back = isFree(place) ? (place.back ?? place) : place;
  const wanted = findTalk(text);
  const isNamed = countWords(text) < 4 && /\btalk about\b/.test(round.asked[0]);
  if (heard.kind === 'wish' || isNamed) turn.say(turn.line('gladly'));
  else turn.nod();
  if (wanted && wanted.file !== place.kept.lost && wanted.file !== place.talk) {
    turn.turnTo(wanted.file, back).place = skipWhatIsTold(turn.place, text);
    return goOn(turn);
  }
  const named = takeUpThing(turn) && turn.line('named');
  return named ? ask(turn, named, back) : goOn(turn.turnTo('anything'));
}
