/*
 * Stands in for a question page when an item's type has none of its own. The controller supplies
 * the item and a runner; the runner feeds the frame's back handling, and the footer button asks
 * the controller for the next question, so the student is not stuck here.
 */
import { QuestionFrame } from '@/answering/frame/QuestionFrame';
import { useRunner } from '@/answering/frame/useRunner';
import NoSupport from '@/answering/widgets/NoSupport';
import { useController } from '@/platform/nav';
import type { ExerciseBaseItem } from '../../model/records';
import { NextButton, PracticeBar } from '../common/page/PracticeBar';
import { PracticeController } from '../common/page/PracticeController';
import { WaitingRunner } from '../common/page/WaitingRunner';

/** Says that the question can't be shown, and leads on. */
export default function NoSupportPage() {
  const controller = useController(NoSupportController);
  return (
    <QuestionFrame
      title=""
      onBack={useRunner(controller.runner)}
      footer={
        <PracticeBar>
          <NextButton onTap={() => controller.toNextQuestion()}>下一题</NextButton>
        </PracticeBar>
      }
    >
      <NoSupport item={controller.item} />
    </QuestionFrame>
  );
}

class NoSupportController extends PracticeController<ExerciseBaseItem> {
  /**
   * Initialized after the base constructor has run, so this.host can be read here.
   */
  readonly runner = new WaitingRunner(this.host);
}
