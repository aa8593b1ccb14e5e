import { confirmLeaving } from '@/answering/confirmLeaving';
import { QuestionFrame } from '@/answering/frame/QuestionFrame';
import NoSupport from '@/answering/widgets/NoSupport';
import { type Route, useController } from '@/platform/nav';
import { exerciseFlow } from '../../flow';
import { NextButton, PracticeBar } from '../common/page/PracticeBar';

/** Says that the question can't be shown, and leads on. */
export default function NoSupportPage() {
  const controller = useController(NoSupportController);
  return (
    <QuestionFrame
      title=""
      onBack={() => void controller.toBack()}
      footer={
        <PracticeBar>
          <NextButton onTap={() => controller.toNext()}>下一题</NextButton>
        </PracticeBar>
      }
    >
      <NoSupport item={controller.item} />
    </QuestionFrame>
  );
}

class NoSupportController {
  readonly item = exerciseFlow.session?.curItem ?? { topicTitle: '' };

  constructor(private readonly route: Route) {
    route.onBack(() => void this.toBack());
  }

  toNext(): void {
    exerciseFlow.toNext(this.route);
  }

  async toBack(): Promise<void> {
    if (await confirmLeaving(this.route.signal)) exerciseFlow.leave(this.route);
  }
}
