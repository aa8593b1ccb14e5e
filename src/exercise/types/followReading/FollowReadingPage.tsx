import { observer } from 'mobx-react-lite';
import { FeedbackButton, FrameButton } from '@/answering/frame/FrameButton';
import { QuestionFrame } from '@/answering/frame/QuestionFrame';
import { useController } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { ProgressBar } from '@/ui/ProgressBar';
import { BarLink, PauseButton, PracticeBar, WorkModeToggle } from '../common/PracticeBar';
import { FollowReadingController } from './FollowReadingController';
import css from './FollowReadingPage.module.css';
import { UnitList } from './UnitList';
import { WordCard } from './WordCard';

/** A text or a list of words to read after the model, unit by unit, and the summary of all units. */
export default observer(function FollowReadingPage() {
  const controller = useController(FollowReadingController);
  const { item, stage, isCard, runner } = controller;
  return (
    <QuestionFrame
      title={runner.isEvaluating ? '评分中...' : item.topicTitle}
      onBack={() => void runner.toBack()}
      buttons={
        <>
          <FeedbackButton onTap={() => void controller.feedback()} />
          {stage === 'summary' && (
            <FrameButton
              text="答题卡"
              icon="base/answer_sheet_icon"
              onTap={() => controller.toAnswerSheet()}
            />
          )}
        </>
      }
      footer={stage === 'summary' ? <SummaryBar /> : <UnitBar />}
    >
      {stage !== 'summary' && <UnitProgress />}
      {isCard ? <WordCard key={item.curIndex} /> : <UnitList />}
    </QuestionFrame>
  );
});

const UnitProgress = observer(() => {
  const { curIndex, recordList } = useController(FollowReadingController).item;
  const current = Math.min(curIndex + 1, recordList.length);
  return (
    <p className={css.progress}>
      <b>{current}</b>/{recordList.length}
      <ProgressBar done={current} total={recordList.length} height={4} />
    </p>
  );
});

const UnitBar = observer(() => {
  const { item, isCard, runner } = useController(FollowReadingController);
  const isLast = item.curIndex >= item.recordList.length - 1;
  if (isCard && runner.isRead) {
    return (
      <PracticeBar>
        <Button className={css.next} onClick={() => runner.toNext()}>
          {isLast ? '完成' : '下一词'}
        </Button>
        {!isLast && <WorkModeToggle owner={runner} />}
      </PracticeBar>
    );
  }
  return (
    <PracticeBar>
      <PauseButton onTap={() => void runner.toPause()} />
      <WorkModeToggle owner={runner} />
    </PracticeBar>
  );
});

const SummaryBar = observer(() => {
  const controller = useController(FollowReadingController);
  const next = () => controller.toNextQuestion();
  return (
    <PracticeBar>
      {controller.delver.itemList.length > 1 ? (
        <>
          <BarLink onTap={() => controller.toPreviousQuestion()}>上一题</BarLink>
          <BarLink onTap={next}>下一题</BarLink>
        </>
      ) : (
        <Button className={css.next} onClick={next}>
          完成
        </Button>
      )}
    </PracticeBar>
  );
});
