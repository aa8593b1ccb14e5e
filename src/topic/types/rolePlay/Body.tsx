import { observer } from 'mobx-react-lite';
import { VideoPlayer } from '@/answering/VideoPlayer';
import { numberFor, type TopicRecord } from '../../model/records';
import { StepBody } from '../common/StepBody';
import type { BodyProps } from '../questionType';
import css from './Body.module.css';
import type { RolePlay } from './item';

export default observer(function RolePlayBody({ item, runner }: BodyProps<RolePlay>) {
  const { topicRecord, hindHeadList, quesList, answerList, curQuesListIndex, curAnsListIndex } =
    item;
  const step = runner.curIndex;
  const beforeAnswering = 5 + 3 * quesList.length;
  const isAnswering = step > beforeAnswering;
  const hints: Record<number, number> = { 1: 0, 4: 1, [beforeAnswering]: 2 };
  const hint = hindHeadList[isAnswering ? 3 + curAnsListIndex : (hints[step] ?? -1)];

  const isVideo = step === 3 && !topicRecord.recordAudioUrl;
  const isAsking = step > 4 && step < beforeAnswering;
  const question = isAnswering ? answerList[curAnsListIndex] : quesList[curQuesListIndex];
  return (
    <StepBody runner={runner} title={item.topicHint.hintTitle} text={hint?.hintText}>
      {isVideo && <VideoPlayer source={item.videoLocalUrl} runner={runner} fullScreen />}
      {(step === 2 || step === 3) && !isVideo && <Dialogue {...topicRecord} />}
      {(isAsking || isAnswering) && question && <p className={css.question}>{lineOf(question)}</p>}
    </StepBody>
  );
});

const Dialogue = ({ recordQuestionTitle, recordText }: TopicRecord) => (
  <>
    {recordQuestionTitle && <h3 className={css.title}>{recordQuestionTitle}</h3>}
    <p>{recordText}</p>
  </>
);

/** The display setting of questions that are only heard. */
const heardOnly = '2';

const lineOf = (question: TopicRecord) =>
  numberFor(question, 'answer') +
  (question.recordQuestionUrl === heardOnly ? '' : question.recordQuestionText);
