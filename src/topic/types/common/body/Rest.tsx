/*
 * Shows a break while it runs: the seconds left come from the runner, the optional picture from
 * the item, and the title of what follows from the paper in context. Without a PaperContext around
 * it, usePaper throws.
 */
import { observer } from 'mobx-react-lite';
import { QuestionPicture } from '@/answering/widgets/QuestionPicture';
import type { TopicBaseItem } from '../../../model/records';
import type { BodyProps } from '../../questionType';
import { MainText } from './MainText';
import { usePaper } from './paper';
import css from './Rest.module.css';

/** The student rests, and sees for how long and what comes next. */
export const Rest = observer(({ item, runner }: Omit<BodyProps<TopicBaseItem>, 'show'>) => {
  const { itemList, curPageIndex } = usePaper();
  // The index is used without adding one; past the end of the list there is no title, and its line
  // is left out.
  const next = itemList[curPageIndex]?.topicTitle;
  const { showImgAndAudio, imgUrl } = item.topicBreakItem;
  return (
    <div className={css.rest}>
      {showImgAndAudio && <QuestionPicture name={imgUrl} />}
      <MainText text="休息一下">
        休息一下
        <b className={css.seconds}>{runner.left}s</b>
        {next && <small>接下来：{next}</small>}
      </MainText>
    </div>
  );
});
