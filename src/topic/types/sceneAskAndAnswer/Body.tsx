import { observer } from 'mobx-react-lite';
import { QuestionLine, QuestionText } from '../common/QuestionLine';
import { StepBody } from '../common/StepBody';
import type { BodyProps } from '../questionType';
import css from './Body.module.css';
import type { SceneAskAnswer } from './item';

export default observer(function SceneAskAnswerBody({ item, runner }: BodyProps<SceneAskAnswer>) {
  const { topicHint, quesList, curQuesListIndex, topicHint2, answerList, curAnsListIndex } = item;
  const title = topicHint.hintTitle;
  switch (runner.show) {
    case 'scene':
      return <StepBody title={title} text={topicHint.hintText} />;
    case 'beforeListening':
      return <StepBody title={title} text={topicHint2.hintText} />;
    case 'ask':
    case 'answer':
      return (
        <StepBody title={title}>
          <QuestionLine
            question={
              runner.show === 'ask' ? quesList[curQuesListIndex] : answerList[curAnsListIndex]
            }
          />
        </StepBody>
      );
    default:
      return (
        <StepBody title={title}>
          <ol className={css.list}>
            {(runner.show === 'asks' ? quesList : answerList).map((question) => (
              <li key={question.recordId}>
                <QuestionText question={question} />
              </li>
            ))}
          </ol>
        </StepBody>
      );
  }
});
