import { observer } from 'mobx-react-lite';
import type { SpokenItem } from '../item/spokenItem';
import { QuestionList } from './QuestionList';

interface Props {
  item: SpokenItem;
  /** Whether one of them is being asked; before that, the student reads them all. */
  isAsked: boolean;
}

/** The questions about a recording, as the question file wants them shown. */
export const AskedQuestions = observer(({ item, isAsked }: Props) =>
  isAsked ? (
    <QuestionList
      records={item.recordList}
      current={item.curRecordIndex}
      single={item.singleShow}
      showTexts={item.displayQuestion}
    />
  ) : (
    <QuestionList records={item.recordList} />
  ),
);
