/*
 * Draws the screen for the item's current show: a text for the scene and for the second
 * instruction, a single question, or a whole list. As an observer it renders again when observable
 * fields it has read, such as the two indexes, change.
 */
import { observer } from 'mobx-react-lite';
import { QuestionLine, QuestionText } from '../common/body/QuestionLine';
import { StepBody } from '../common/body/StepBody';
import type { BodyProps } from '../questionType';
import css from './Body.module.css';
import type { SceneAskAnswer } from './item';
import type { Show } from './steps';

export default observer(function SceneAskAnswerBody({
  item,
  show,
}: BodyProps<SceneAskAnswer, Show>) {
  const { topicHint, quesList, curQuesListIndex, answeringHint, answerList, curAnsListIndex } =
    item;
  const title = topicHint.hintTitle;
  switch (show) {
    case 'scene':
      return <StepBody title={title} text={topicHint.hintText} />;
    case 'beforeListening':
      return <StepBody title={title} text={answeringHint.hintText} />;
    // Each part keeps an index of its own, so the show decides both which list is read and which
    // index goes with it.
    case 'ask':
    case 'answer':
      return (
        <StepBody title={title}>
          <QuestionLine
            question={show === 'ask' ? quesList[curQuesListIndex] : answerList[curAnsListIndex]}
          />
        </StepBody>
      );
    // This leaves asks and answers, which list every question of a part.
    default:
      return (
        <StepBody title={title}>
          <ol className={css.list}>
            {(show === 'asks' ? quesList : answerList).map((question) => (
              <li key={question.recordId}>
                <QuestionText question={question} />
              </li>
            ))}
          </ol>
        </StepBody>
      );
  }
});
