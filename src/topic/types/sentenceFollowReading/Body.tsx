import { observer } from 'mobx-react-lite';
import { Introduction } from '../common/Introduction';
import { PartStart } from '../common/PartStart';
import { QuestionList } from '../common/QuestionList';
import { Rest } from '../common/Rest';
import { StepBody } from '../common/StepBody';
import type { SpokenItem } from '../common/spokenItem';
import type { BodyProps } from '../questionType';

export default observer(function SentenceFollowReadingBody({
  item,
  runner,
}: BodyProps<SpokenItem>) {
  const { topicHintList, recordList, curRecordIndex, topicBreakItem } = item;
  const [part, intro] = topicHintList;
  const step = runner.curIndex;
  const title = part?.hintTitle ?? '';
  if (step === 1) return <PartStart title={part?.hintText ?? ''} />;
  if (step === 2 && intro) return <Introduction runner={runner} title={title} hint={intro} />;
  if (step > 2 + 3 * recordList.length) return <Rest {...topicBreakItem} />;
  return (
    <StepBody runner={runner} title={title}>
      <QuestionList
        records={recordList}
        current={curRecordIndex}
        single={item.singleShow}
        showTexts={item.displayQuestion}
      />
    </StepBody>
  );
});
