/*
 * Shows the controller's text in an input while its state is 'editing' and the submitting view in
 * any other state; edits, handing in and going back all go to the controller.
 */
import { observer } from 'mobx-react-lite';
import { QuesWritingInputWidget } from '@/answering/essay/QuesWritingInputWidget';
import { Submitting } from '@/answering/results/Submitting';
import { useController } from '@/platform/nav';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { Page } from '@/ui/Page';
import { OralWritingController } from './OralWritingController';

/** What was read on a photo, for the student to look over and to hand in. */
export const OralWritingPage = observer(() => {
  const controller = useController(OralWritingController);
  if (controller.state !== 'editing') return <Submitting />;
  return (
    <Page bar={<DefaultAppBar title="我的作文" onBack={() => void controller.toBack()} />}>
      <QuesWritingInputWidget
        content={controller.content}
        onChanged={(text) => {
          // onSubmit passes no text, so each edit has to be stored here before the controller can
          // submit it.
          controller.content = text;
        }}
        onSubmit={() => void controller.submitWritingContent()}
      />
    </Page>
  );
});
