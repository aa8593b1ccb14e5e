/*
 * Draws a listening question with choices: the title hint alone at first, then the instruction,
 * the pictures and the choices of all questions on one page. The steps decide both by show and by
 * curSelectIndex on the item, and as an observer the component follows that index when it moves.
 */
import { observer } from 'mobx-react-lite';
import { AnalyzeOriginalText } from '@/answering/widgets/AnalyzeOriginalText';
import { ChoiceCells } from '@/answering/widgets/ChoiceCells';
import { QuestionPicture } from '@/answering/widgets/QuestionPicture';
import { StepBody } from '../common/body/StepBody';
import { type ListeningItem, partsOf } from '../common/item/listeningItem';
import type { BodyProps } from '../questionType';
import type { Show } from './steps';

export default observer(function ListenSelectBody({ item, show }: BodyProps<ListeningItem, Show>) {
  const { title, instruction, original } = partsOf(item);
  if (show === 'title') {
    return <StepBody title={title.hintTitle} text={title.hintText} />;
  }
  // Every show except 'title' ends here, so the page stays the same while the questions are asked.
  // A question counts as asked only if the show says so too, since the index alone could mark one
  // while the recording is still to come.
  return (
    <StepBody title={title.hintTitle}>
      {/* What was read aloud isn't there to read as well. */}
      {title.hintText && !title.hintAudioUrl && (
        <AnalyzeOriginalText text={title.hintText} maxLines={2} fontSize={14} />
      )}
      {instruction.hintText && <p>{instruction.hintText}</p>}
      {original.imageList.map((name) => (
        <QuestionPicture key={name} name={name} />
      ))}
      {item.selectList.map((question, at) => (
        <ChoiceCells
          key={question.selectId}
          question={question}
          isAsked={show === 'asked' && at === item.curSelectIndex}
        />
      ))}
    </StepBody>
  );
});
