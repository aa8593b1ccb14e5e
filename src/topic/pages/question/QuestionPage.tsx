import { observer } from 'mobx-react-lite';
import { showDiagnostics } from '@/answering/diagnostics';
import { FrameButton } from '@/answering/frame/FrameButton';
import { QuestionFrame } from '@/answering/frame/QuestionFrame';
import { useController } from '@/platform/nav';
import { QuestionController } from './QuestionController';

/** One question of a paper, whatever its type: the type gives the steps and the body. */
export default observer(function QuestionPage() {
  const { delver, item, type, runner } = useController(QuestionController);
  const { Body } = type;
  const feedback = () =>
    runner.talk(async () => {
      const toService = await showDiagnostics({
        id: delver.moduleId,
        moduleType: delver.moduleType,
        currentId: `${delver.curPageIndex}_${item.topicId}`,
        pack: delver.originDirName,
      });
      return toService ? 'stay' : 'continue';
    });
  return (
    <QuestionFrame
      title={delver.delverTitle}
      runner={runner}
      examination={delver.answerMode === 'examination'}
      buttons={<FrameButton text="反馈" icon="base/feedback_icon" onTap={() => void feedback()} />}
    >
      <Body item={item} runner={runner} />
    </QuestionFrame>
  );
});
