/*
 * Draws three shows with two layouts: one question at a time while it is being asked, and the
 * instruction otherwise.
 */
import { observer } from 'mobx-react-lite';
import { QuestionList } from '../common/body/QuestionList';
import { StepBody } from '../common/body/StepBody';
import type { BodyProps } from '../questionType';
import type { SituationAnswer } from './item';
import type { Show } from './steps';

export default observer(function SituationAnswerBody({
  item,
  show,
}: BodyProps<SituationAnswer, Show>) {
  const { topicHint, recordList, curRecordIndex, singleShow, justShowNum } = item;
  const { hintTitle, hintText } = topicHint;
  // The material is taken from the first record whichever question is current, and is undefined
  // without records.
  if (show === 'question') {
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
  // The list joins the instruction only in the reading show, and only if the file lets the student
  // read ahead.
  return (
    <StepBody title={hintTitle} text={hintText}>
      {show === 'reading' && singleShow && <QuestionList records={recordList} />}
    </StepBody>
  );
});
