/*
 * Shows a question that is run by StepController, with a row for the progress through the paper
 * above it. The runner's show value decides what is drawn: "rest" brings the common Rest view,
 * anything else goes to the Body of the type, as an empty string when there is none. Both can
 * reach the session and its media through the surrounding contexts.
 */
import { observer } from 'mobx-react-lite';
import { FeedbackButton } from '@/answering/frame/FrameButton';
import { ProgressRow } from '@/answering/frame/ProgressRow';
import { StepFrame } from '@/answering/frame/StepFrame';
import { hasSpokenWell } from '@/answering/Recording';
import { MediaSource } from '@/answering/widgets/mediaSource';
import { useController } from '@/platform/nav';
import { PaperContext } from '../../types/common/body/paper';
import { Rest } from '../../types/common/body/Rest';
import type { AnyBody } from '../../types/questionType';
import { StepController } from './StepController';
import css from './StepPage.module.css';

/** A question that leads the student step by step; its type brings the steps and the body. */
export const StepPage = observer(({ Body }: { Body: AnyBody }) => {
  const controller = useController(StepController);
  const { session, item, runner } = controller;
  // Every mode but the examination allows skipping and praise. The praise also waits until the
  // current step is not a recording, so it doesn't appear while the student speaks.
  const isPractice = session.answerMode !== 'examination';
  return (
    <StepFrame
      title={session.title}
      runner={runner}
      canSkip={isPractice}
      buttons={<FeedbackButton onTap={() => void controller.feedback()} />}
    >
      <div className={css.progress}>
        <ProgressRow
          current={session.curPageIndex}
          total={session.itemList.length}
          share={runner.progress}
        />
      </div>
      <PaperContext value={session}>
        <MediaSource value={session.mediaOf}>
          {runner.show === 'rest' ? (
            <Rest item={item} runner={runner} />
          ) : (
            <Body item={item} runner={runner} show={runner.show ?? ''} />
          )}
        </MediaSource>
      </PaperContext>
      {isPractice && runner.current?.do !== 'record' && hasSpokenWell() && (
        <output className={css.praise}>说得不错</output>
      )}
    </StepFrame>
  );
});
