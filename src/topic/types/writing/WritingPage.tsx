/*
 * Connects the essay input with the item: each change goes through write, which renews the word
 * count along with the text, and submitting moves on through the controller.
 */
import { observer } from 'mobx-react-lite';
import { QuesWritingInputWidget } from '@/answering/essay/QuesWritingInputWidget';
import { useController } from '@/platform/nav';
import { FreeFrame } from '../../pages/question/FreeFrame';
import { write } from './item';
import { WritingController } from './WritingController';

/** Where the student types an essay, or looks over a photographed one. */
export const WritingPage = observer(() => {
  const controller = useController(WritingController);
  const { item } = controller;
  // With an empty list the input starts blank, and write drops what is typed.
  const [essay] = item.writingList;
  return (
    <FreeFrame controller={controller}>
      <QuesWritingInputWidget
        content={essay?.answer ?? ''}
        task={essay}
        onChanged={(text) => write(item, text)}
        onSubmit={() => controller.proNext()}
      />
    </FreeFrame>
  );
});
