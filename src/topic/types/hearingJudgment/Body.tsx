/*
 * Draws the answering page, with one set of choice cells per statement below the title and
 * instruction.
 */
import { ChoiceCells } from '@/answering/widgets/ChoiceCells';
import { StepBody } from '../common/body/StepBody';
import type { BodyProps } from '../questionType';
import type { HearingJudgment } from './item';

/** What to do stays in view while the statements scroll. */
export default function HearingJudgmentBody({ item }: BodyProps<HearingJudgment>) {
  // An instruction that merely repeats the title is replaced by an empty one, so the same words
  // don't appear twice.
  const { hintTitle, hintText } = item.topicHint;
  return (
    <StepBody title={hintTitle} material={hintText === hintTitle ? '' : hintText}>
      {item.selectList.map((question) => (
        <ChoiceCells key={question.selectId} question={question} />
      ))}
    </StepBody>
  );
}
