/*
 * Draws the page for the step that is running. `show` decides between the introduction and a
 * person; the person is the record at curRecordIndex, and the runner's current step decides the
 * line under the film.
 */
import { observer } from 'mobx-react-lite';
import { VideoPlayer } from '@/answering/VideoPlayer';
import { Introduction } from '../common/body/Introduction';
import { MainText } from '../common/body/MainText';
import { StepBody } from '../common/body/StepBody';
import type { SpokenItem } from '../common/item/spokenItem';
import type { BodyProps } from '../questionType';
import { filmOf } from './film';
import type { Show } from './steps';

export default observer(function QuickResponseBody({
  item,
  runner,
  show,
}: BodyProps<SpokenItem, Show>) {
  const { topicHintList, recordList, curRecordIndex } = item;
  const [hint] = topicHintList;
  const title = hint?.hintTitle ?? '';
  if (show === 'introduction') {
    return <Introduction runner={runner} title={title} hint={hint} />;
  }
  // With an empty list there is no person, and the page keeps only its title.
  const person = recordList[curRecordIndex];
  // Only a record step asks for the reply; the countdown and the film before it tell the student
  // to listen.
  const task = runner.current?.do === 'record' ? '请用英语回应' : '仔细听，听完马上回应';
  // The key gives each person a new player, and keeps that player through all steps of the same
  // person. The index counts from 0, so index 0 of 2 reads "1/2".
  return (
    <StepBody title={title}>
      {person && (
        <>
          <VideoPlayer key={person.recordId} source={filmOf(person).video} runner={runner} />
          <MainText text={`第 ${curRecordIndex + 1}/${recordList.length} 位\n${task}`} />
        </>
      )}
    </StepBody>
  );
});
