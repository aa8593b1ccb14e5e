import { observer } from 'mobx-react-lite';
import { AnalyzeOriginalText } from '@/answering/widgets/AnalyzeOriginalText';
import { ChoiceCells } from '@/answering/widgets/ChoiceCells';
import { QuestionPicture } from '@/answering/widgets/QuestionPicture';
import { type ListeningItem, partsOf } from '../common/listeningItem';
import { StepBody } from '../common/StepBody';
import type { BodyProps } from '../questionType';

export default observer(function ListenSelectBody({ item, runner }: BodyProps<ListeningItem>) {
  const { title, instruction, original } = partsOf(item);
  if (runner.show === 'title') {
    return <StepBody title={title.hintTitle} text={title.hintText} />;
  }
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
          isAsked={runner.show === 'asked' && at === item.curSelectIndex}
        />
      ))}
    </StepBody>
  );
});
