/*
 * Draws one question by placing the Body of its type inside a step frame. Frame and Body share one
 * runner, so the controls around the question and the question itself follow the same step.
 */
import { observer } from 'mobx-react-lite';
import { showDiagnostics } from '@/answering/diagnostics';
import { FeedbackButton } from '@/answering/frame/FrameButton';
import { StepFrame } from '@/answering/frame/StepFrame';
import { MediaFolder } from '@/answering/widgets/mediaFolder';
import { useController } from '@/platform/nav';
import { QuestionController } from './QuestionController';

/** One question of a paper, whatever its type: the type gives the steps and the body. */
export default observer(function QuestionPage() {
  const { delver, item, type, runner } = useController(QuestionController);
  const { Body } = type;
  // The diagnostics are shown within the runner's talk, and the answer to continue is given only
  // once they have resolved.
  const feedback = () =>
    runner.talk(async () => {
      await showDiagnostics(delver.aboutQuestion());
      return 'continue';
    });
  return (
    <StepFrame
      title={delver.delverTitle}
      runner={runner}
      examination={delver.answerMode === 'examination'}
      buttons={<FeedbackButton onTap={() => void feedback()} />}
    >
      <MediaFolder value={delver.folder}>
        <Body item={item} runner={runner} />
      </MediaFolder>
    </StepFrame>
  );
});
