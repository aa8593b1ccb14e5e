/*
 * Draws the question body for its current step: the introduction shows the second hint as a line
 * of text, and every other step shows the asked questions, marked as being asked during
 * "question".
 */
import { observer } from 'mobx-react-lite';
import { topicHintHead } from '../../model/records';
import { AskedQuestions } from '../common/body/AskedQuestions';
import { StepBody } from '../common/body/StepBody';
import type { SpokenItem } from '../common/item/spokenItem';
import type { BodyProps } from '../questionType';
import type { Show } from './steps';

export default observer(function AnswerQuestionBody({ item, show }: BodyProps<SpokenItem, Show>) {
  // An empty hint list still gives a blank section for the title and text; a missing second hint
  // just leaves the lines empty.
  const [section = topicHintHead.create(), intro] = item.topicHintList;
  const isIntroduction = show === 'introduction';
  return (
    <StepBody
      title={section.hintTitle}
      text={section.hintText}
      lines={isIntroduction && intro ? [intro.hintText] : []}
    >
      {!isIntroduction && <AskedQuestions item={item} isAsked={show === 'question'} />}
    </StepBody>
  );
});
