/*
 * Draws the follow-reading screens: the opening of a part, the introduction, or the lines with the
 * index of the current one.
 */
import { observer } from 'mobx-react-lite';
import { Introduction } from '../common/body/Introduction';
import { PartStart } from '../common/body/PartStart';
import { QuestionList } from '../common/body/QuestionList';
import { StepBody } from '../common/body/StepBody';
import type { SpokenItem } from '../common/item/spokenItem';
import type { BodyProps } from '../questionType';
import type { Show } from './steps';

export default observer(function SentenceFollowReadingBody({
  item,
  runner,
  show,
}: BodyProps<SpokenItem, Show>) {
  const { topicHintList, recordList, curRecordIndex } = item;
  // The hints are read by position, as the parser writes them: the first holds the title and the
  // part's opening, the second the introduction. Either may be absent, hence the fallbacks to an
  // empty title.
  const [part, intro] = topicHintList;
  const title = part?.hintTitle ?? '';
  switch (show) {
    case 'part':
      return <PartStart title={part?.hintText ?? ''} />;
    case 'introduction':
      return <Introduction runner={runner} title={title} hint={intro} />;
    default:
      return (
        <StepBody title={title}>
          <QuestionList
            records={recordList}
            current={curRecordIndex}
            single={item.singleShow}
            showTexts={item.displayQuestion}
          />
        </StepBody>
      );
  }
});
