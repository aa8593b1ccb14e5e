/*
 * Draws the page for the current step of a role play. `show` chooses both the instruction text and
 * the one part below it, while the two indexes in the item choose the question. As an observer it
 * is drawn again when those indexes change.
 */
import { observer } from 'mobx-react-lite';
import { VideoPlayer } from '@/answering/VideoPlayer';
import type { TopicRecord } from '../../model/records';
import { MainText } from '../common/body/MainText';
import { QuestionLine } from '../common/body/QuestionLine';
import { StepBody } from '../common/body/StepBody';
import type { BodyProps } from '../questionType';
import css from './Body.module.css';
import type { RolePlay } from './item';
import type { Show } from './steps';

export default observer(function RolePlayBody({ item, runner, show }: BodyProps<RolePlay, Show>) {
  const { instructions, quesList, answerList, curQuesListIndex, curAnsListIndex } = item;
  // Position alone tells the instructions apart. With `curAnsListIndex` 1, `eachAnswer[1]` is the
  // fifth instruction of the list.
  const [opening, beforeAsking, beforeAnswering, ...eachAnswer] = instructions;
  // The `Record` type demands an entry for each `Show`, so a new one cannot be forgotten here;
  // undefined means no instruction text.
  const hints: Record<Show, typeof opening> = {
    opening,
    dialogue: undefined,
    video: undefined,
    beforeAsking,
    asking: undefined,
    beforeAnswering,
    answering: eachAnswer[curAnsListIndex],
  };
  return (
    <StepBody title={item.topicHint.hintTitle} text={hints[show]?.hintText}>
      {show === 'dialogue' && <Dialogue {...item.topicRecord} />}
      {show === 'video' && <VideoPlayer source={item.videoLocalUrl} runner={runner} fullScreen />}
      {show === 'asking' && <QuestionLine question={quesList[curQuesListIndex]} />}
      {show === 'answering' && <QuestionLine question={answerList[curAnsListIndex]} />}
    </StepBody>
  );
});

const Dialogue = ({ recordQuestionTitle, recordText }: TopicRecord) => (
  <MainText text={recordText}>
    {recordQuestionTitle && <b className={css.title}>{recordQuestionTitle}</b>}
    {recordText}
  </MainText>
);
