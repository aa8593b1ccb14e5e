import { AnswerSheetController } from '@/answering/results/AnswerSheetController';
import { AnswerSheetView } from '@/answering/results/AnswerSheetView';
import type { Answer, ItemAnswer } from '@/answering/results/parts';
import { questionModules } from '@/base/modules';
import { type Route, useController } from '@/platform/nav';
import { toast } from '@/ui/toast';
import { getAnswerSheet } from '../../api';
import { exerciseFlow } from '../../flow';
import type { ExerciseDelver } from '../../model/ExerciseDelver';

export default function AnswerSheetPage() {
  const controller = useController(PracticeSheetController);
  const { moduleType, delverTitle, itemList } = controller.delver;
  const title = questionModules[moduleType].isMentor ? delverTitle : itemList[0]?.topicTitle;
  return <AnswerSheetView controller={controller} title={title ?? ''} />;
}

class PracticeSheetController extends AnswerSheetController<ExerciseDelver> {
  constructor(route: Route) {
    super(exerciseFlow, route);
  }

  protected fetch(signal: AbortSignal) {
    return getAnswerSheet(this.delver, signal);
  }

  jump(part: Answer, item?: ItemAnswer): void {
    if (!this.reopen(item ?? part, item?.anchorIndex ?? 0)) toast('题目数据加载异常');
  }
}
