import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { AnalyzeOriginalText } from '@/answering/widgets/AnalyzeOriginalText';
import { ChoiceCells } from '@/answering/widgets/ChoiceCells';
import { Button } from '@/ui/Button';
import type { TopicSelect } from '../../../model/records';
import { groupsOf, type ListeningItem, partsOf } from '../item/listeningItem';
import css from './QuestionPages.module.css';
import { StepBody } from './StepBody';

interface Props {
  item: ListeningItem;
  /** One of the questions on the page. */
  about: TopicSelect | undefined;
  /** Whether it is being asked, or the student has looked for it. */
  state?: 'asked' | 'sought';
  onSelect?: () => void;
}

/** The questions of a listening section that stand on the page together. */
export const QuestionPage = observer(({ item, about, state, onSelect }: Props) => {
  const { title, instruction } = partsOf(item);
  const page = pagesOf(item).find(({ questions }) => questions.some((each) => each === about));
  return (
    // Another page begins at its top.
    <StepBody key={page?.questions[0]?.selectId} title={title.hintTitle}>
      {instruction.hintText && (
        <AnalyzeOriginalText text={instruction.hintText} maxLines={2} fontSize={14} />
      )}
      {page?.introduction && <p>{page.introduction}</p>}
      {page?.questions.map((question) => (
        <ChoiceCells
          key={question.selectId}
          question={question}
          hidesText={!item.displayQuestion}
          isAsked={state === 'asked' && question === about}
          isSought={state === 'sought' && question === about}
          onSelect={onSelect}
        />
      ))}
    </StepBody>
  );
});

/** The student leafs through all questions, and may answer already. */
export function QuestionPreview({ item }: { item: ListeningItem }) {
  const [at, setAt] = useState(0);
  const pages = pagesOf(item);
  const leaf = (text: string, to: number) => (
    <Button look="outline" disabled={!pages[to]} onClick={() => setAt(to)}>
      {text}
    </Button>
  );
  return (
    <>
      <QuestionPage item={item} about={pages[at]?.questions[0]} />
      <div className={css.buttons}>
        {leaf('上一页', at - 1)}
        {leaf('下一页', at + 1)}
      </div>
    </>
  );
}

/** The code of the section whose short conversations have one question each. */
const conversations = '1048';
const conversationsOnPage = 5;

/** The questions about a recording stand together; so do some short conversations. */
function pagesOf(item: ListeningItem) {
  const { biz, topicHintList, selectList } = item;
  const introductions = topicHintList.slice(2).map(({ hintText }) => hintText);
  if (biz !== conversations) {
    return groupsOf(item).map((questions, at) => ({ questions, introduction: introductions[at] }));
  }
  return Array.from({ length: Math.ceil(selectList.length / conversationsOnPage) }, (_, at) => ({
    questions: selectList.slice(at * conversationsOnPage, (at + 1) * conversationsOnPage),
    introduction: introductions[0],
  }));
}
