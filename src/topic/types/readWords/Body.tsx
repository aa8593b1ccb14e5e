import { observer } from 'mobx-react-lite';
import { QuestionList } from '../common/QuestionList';
import { StepBody } from '../common/StepBody';
import type { SpokenItem } from '../common/spokenItem';
import type { BodyProps } from '../questionType';

export default observer(function ReadWordsBody({ item, runner }: BodyProps<SpokenItem>) {
  const { topicHintList, recordList, curRecordIndex, singleShow } = item;
  const [hint] = topicHintList;
  if (runner.show === 'introduction') {
    return <StepBody title={hint?.hintTitle} text={hint?.hintText} />;
  }
  return (
    <StepBody title={hint?.hintTitle}>
      {runner.show === 'all' ? (
        <QuestionList records={recordList} />
      ) : (
        <QuestionList records={recordList} current={curRecordIndex} single={singleShow} />
      )}
    </StepBody>
  );
});
