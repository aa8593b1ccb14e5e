/*
 * Shows a title and, below it, one block of choice cells for each question in selectList. It
 * ignores the show value of the running step, so the layout stays the same from the first
 * countdown to the last.
 */
import { ChoiceCells } from '@/answering/widgets/ChoiceCells';
import { usePaper } from '../common/body/paper';
import { StepBody } from '../common/body/StepBody';
import { type ListeningItem, partsOf } from '../common/item/listeningItem';
import type { BodyProps } from '../questionType';

export default function InformationObtainBody({ item }: BodyProps<ListeningItem>) {
  const { title, instruction } = partsOf(item);
  // Only whole papers show what to do beside the title.
  const lines = usePaper().moduleType === 'paper' ? [title.hintText, instruction.hintText] : [];
  return (
    <StepBody title={title.hintTitle} lines={lines}>
      {item.selectList.map((question) => (
        <ChoiceCells key={question.selectId} question={question} />
      ))}
    </StepBody>
  );
}
