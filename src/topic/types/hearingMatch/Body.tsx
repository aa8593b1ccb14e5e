import { BlankRows } from '../common/BlankRows';
import { StepBody } from '../common/StepBody';
import type { BodyProps } from '../questionType';
import type { HearingMatch } from './item';
import { MatchPicture } from './MatchPicture';

export default function HearingMatchBody({ item }: BodyProps<HearingMatch>) {
  const { hintTitle, hintText } = item.topicHint;
  return (
    <StepBody title={hintTitle} text={hintText}>
      <MatchPicture name={item.listenOriginal.originalImageUrl} />
      <BlankRows writes={item.writeList} areSideBySide />
    </StepBody>
  );
}
