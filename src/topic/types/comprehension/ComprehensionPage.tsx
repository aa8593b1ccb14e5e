/*
 * Shows a text above and its choice questions below while the student answers. The runner of the
 * controller holds the place of the current question; passage and panel both follow it. A tap on a
 * blank, the buttons of the panel and a choice all go back to the runner through one function, so
 * the page keeps no place of its own that could drift from it.
 */
import { observer } from 'mobx-react-lite';
import { AnalyzeOriginalText } from '@/answering/widgets/AnalyzeOriginalText';
import { ChoiceCells } from '@/answering/widgets/ChoiceCells';
import { useController } from '@/platform/nav';
import { FreeController } from '../../pages/question/FreeController';
import { FreeFrame } from '../../pages/question/FreeFrame';
import { StepBody } from '../common/body/StepBody';
import { type Comprehension, layoutOf } from './item';
import { Passage } from './Passage';
import { SplitFrame } from './SplitFrame';

/** Each choice leads on to the next question, and the last one to what follows the text. */
export default observer(function ComprehensionPage() {
  const controller = useController(FreeController<Comprehension>);
  const { item, runner } = controller;
  const { topicHint, furtherHint, selectList } = item;
  const current = runner.place;
  // The places come unchecked: SplitFrame gives `current - 1` and `current + 1`, and a choice
  // gives `at + 1`. With five questions the runner may thus get -1 or 5.
  const toPart = (place: number) => runner.toPart(place);
  return (
    <FreeFrame controller={controller}>
      <SplitFrame
        current={current}
        onMove={toPart}
        passage={
          <StepBody title={topicHint.hintTitle}>
            {topicHint.hintText && (
              <AnalyzeOriginalText text={topicHint.hintText} maxLines={2} fontSize={14} />
            )}
            {furtherHint.hintText && <p>{furtherHint.hintText}</p>}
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
    </FreeFrame>
  );
});
