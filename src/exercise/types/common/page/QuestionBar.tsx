import type { ExerciseBaseItem } from '../../../model/records';
import { BarLink, NextButton, PracticeBar } from './PracticeBar';
import type { PracticeController } from './PracticeController';

/** Leads to what comes before and after; where there is nothing else, to the end. */
export const QuestionBar = ({
  controller,
}: {
  controller: PracticeController<ExerciseBaseItem>;
}) => {
  const next = () => controller.toNextQuestion();
  return (
    <PracticeBar>
      {controller.hasNeighbours ? (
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
