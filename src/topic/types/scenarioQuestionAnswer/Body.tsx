/*
 * Hands the item's instruction, records and current index to the shared page for questions on a
 * material. Being an observer, it follows changes of the index.
 */
import { observer } from 'mobx-react-lite';
import { MaterialQuestions } from '../common/body/MaterialQuestions';
import type { BodyProps } from '../questionType';
import type { SceneAnswer } from './item';
import type { Show } from './steps';

export default observer(function SceneAnswerBody({ item, show }: BodyProps<SceneAnswer, Show>) {
  return (
    <MaterialQuestions
      show={show}
      hint={item.topicHint}
      records={item.recordList}
      current={item.curRecordIndex}
      single={item.singleShow}
    />
  );
});
