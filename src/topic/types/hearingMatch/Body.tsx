/*
 * Draws the answering page of a picture with blanks: title and instruction come from topicHint,
 * the picture from listenOriginal, and the rows to write in from writeList.
 */
import { QuestionPicture } from '@/answering/widgets/QuestionPicture';
import { BlankRows } from '../common/body/BlankRows';
import { StepBody } from '../common/body/StepBody';
import type { BodyProps } from '../questionType';
import type { HearingMatch } from './item';

export default function HearingMatchBody({ item }: BodyProps<HearingMatch>) {
  const { hintTitle, hintText } = item.topicHint;
  return (
    <StepBody title={hintTitle} text={hintText}>
      <QuestionPicture name={item.listenOriginal.originalImageUrl} isNeeded />
      <BlankRows writes={item.writeList} areSideBySide />
    </StepBody>
  );
}
