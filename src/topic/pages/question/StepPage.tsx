import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { FeedbackButton } from '@/answering/frame/FrameButton';
import { StepFrame } from '@/answering/frame/StepFrame';
import { MediaSource } from '@/answering/widgets/mediaSource';
import { useController } from '@/platform/nav';
import type { TopicBaseItem } from '../../model/records';
import { PaperContext } from '../../types/common/paper';
import type { BodyProps } from '../../types/questionType';
import { StepController } from './StepController';

/** A question that leads the student step by step; its type brings the steps and the body. */
export const StepPage = observer(({ Body }: { Body: ComponentType<BodyProps<TopicBaseItem>> }) => {
  const controller = useController(StepController);
  const { delver, item, runner } = controller;
  return (
    <StepFrame
      title={delver.delverTitle}
      runner={runner}
      canSkip={delver.answerMode !== 'examination'}
      buttons={<FeedbackButton onTap={() => void controller.feedback()} />}
    >
      <PaperContext value={delver}>
        <MediaSource value={delver.mediaOf}>
          <Body item={item} runner={runner} />
        </MediaSource>
      </PaperContext>
    </StepFrame>
  );
});
