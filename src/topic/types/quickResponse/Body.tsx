import { observer } from 'mobx-react-lite';
import { VideoPlayer } from '@/answering/VideoPlayer';
import { Introduction } from '../common/Introduction';
import { Rest } from '../common/Rest';
import { StepBody } from '../common/StepBody';
import type { SpokenItem } from '../common/spokenItem';
import type { BodyProps } from '../questionType';

export default observer(function QuickResponseBody({ item, runner }: BodyProps<SpokenItem>) {
  const [hint] = item.topicHintList;
  const title = hint?.hintTitle ?? '';
  const person = item.recordList[item.curRecordIndex];
  switch (runner.show) {
    case 'introduction':
      return <Introduction runner={runner} title={title} hint={hint} />;
    case 'rest':
      return <Rest {...item.topicBreakItem} />;
    default:
      return (
        <StepBody title={title}>
          {person && (
            <VideoPlayer key={person.recordId} source={person.recordAudioUrl} runner={runner} />
          )}
        </StepBody>
      );
  }
});
