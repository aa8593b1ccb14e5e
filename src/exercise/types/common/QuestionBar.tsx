import type { ExerciseBaseItem } from '../../model/records';
import { BarLink, NextButton, PracticeBar } from './PracticeBar';
import type { PracticeController } from './PracticeController';

interface Props {
  controller: PracticeController<ExerciseBaseItem>;
  /** Whether there is something before and after; as a rule, when the practice has other questions. */
  hasNeighbours?: boolean;
}

/** Leads to the questions before and after; a practice with a single one has only its end. */
export const QuestionBar = ({
  controller,
  hasNeighbours = controller.delver.itemList.length > 1,
}: Props) => {
  const next = () => controller.toNextQuestion();
  return (
    <PracticeBar>
      {hasNeighbours ? (
        <>
          <BarLink onTap={() => controller.toPreviousQuestion()}>上一题</BarLink>
          <BarLink onTap={next}>下一题</BarLink>
        </>
      ) : (
        <NextButton onTap={next}>完成</NextButton>
      )}
    </PracticeBar>
  );
};
