/*
 * Lays out one group at a time: the player and the hint on top, and below them the questions, with
 * the controls for the chosen one. The page keeps no state of its own; as an observer it is drawn
 * again when the controller's group or player changes, or when evaluating begins or ends. Taps go
 * to the runner, which changes the place in the item.
 */
import { observer } from 'mobx-react-lite';
import { ProgressRow } from '@/answering/frame/ProgressRow';
import { AudioProgressWidget } from '@/answering/widgets/AudioProgressWidget';
import { isEdition } from '@/base/edition';
import { useController } from '@/platform/nav';
import { GuidePage } from '@/ui/GuidePage';
import { PracticeFrame } from '../common/page/PracticeFrame';
import { UnitControls } from '../common/units/UnitControls';
import { UnitList } from '../common/units/UnitList';
import { AnswerQuestionController } from './AnswerQuestionController';
import css from './AnswerQuestionPage.module.css';

/** A recording, and the questions about it, which the student answers in any order. */
export default observer(function AnswerQuestionPage() {
  const controller = useController(AnswerQuestionController);
  // The list counts within its group, the runner through the whole item. In a group that starts at
  // 3, place 4 is shown as entry 1, and a tap on entry 2 selects place 5. The progress row counts
  // groups from 1 and is left out when there is a single one.
  const { item, runner, audio, group, groups } = controller;
  return (
    <>
      <PracticeFrame controller={controller} isEvaluating={runner.isEvaluating}>
        <div className={css.page}>
          <header className={css.head}>
            {groups.length > 1 && (
              <ProgressRow current={groups.indexOf(group) + 1} total={groups.length} />
            )}
            <div className={css.player}>
              <AudioProgressWidget audio={audio} onPlay={() => runner.playOriginal()} />
            </div>
            {group.hint.hintText && <p className={css.hint}>{group.hint.hintText}</p>}
          </header>
          <UnitList
            units={group.units}
            current={item.curIndex - group.first}
            onSelect={(at) => runner.select(group.first + at)}
            hidesScores
          >
            <UnitControls runner={runner} hasOriginal={false} canListen />
          </UnitList>
        </div>
      </PracticeFrame>
      {isEdition('quillo') && <GuidePage pic={['exercise/answer_question_guide']} />}
    </>
  );
});
