import { observer } from 'mobx-react-lite';
import { topicHintHead } from '../../model/records';
import { AskedQuestions } from '../common/AskedQuestions';
import { StepBody } from '../common/StepBody';
import type { SpokenItem } from '../common/spokenItem';
import type { BodyProps } from '../questionType';

export default observer(function AnswerQuestionBody({ item, runner }: BodyProps<SpokenItem>) {
  const [section = topicHintHead.create(), intro] = item.topicHintList;
  const isIntroduction = runner.show === 'introduction';
  return (
    <StepBody
      title={section.hintTitle}
      text={section.hintText}
      lines={isIntroduction && intro ? [intro.hintText] : []}
    >
      {!isIntroduction && <AskedQuestions item={item} isAsked={runner.show === 'question'} />}
    </StepBody>
  );
});
