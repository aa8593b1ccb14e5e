/*
 * Draws a recording with its questions, and tells ListeningController which recording that is. The
 * question whose place in selectList equals the controller's sought is marked, so the order of the
 * list matters.
 */
import { observer } from 'mobx-react-lite';
import { ChoiceCells } from '@/answering/widgets/ChoiceCells';
import { QuestionPicture } from '@/answering/widgets/QuestionPicture';
import { useController } from '@/platform/nav';
import { ListeningController } from '../common/listening/ListeningController';
import { ListeningPage } from '../common/listening/ListeningPage';
import type { ExerciseModelListenSelect } from './item';

/** A recording, and questions with options about it. */
export default observer(function ListenSelectPage() {
  // The class stands further down in the module, which works because this line runs only when the
  // page is drawn.
  const controller = useController(ListenSelectController);
  const { exerciseHint, optionPic, selectList } = controller.item;
  return (
    <ListeningPage controller={controller} hint={exerciseHint.hintText}>
      <QuestionPicture name={optionPic} />
      {selectList.map((question, at) => (
        <ChoiceCells
          key={question.selectId}
          question={question}
          isSought={at === controller.sought}
        />
      ))}
    </ListeningPage>
  );
});

class ListenSelectController extends ListeningController<ExerciseModelListenSelect> {
  /**
   * The item has exactly one recording as a field, so no fallback is needed.
   */
  protected original() {
    return this.item.listenOriginal;
  }
}
