/*
 * Shows the results of a picture description: the recorded story, the given opening with its audio
 * and picture, and the reference answers. A block whose data is absent is left out.
 */
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AnalyzeListenOriginalText } from '@/answering/widgets/AnalyzeListenOriginalText';
import { RecordAnswerWidget } from '@/answering/widgets/RecordAnswerWidget';
import { AnalyzeReferenceAnswer } from '@/answering/widgets/textBoxes';
import { ZoomPicture } from '@/answering/widgets/ZoomPicture';
import type { SpokenItem } from '../common/item/spokenItem';
import type { AnalysisProps } from '../questionType';

export default function PictureDescriptionAnalysis({ item }: AnalysisProps<SpokenItem>) {
  const { topicHintList, descPicList, recordList, isVip } = item;
  // The parser makes one record and one set of pictures, so the first of each list is enough.
  const [story] = recordList;
  const [pictures] = descPicList;
  // The reference answers use a condition ending in null, because React would print the 0 of an
  // empty list if && were used.
  return (
    <AnalysisSheet title={topicHintList[0]?.hintTitle ?? ''} showBadge={isVip}>
      {story && <RecordAnswerWidget answer={story} />}
      {pictures && (
        <>
          <AnalyzeListenOriginalText
            title="题目录音"
            text={pictures.desc}
            audio={pictures.descAudio}
          />
          <ZoomPicture name={pictures.descPic} />
        </>
      )}
      {story?.recordTextList.length ? (
        <AnalyzeReferenceAnswer answers={story.recordTextList} />
      ) : null}
    </AnalysisSheet>
  );
}
