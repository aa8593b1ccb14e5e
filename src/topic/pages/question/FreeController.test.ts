/*
 * Checks where FreeController leads from a question and which step each question is left at. A
 * short text such as "text 2, said 9" is turned into a paper, one question of it is opened, the
 * runner is moved, and the page number is compared together with the steps of all questions. Cases
 * that must refuse a move also check the message.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Route } from '@/platform/nav/Route';
import { topicFlow } from '../../flow';
import { PaperSession } from '../../model/PaperSession';
import { type TopicBaseItem, topicHintHead, topicSelect } from '../../model/records';
import { listeningItem } from '../../types/common/item/listeningItem';
import { spokenItem } from '../../types/common/item/spokenItem';
import { comprehensionItem } from '../../types/comprehension/item';
import { FreeController } from './FreeController';

/**
 * The mock below is moved above the imports, so the function it hands out has to be hoisted with
 * it.
 */
const toast = vi.hoisted(() => vi.fn());
vi.mock('@/ui/toast', () => ({ toast }));
vi.mock('@/platform/player', () => ({ promptPlayer: {} }));

/** A text with two questions, something to hear, and something to say, each at one of its steps. */
const items = {
  text: (curIndex: number) =>
    comprehensionItem.create({
      biz: '3003',
      curIndex,
      selectList: [topicSelect.create(), topicSelect.create()],
      topicHint: topicHintHead.create(),
      furtherHint: topicHintHead.create(),
      originalText: '',
    }),
  // The selected question starts at the same number as the step, so "heard 4" begins with 4 in
  // both and the test can tell whether the selection was reset.
  heard: (curIndex: number) =>
    listeningItem.create({
      biz: '1000',
      curIndex,
      selectList: [],
      curSelectIndex: curIndex,
      displayQuestion: true,
    }),
  said: (curIndex: number) => spokenItem.create({ biz: '2004', curIndex }),
};

/** Opens one question of a paper, whose questions are listed as in "said 9, text 1". */
function open(questions: string, curPageIndex: number) {
  const session = new PaperSession({
    uniqueIdentify: 'paper_5',
    moduleType: 'paper',
    answerMode: 'practice',
    moduleId: 5,
    title: '',
    originDirName: '',
    itemList: questions.split(', ').map((question): TopicBaseItem => {
      // "said 9" splits into the kind "said" and the step 9; the kind must be a key of items.
      const [kind, step] = question.split(' ');
      return items[kind as keyof typeof items](Number(step));
    }),
  });
  Object.assign(session, { curPageIndex, showAnswerSheet: true });
  // The controller takes its question from this shared flow, so the session must be set before the
  // controller is built.
  topicFlow.session = session;
  const route = new Route(null, {}, { remove: () => {}, exchange: () => {} });
  const { runner } = new FreeController(route);
  const stepsNow = () => session.itemList.map(({ curIndex }) => curIndex);
  return { session, runner, stepsNow };
}

beforeEach(() => {
  // With performance faked, no time passes between two calls in a row. The toast is cleared
  // because a case without a message expects that none was shown.
  vi.useFakeTimers({ toFake: ['performance', 'setInterval', 'clearInterval'] });
  toast.mockClear();
});
afterEach(() => vi.useRealTimers());

// The columns are the paper, the page (from 1), the part asked for (from 0), and the outcome as
// page followed by steps. In "text 2, text 2" part 2 lies past the two questions, so the first
// text ends at step 3 and page 2 begins at step 1: [2, 3, 1].
it.each<[string, string, number, number, number[], string?]>([
  ['on within the text', 'text 1', 1, 1, [1, 2]],
  ['on to a text that begins again', 'text 2, text 2', 1, 2, [2, 3, 1]],
  ['on to a recording that begins again', 'text 2, heard 4', 1, 2, [2, 3, 1]],
  ['past what was said, to the next text', 'text 2, said 9, text 3', 1, 2, [3, 3, 9, 1]],
  ['on to what was said in part, which begins again', 'text 2, said 2', 1, 2, [2, 3, 1]],
  ['past what was said, to the end', 'text 2, said 9', 1, 2, [2, 3, 9]],
  ['back within the text', 'text 2', 1, 0, [1, 1]],
  ['back to the beginning of a text', 'text 3, text 1', 2, -1, [1, 1, 1]],
  ['not back before the first text', 'text 1', 1, -1, [1, 1], '前面没有可做题目喽～'],
  ['not back to what was said', 'said 9, text 1', 2, -1, [2, 9, 1], '前面的题型不可回看哦～'],
])('leads %s', (_, questions, page, part, expected, message) => {
  const { runner, session, stepsNow } = open(questions, page);
  runner.toPart(part);
  // The repeated call must add nothing: the expected numbers are those of a single move.
  runner.toPart(part);
  expect([session.curPageIndex, ...stepsNow()]).toEqual(expected);
  expect(toast.mock.lastCall?.[0]).toBe(message);
  // What is heard again asks its first question first.
  expect(session.curItem).not.toMatchObject({ curSelectIndex: 4 });
});

// Step 0 is a text left backwards and step 3 one whose two questions are over. Going on leads the
// first to step 1 on the same page, the second to page 2.
it.each<[string, number, number[]]>([
  ['begins again when it was left backwards', 0, [1, 1, 1]],
  ['leads on when it was over', 3, [2, 3, 1]],
])('a text that is taken up %s', (_, step, expected) => {
  const { runner, session, stepsNow } = open(`text ${step}, text 1`, 1);
  runner.goOn();
  expect([session.curPageIndex, ...stepsNow()]).toEqual(expected);
});
