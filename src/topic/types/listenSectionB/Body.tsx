/*
 * Switches between the preview, the page for checking answers and the question page. The question
 * page follows curSelectIndex throughout, but marks that question as asked only in the 'asked'
 * state, not while other steps show the page.
 */
import { observer } from 'mobx-react-lite';
import { QuestionPage, QuestionPreview } from '../common/body/QuestionPages';
import type { ListeningItem } from '../common/item/listeningItem';
import type { BodyProps } from '../questionType';
import { ListenCheck } from './ListenCheck';
import type { Show } from './steps';

export default observer(function ListenSectionBBody({
  item,
  show,
}: BodyProps<ListeningItem, Show>) {
  switch (show) {
    case 'preview':
      return <QuestionPreview item={item} />;
    case 'check':
      return <ListenCheck />;
    default:
      return (
        <QuestionPage
          item={item}
          about={item.selectList[item.curSelectIndex]}
          state={show === 'asked' ? 'asked' : undefined}
        />
      );
  }
});
