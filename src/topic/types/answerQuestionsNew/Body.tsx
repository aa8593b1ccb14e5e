/*
 * Chooses what the page shows for the current step: the instruction, all the questions to read, or
 * the one being asked.
 */
import { observer } from 'mobx-react-lite';
import { AskedQuestions } from '../common/body/AskedQuestions';
import { Introduction } from '../common/body/Introduction';
import { StepBody } from '../common/body/StepBody';
import type { SpokenItem } from '../common/item/spokenItem';
import type { BodyProps } from '../questionType';
import { isBrief, type Show } from './steps';

export default observer(function AnswerQuestionsNewBody({
  item,
  runner,
  show,
}: BodyProps<SpokenItem, Show>) {
  // The first hint is enough for the title, because the parser copies the same introduction into
  // each hint.
  const [hint] = item.topicHintList;
  const title = hint?.hintTitle ?? '';
  switch (show) {
    case 'introduction':
      return <Introduction runner={runner} title={title} hint={hint} />;
    case 'reading':
      // Only brief and answer puts its own title text above the questions.
      return (
        <StepBody title={title} text={isBrief(item) ? item.topicTitle : ''}>
          <AskedQuestions item={item} isAsked={false} />
        </StepBody>
      );
    // This is 'question', the one value of Show left.
    default:
      return (
        <StepBody title={title}>
          <AskedQuestions item={item} isAsked />
        </StepBody>
      );
  }
});
