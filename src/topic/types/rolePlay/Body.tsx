import { observer } from 'mobx-react-lite';
import { VideoPlayer } from '@/answering/VideoPlayer';
import type { TopicRecord } from '../../model/records';
import { MainText } from '../common/MainText';
import { QuestionLine } from '../common/QuestionLine';
import { StepBody } from '../common/StepBody';
import type { BodyProps } from '../questionType';
import css from './Body.module.css';
import type { RolePlay } from './item';

export default observer(function RolePlayBody({ item, runner }: BodyProps<RolePlay>) {
  const { hindHeadList, quesList, answerList, curQuesListIndex, curAnsListIndex } = item;
  const { show = '' } = runner;
  const hints: Record<string, number> = {
    opening: 0,
    beforeAsking: 1,
    beforeAnswering: 2,
    answering: 3 + curAnsListIndex,
  };
  return (
    <StepBody title={item.topicHint.hintTitle} text={hindHeadList[hints[show] ?? -1]?.hintText}>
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
