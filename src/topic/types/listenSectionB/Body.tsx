import { observer } from 'mobx-react-lite';
import type { ListeningItem } from '../common/listeningItem';
import { QuestionPage, QuestionPreview } from '../common/QuestionPages';
import type { BodyProps } from '../questionType';
import { ListenCheck } from './ListenCheck';

export default observer(function ListenSectionBBody({ item, runner }: BodyProps<ListeningItem>) {
  switch (runner.show) {
    case 'preview':
      return <QuestionPreview item={item} />;
    case 'check':
      return <ListenCheck />;
    default:
      return (
        <QuestionPage
          item={item}
          about={item.selectList[item.curSelectIndex]}
          state={runner.show === 'asked' ? 'asked' : undefined}
        />
      );
  }
});
