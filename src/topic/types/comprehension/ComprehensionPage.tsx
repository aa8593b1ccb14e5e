import { observer } from 'mobx-react-lite';
import { FeedbackButton, SheetButton } from '@/answering/frame/FrameButton';
import { QuestionFrame } from '@/answering/frame/QuestionFrame';
import { AnalyzeOriginalText } from '@/answering/widgets/AnalyzeOriginalText';
import { ChoiceCells } from '@/answering/widgets/ChoiceCells';
import { MediaSource } from '@/answering/widgets/mediaSource';
import { useController } from '@/platform/nav';
import { FreeController } from '../../pages/question/FreeController';
import { StepBody } from '../common/StepBody';
import { type Comprehension, layoutOf } from './item';
import { Passage } from './Passage';
import { SplitFrame } from './SplitFrame';

/** Each choice leads on to the next question, and the last one to what follows the text. */
export default observer(function ComprehensionPage() {
  const controller = useController(FreeController<Comprehension>);
  const { delver, item, runner } = controller;
  const { topicHint, topicHint1, selectList } = item;
  const current = runner.place;
  const toPart = (place: number) => runner.toPart(place);
  return (
    <QuestionFrame
      title={delver.delverTitle}
      onBack={() => void runner.toBack()}
      buttons={
        <>
          <FeedbackButton onTap={() => void controller.feedback()} />
          <SheetButton onTap={() => controller.toAnswerSheet()} />
        </>
      }
    >
      <MediaSource value={delver.mediaOf}>
        <SplitFrame
          current={current}
          onMove={toPart}
          passage={
            <StepBody title={topicHint.hintTitle}>
              {topicHint.hintText && (
                <AnalyzeOriginalText text={topicHint.hintText} maxLines={2} fontSize={14} />
              )}
              {topicHint1.hintText && <p>{topicHint1.hintText}</p>}
              <Passage item={item} current={current} onBlank={toPart} />
            </StepBody>
          }
        >
          {selectList.map((question, at) => (
            <ChoiceCells
              // Made anew when its turn comes: a choice's second tap is none for the next question.
              key={at === current ? 'asked' : question.selectId}
              question={question}
              layout={layoutOf(item)}
              onSelect={() => toPart(at + 1)}
            />
          ))}
        </SplitFrame>
      </MediaSource>
    </QuestionFrame>
  );
});
