/*
 * Draws the introduction, one of the single pictures, or the full picture with the opening text,
 * depending on the show of the step.
 */
import { observer } from 'mobx-react-lite';
import { ZoomPicture } from '@/answering/widgets/ZoomPicture';
import { Introduction } from '../common/body/Introduction';
import { StepBody } from '../common/body/StepBody';
import type { SpokenItem } from '../common/item/spokenItem';
import { topicDescPic } from '../common/item/topicDescPic';
import type { BodyProps } from '../questionType';
import type { Show } from './steps';

export default observer(function PictureDescriptionBody({
  item,
  runner,
  show,
}: BodyProps<SpokenItem, Show>) {
  const [hint] = item.topicHintList;
  const [{ desc, descPic, descSubPic } = topicDescPic.create()] = item.descPicList;
  const title = hint?.hintTitle ?? '';
  switch (show) {
    case 'introduction':
      return <Introduction runner={runner} title={title} hint={hint} />;
    // Here curRecordIndex counts pictures, not records: the steps move it through descSubPic. Past
    // the end of that list the name is empty.
    case 'part':
      return (
        <StepBody title={title}>
          <ZoomPicture name={descSubPic[item.curRecordIndex] ?? ''} step={runner.curIndex} />
        </StepBody>
      );
    // Takes 'story' and any other value, so the full picture is what remains when no special page
    // is asked for.
    default:
      return (
        <StepBody title={title} text={desc}>
          <ZoomPicture name={descPic} step={runner.curIndex} />
        </StepBody>
      );
  }
});
