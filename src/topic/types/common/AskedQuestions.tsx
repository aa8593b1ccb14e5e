import { observer } from 'mobx-react-lite';
import { QuestionList } from './QuestionList';
import type { SpokenItem } from './spokenItem';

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
