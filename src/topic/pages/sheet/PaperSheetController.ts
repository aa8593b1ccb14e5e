/*
 * Fetches the answer sheet of the current paper and decides what a tap on it does. Written parts
 * are reopened, while every other category ends in a toast that tells why it stays closed.
 */
import { AnswerSheetController } from '@/answering/results/AnswerSheetController';
import type { ItemAnswer, Part } from '@/answering/results/parts';
import type { Route } from '@/platform/nav';
import { toast } from '@/ui/toast';
import { getAnswerSheet } from '../../api';
import { topicFlow } from '../../flow';
import type { PaperSession } from '../../model/PaperSession';
import { typeOf } from '../../types';

export class PaperSheetController extends AnswerSheetController<PaperSession> {
  constructor(route: Route) {
    super(topicFlow, route);
  }

  protected fetch(signal: AbortSignal) {
    return getAnswerSheet(this.session.moduleType, this.session.moduleId, signal);
  }

  /** Only written questions can be taken up again. */
  jump(part: Part, item?: ItemAnswer): void {
    const { type, category } = typeOf(part.biz);
    if (category === 'write') {
      // Texts are written on one page; other written questions are opened at the one that was tapped.
      const target = type === 'writing' ? part : item;
      // Anchors count from 0 and steps from 1, so anchorIndex 0 reopens at step 1. A target
      // without an anchor is reopened with no step given.
      const step = target && 'anchorIndex' in target ? target.anchorIndex + 1 : undefined;
      if (!target || !this.reopen(target, step)) toast('数据加载异常，该部分内容不可回看');
    } else if (category === 'unknown') {
      // This comes before the check for finished parts, so an unsupported type gets its own
      // message whatever its state.
      toast('该题型暂不支持～');
    } else if (category === 'listen' || this.isFinished(part)) {
      toast('语音播放完毕，该部分内容不可回看');
    } else toast('口语题不支持快捷跳转，请按顺序作答');
  }
}
