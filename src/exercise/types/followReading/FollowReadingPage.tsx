/*
 * Draws the practice page from its controller: a card for the current unit, or a list of all
 * units, inside a shared frame. The footer and the progress row are left out in the summary. Both
 * components are observers of the same controller class, so they redraw when the runner moves
 * curIndex.
 */
import { observer } from 'mobx-react-lite';
import { ProgressRow } from '@/answering/frame/ProgressRow';
import { useController } from '@/platform/nav';
import { PracticeFrame } from '../common/page/PracticeFrame';
import { UnitControls } from '../common/units/UnitControls';
import { UnitList } from '../common/units/UnitList';
import { FollowReadingController } from './FollowReadingController';
import { UnitBar } from './UnitBar';
import { WordCard } from './WordCard';

/** A text or a list of words to read after the model, unit by unit, and the summary of all units. */
export default observer(function FollowReadingPage() {
  const controller = useController(FollowReadingController);
  const { item, stage, isCard, runner } = controller;
  const total = item.recordList.length;
  // After the last unit the runner leaves curIndex one past the end. With 5 units, index 4 gives
  // 5, and index 5 gives min(6, 5) = 5.
  const current = Math.min(item.curIndex + 1, total);
  return (
    <PracticeFrame
      controller={controller}
      isEvaluating={runner.isEvaluating}
      footer={stage === 'summary' ? undefined : <UnitBar />}
    >
      {stage !== 'summary' && <ProgressRow current={current} total={total} />}
      {isCard ? <WordCard key={item.curIndex} /> : <FollowedUnits />}
    </PracticeFrame>
  );
});

/**
 * Units take a select handler only in the summary; before that, the runner alone leads through
 * them.
 */
const FollowedUnits = observer(() => {
  const { item, stage, runner } = useController(FollowReadingController);
  const isSummary = stage === 'summary';
  return (
    <UnitList
      units={item.recordList}
      current={item.curIndex}
      onSelect={isSummary ? (at) => runner.select(at) : undefined}
    >
      <UnitControls
        runner={runner}
        hasOriginal={isSummary || runner.workMode !== 'speed'}
        canListen={isSummary}
      />
    </UnitList>
  );
});
