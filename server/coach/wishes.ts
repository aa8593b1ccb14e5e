/** What the coach does when a student wants something of the conversation, or can't go on. */
import { countWords, findTalk } from './keys.ts';
import { follow, listen } from './story.ts';
import { askAgain, goOn, sayGoodbye, skipWhatIsTold, takeAnswer } from './talk.ts';
import { type Answers, isCareful, isFree, type Said, type Turn } from './turn.ts';

export const wishes: Answers = {
  words: takeAnswer,
  again: (turn) =>
    turn.round.left ? turn.say(turn.line('again'), turn.round.asked).end() : sayGoodbye(turn),
  wish: choose,
  topic: choose,
  pass: (turn) => {
    const { place, text } = turn;
    turn.say(turn.line('pass'));
    // "I don't want to talk about exams" is more than one question.
    if (findTalk(text)?.file === place.talk) return goOn(turn.turnTo('anything'));
    if (place.talk === 'yours' && place.back) turn.place = { ...place.back };
    return goOn(turn);
  },
  // Who says it first of all was misheard, or came by mistake.
  leave: (turn) => {
    const isPlain = /\b(?:bye|goodbye|good ?night|see you|go|stop|finish|enough)\b/i.test(
      turn.text,
    );
    if (turn.round.told.length && isPlain) return sayGoodbye(turn.say(turn.line('leave')));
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
  const mayDecide = turn.isHeard(question.easier) || /\byou (?:choose|decide)\b/i.test(text);
  const talk = isChoosing && mayDecide && findTalk(question.hints[0]?.[0] ?? '');
  if (talk) {
    turn.values.topic = talk.name;
    return goOn(turn.say(turn.line('decide')).turnTo(talk.file, place));
  }
  turn.values.hint = question.hints[round.left % 3];
  const isAnswer = /^(?:yes|yeah|no|nothing|maybe|whatever)\W*$/i.test(text);
  turn.say(turn.line(isAnswer ? 'nod' : heard.kind));
  return askAgain(turn, place.talk === 'yours' ? undefined : turn.line('tip'));
}

/** Takes up what the student wishes to talk about. */
function choose(turn: Turn): Said | undefined {
  const { place, text, heard } = turn;
  // After "Shall we talk about something else?", whatever is told sounds like a wish.
  const isWish =
    !isCareful(place) || /\b(?:else|another|other|talk|speak|change|tell)\b/i.test(text);
  if (turn.fitting || !(isWish || findTalk(text))) return undefined;
  const back = isFree(place) ? (place.back ?? place) : place;
  const wanted = findTalk(text);
  const isTold = heard.kind === 'topic' && countWords(text) > 3;
  turn.say(turn.line(isTold ? 'listening' : 'gladly'));
  if (wanted && wanted.file !== place.kept.lost && wanted.file !== place.talk) {
    turn.turnTo(wanted.file, back).place = skipWhatIsTold(turn.place, text);
    return goOn(turn);
  }
  const isNamed =
    heard.thing || /\b(?:about|tell you) (?!(?:something|anything|another|other)\b)/i.test(text);
  return isNamed ? listen(turn.turnTo('yours', back)) : goOn(turn.turnTo('anything'));
}
