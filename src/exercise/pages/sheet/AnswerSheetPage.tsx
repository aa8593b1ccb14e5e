/*
 * Shows the answer sheet of the practice session that is open, and leads from it back into a
 * question. The controller fetches the sheet for its session and reopens questions, while the
 * shared view draws what the controller holds.
 */
import { AnswerSheetController } from '@/answering/results/AnswerSheetController';
import { AnswerSheetView } from '@/answering/results/AnswerSheetView';
import type { ItemAnswer, Part } from '@/answering/results/parts';
import { questionModules } from '@/base/modules';
import { type Route, useController } from '@/platform/nav';
import { toast } from '@/ui/toast';
import { getAnswerSheet } from '../../api';
import { exerciseFlow } from '../../flow';
import type { PracticeSession } from '../../model/PracticeSession';

export default function AnswerSheetPage() {
  const controller = useController(PracticeSheetController);
  const { moduleType, title, itemList } = controller.session;
  // A mentor module goes by the session's own title, others by the topic of their first question,
  // or by nothing when the list is empty.
  const { isMentor } = questionModules[moduleType];
  return (
    <AnswerSheetView
      controller={controller}
      title={isMentor ? title : (itemList[0]?.topicTitle ?? '')}
    />
  );
}

/**
 * It may stand below the page that uses it, because the page reads the class only when it is
 * drawn.
 */
class PracticeSheetController extends AnswerSheetController<PracticeSession> {
  constructor(route: Route) {
    super(exerciseFlow, route);
  }

  protected fetch(signal: AbortSignal) {
    return getAnswerSheet(this.session, signal);
  }

  jump(part: Part, item?: ItemAnswer): void {
    // Without an item the part itself is reopened, at place 0; an item that has no anchor starts
    // at 0 too.
    if (!this.reopen(item ?? part, item?.anchorIndex ?? 0)) toast('题目数据加载异常');
  }
}
