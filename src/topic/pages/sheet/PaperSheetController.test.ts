/*
 * Checks what the answer sheet marks as finished and which message a closed part gives. The paper
 * holds an unsupported question, a recorded retelling and a listening question with one of two
 * answers chosen; the sheet's own request never settles, so the marks come from the session alone.
 */
import { expect, it, vi } from 'vitest';
import { itemAnswer, type Part, part } from '@/answering/results/parts';
import { Route } from '@/platform/nav/Route';
import { PaperSession } from '../../model/PaperSession';
import { plainItem, topicHintHead, topicRecord, topicSelect } from '../../model/records';
import { listeningItem } from '../../types/common/item/listeningItem';
import { retellingItem } from '../../types/retelling/item';

const toast = vi.fn();
// The wrapper reads toast only when it is called, so the mock can be set up before the constant
// has its value.
vi.mock('@/ui/toast', () => ({ toast: (text: string) => toast(text) }));
vi.mock('../../api', () => ({ getAnswerSheet: () => new Promise(() => {}) }));
const { topicFlow } = await import('../../flow');
const { PaperSheetController } = await import('./PaperSheetController');

it('marks what is answered, and says why the rest is closed', () => {
  const story = topicRecord.create();
  // This alone makes the retelling count as recorded.
  story.recordResult.from = 'device';
  const selectList = [
    topicSelect.create({ selectId: '31', selectedIndex: ['A'] }),
    topicSelect.create({ selectId: '32' }),
  ];
  topicFlow.session = new PaperSession({
    uniqueIdentify: 'paper_5',
    moduleType: 'paper',
    answerMode: 'practice',
    moduleId: 5,
    title: 'Unit 1',
    originDirName: 'unit1',
    itemList: [
      plainItem.create({ topicId: 1, biz: '9999' }),
      retellingItem.create({
        topicId: 2,
        biz: '2020',
        topicHint: topicHintHead.create(),
        retellHint: topicHintHead.create(),
        topicRecord: story,
      }),
      listeningItem.create({ topicId: 3, biz: '1000', selectList }),
    ],
  });
  const sheet = new PaperSheetController(
    new Route(null, {}, { remove: () => {}, exchange: () => {} }),
  );
  // Part 3 is unfinished because only one of its two selections is made, and part 4 has no
  // question in the paper.
  const parts = [1, 2, 3, 4].map((modelId) => part.create({ modelId }));
  expect(parts.map((part) => sheet.isFinished(part))).toEqual([false, true, false, false]);
  // An answer is found by question and id together: 31 is finished under question 3 but not under
  // 4.
  const questions = [
    { modelId: 3, id: '31' },
    { modelId: 3, id: '32' },
    { modelId: 4, id: '31' },
  ].map((question) => itemAnswer.create(question));
  expect(questions.map((question) => sheet.isFinished(question))).toEqual([true, false, false]);

  const reasonOf = (values: Partial<Part>) => {
    sheet.jump(part.create(values));
    return toast.mock.lastCall?.[0];
  };
  // Listening gives this message although part 3 is unfinished; the retelling gives it only
  // because part 2 is finished, and with the unknown part 4 it asks for the right order instead.
  expect(reasonOf({ biz: '1000', modelId: 3 })).toMatch('语音播放完毕');
  expect(reasonOf({ biz: '2020', modelId: 2 })).toMatch('语音播放完毕');
  expect(reasonOf({ biz: '2020', modelId: 4 })).toMatch('请按顺序作答');
  expect(reasonOf({ biz: '9999', modelId: 1 })).toMatch('该题型暂不支持');
});
