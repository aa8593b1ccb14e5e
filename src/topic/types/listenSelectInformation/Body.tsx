/*
 * Draws the page for the current step: the section's introduction, the opening of the second part,
 * or a passage with its questions. The passage isn't stored anywhere but found from
 * curRecordIndex, which the steps move.
 */
import { observer } from 'mobx-react-lite';
import { topicHintHead } from '../../model/records';
import { QuestionList } from '../common/body/QuestionList';
import { StepBody } from '../common/body/StepBody';
import type { BodyProps } from '../questionType';
import { type ListenSelectInformation, passagesOf } from './item';
import type { Show } from './steps';

export default observer(function ListenSelectInformationBody({
  item,
  show,
}: BodyProps<ListenSelectInformation, Show>) {
  const { topicHintList, curRecordIndex } = item;
  const [{ hintTitle, hintText } = topicHintHead.create(), intro] = topicHintList;
  // The last passage that starts at or before the current record is the one in use. With starts 0,
  // 2, 3 and 5, record 4 gives the passage at 3, and its question is number 1 within that passage.
  const passage = passagesOf(item).findLast(({ start }) => start <= curRecordIndex);
  // Without passages there is nothing else to draw, so the introduction stands in for any show.
  if (show === 'introduction' || !passage) {
    return <StepBody title={hintTitle} text={hintText} lines={[intro?.hintText ?? '']} />;
  }
  if (show === 'opening') {
    return <StepBody title={hintTitle} text={hintText} lines={[passage.opening?.hintText ?? '']} />;
  }
  return (
    <StepBody title={hintTitle} text={hintText} lines={[passage.intro.hintText]}>
      {show === 'reading' ? (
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
