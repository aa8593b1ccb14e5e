/*
 * Picks the page from the show value of the running step: the start of a part, a preview of the
 * questions, or the questions with the one at curSelectIndex marked as asked.
 */
import { observer } from 'mobx-react-lite';
import { PartStart } from '../common/body/PartStart';
import { QuestionPage, QuestionPreview } from '../common/body/QuestionPages';
import { type ListeningItem, partsOf } from '../common/item/listeningItem';
import type { BodyProps } from '../questionType';
import type { Show } from './steps';

export default observer(function ListenSectionABody({
  item,
  show,
}: BodyProps<ListeningItem, Show>) {
  switch (show) {
    case 'part':
      return <PartStart title={partsOf(item).title.hintText} />;
    case 'preview':
      return <QuestionPreview item={item} />;
    // Only 'asked' is left for this branch; a value added to Show would land here too.
    default:
      return (
        <QuestionPage item={item} about={item.selectList[item.curSelectIndex]} state="asked" />
      );
  }
});
