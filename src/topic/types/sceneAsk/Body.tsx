/*
 * Draws the introduction, which needs the runner, or else the list of questions. The title comes
 * from the first hint, or is empty without one.
 */
import { observer } from 'mobx-react-lite';
import { Introduction } from '../common/body/Introduction';
import { QuestionList } from '../common/body/QuestionList';
import { StepBody } from '../common/body/StepBody';
import type { SpokenItem } from '../common/item/spokenItem';
import type { BodyProps } from '../questionType';
import type { Show } from './steps';

export default observer(function SceneAskBody({ item, runner, show }: BodyProps<SpokenItem, Show>) {
  const { topicHintList, recordList, curRecordIndex } = item;
  const [hint] = topicHintList;
  const title = hint?.hintTitle ?? '';
  switch (show) {
    case 'introduction':
      return <Introduction runner={runner} title={title} hint={hint} />;
    // Each step other than the introduction shows the same list, with `curRecordIndex` marking the
    // question.
    default:
      return (
        <StepBody title={title}>
          <QuestionList records={recordList} current={curRecordIndex} single />
        </StepBody>
      );
  }
});
