import type { ReactNode } from 'react';
import { FeedbackButton, SheetButton } from '@/answering/frame/FrameButton';
import { QuestionFrame } from '@/answering/frame/QuestionFrame';
import { useRunner } from '@/answering/frame/useRunner';
import { MediaSource } from '@/answering/widgets/mediaSource';
import type { QuestionController } from './QuestionController';

interface Props {
  controller: QuestionController;
  children: ReactNode;
}

/** The frame of a question from which the student can go to any other one that is written. */
export const FreeFrame = ({ controller, children }: Props) => (
  <QuestionFrame
    title={controller.session.title}
    onBack={useRunner(controller.runner)}
    buttons={
      <>
        <FeedbackButton onTap={() => void controller.feedback()} />
        <SheetButton onTap={() => controller.toAnswerSheet()} />
      </>
    }
  >
    <MediaSource value={controller.session.mediaOf}>{children}</MediaSource>
  </QuestionFrame>
);
