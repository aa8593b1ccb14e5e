/*
 * Presents the writing task with two buttons that lead to the essay. Typing opens the writing page
 * at once, while photographing asks first if an essay exists and opens the same page after a text
 * has been read. The controller holds these rules; the page only reads isBegun to mark an essay as
 * not yet submitted.
 */
import { observer } from 'mobx-react-lite';
import { WritingQuesWidget } from '@/answering/essay/WritingQuesWidget';
import { useController } from '@/platform/nav';
import { Picture } from '@/ui/Picture';
import { FreeFrame } from '../../pages/question/FreeFrame';
import { WritingQuestionController } from './WritingQuestionController';
import css from './WritingQuestionPage.module.css';

/** What to write about, and the two ways to do it. */
export default observer(function WritingQuestionPage() {
  const controller = useController(WritingQuestionController);
  // An empty list leaves out the task, but both buttons remain.
  const [essay] = controller.item.writingList;
  return (
    <FreeFrame controller={controller}>
      {essay && <WritingQuesWidget task={essay} />}
      <div className={css.ways}>
        <button
          type="button"
          className={css.typed}
          onClick={() => controller.onClickManualInputAction()}
        >
          手动输入
          {controller.isBegun && <small>未提交</small>}
        </button>
        <button
          type="button"
          className={css.photographed}
          onClick={() => void controller.onClickPhotoCorrectAction()}
        >
          <Picture name="answer/writing_camera" />
          <span>
            拍照批改
            <small>手写识别，高效批改</small>
          </span>
        </button>
      </div>
    </FreeFrame>
  );
});
