import { ChoiceCells } from '@/answering/widgets/ChoiceCells';
import { TopicTitleWidget } from '@/answering/widgets/TopicTitleWidget';
import { StepBody } from '../common/StepBody';
import type { BodyProps } from '../questionType';
import type { HearingJudgment } from './item';

/** The head stays in view while the statements scroll. */
export default function HearingJudgmentBody({ item }: BodyProps<HearingJudgment>) {
  const { hintTitle, hintText } = item.topicHint;
  return (
    <>
      <TopicTitleWidget title={hintTitle} subTitles={hintText === hintTitle ? [] : [hintText]} />
      <StepBody>
        {item.selectList.map((question) => (
          <ChoiceCells key={question.selectId} question={question} />
        ))}
      </StepBody>
    </>
  );
}
