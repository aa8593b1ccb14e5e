import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { FeedbackButton, SheetButton } from '@/answering/frame/FrameButton';
import { QuestionFrame } from '@/answering/frame/QuestionFrame';
import { useRunner } from '@/answering/frame/useRunner';
import type { ExerciseBaseItem } from '../../../model/records';
import type { PracticeController } from './PracticeController';
import { QuestionBar } from './QuestionBar';

interface Props {
  controller: PracticeController<ExerciseBaseItem>;
  /** A score is on its way. */
  isEvaluating?: boolean;
  /** Stands at the bottom while the page leads the student: other questions are out of reach then. */
  footer?: ReactNode;
  children: ReactNode;
}

/** The frame of a practice page. */
export const PracticeFrame = observer((props: Props) => {
  const { controller, isEvaluating, footer, children } = props;
  const isFree = footer === undefined;
  return (
    <QuestionFrame
      title={isEvaluating ? '评分中...' : controller.item.topicTitle}
      onBack={useRunner(controller.runner)}
      buttons={
        <>
          <FeedbackButton onTap={() => void controller.feedback()} />
          {isFree && <SheetButton onTap={() => controller.toAnswerSheet()} />}
        </>
      }
      footer={isFree ? <QuestionBar controller={controller} /> : footer}
    >
      {children}
    </QuestionFrame>
  );
});
