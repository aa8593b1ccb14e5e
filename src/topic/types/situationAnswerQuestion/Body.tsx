import { observer } from 'mobx-react-lite';
import { QuestionList } from '../common/QuestionList';
import { StepBody } from '../common/StepBody';
import type { BodyProps } from '../questionType';
import type { SituationAnswer } from './item';

export default observer(function SituationAnswerBody({ item, runner }: BodyProps<SituationAnswer>) {
  const { topicHint, recordList, curRecordIndex, singleShow, justShowNum } = item;
  const { hintTitle, hintText } = topicHint;
  if (runner.show === 'question') {
    return (
      <StepBody title={hintTitle} material={recordList[0]?.recordTextTitle}>
        <QuestionList
          records={recordList}
          current={curRecordIndex}
          single
          showTexts={!justShowNum}
        />
      </StepBody>
    );
  }
  return (
    <StepBody title={hintTitle} text={hintText}>
      {runner.show === 'reading' && singleShow && <QuestionList records={recordList} />}
    </StepBody>
  );
});
