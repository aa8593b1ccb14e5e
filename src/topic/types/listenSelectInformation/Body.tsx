import { observer } from 'mobx-react-lite';
import { topicHintHead } from '../../model/records';
import { QuestionList } from '../common/QuestionList';
import { StepBody } from '../common/StepBody';
import type { BodyProps } from '../questionType';
import { type ListenSelectInformation, passagesOf } from './item';

export default observer(function ListenSelectInformationBody({
  item,
  runner,
}: BodyProps<ListenSelectInformation>) {
  const { topicHintList, curRecordIndex } = item;
  const [{ hintTitle, hintText } = topicHintHead.create(), intro] = topicHintList;
  const passage = passagesOf(item).findLast(({ start }) => start <= curRecordIndex);
  if (runner.show === 'introduction' || !passage) {
    return <StepBody title={hintTitle} text={hintText} lines={[intro?.hintText ?? '']} />;
  }
  if (runner.show === 'opening') {
    return <StepBody title={hintTitle} text={hintText} lines={[passage.opening?.hintText ?? '']} />;
  }
  return (
    <StepBody title={hintTitle} text={hintText} lines={[passage.intro.hintText]}>
      {runner.show === 'reading' ? (
        <QuestionList records={passage.questions} withTips />
      ) : (
        <QuestionList
          records={passage.questions}
          current={curRecordIndex - passage.start}
          single={passage.singleShow}
          showTexts={passage.displayQuestion}
          withTips
        />
      )}
    </StepBody>
  );
});
