/*
 * Draws the page of a read-words question for the current phase: first the instruction alone, then
 * the list of words. It observes the item, so the list follows when a step moves curRecordIndex
 * on.
 */
import { observer } from 'mobx-react-lite';
import { QuestionList } from '../common/body/QuestionList';
import { StepBody } from '../common/body/StepBody';
import type { SpokenItem } from '../common/item/spokenItem';
import type { BodyProps } from '../questionType';
import type { Show } from './steps';

export default observer(function ReadWordsBody({ item, show }: BodyProps<SpokenItem, Show>) {
  const { topicHintList, recordList, curRecordIndex, singleShow } = item;
  const [hint] = topicHintList;
  if (show === 'introduction') {
    return <StepBody title={hint?.hintTitle} text={hint?.hintText} />;
  }
  // The phase 'all' passes no current record; in the phase 'word' the list gets the current one
  // and whether to show it singly.
  return (
    <StepBody title={hint?.hintTitle}>
      {show === 'all' ? (
        <QuestionList records={recordList} />
      ) : (
        <QuestionList records={recordList} current={curRecordIndex} single={singleShow} />
      )}
    </StepBody>
  );
});
