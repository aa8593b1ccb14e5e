import { observer } from 'mobx-react-lite';
import { MaterialQuestions } from '../common/MaterialQuestions';
import type { BodyProps } from '../questionType';
import type { SceneAnswer } from './item';

export default observer(function SceneAnswerBody({ item, runner }: BodyProps<SceneAnswer>) {
  return (
    <MaterialQuestions
      show={runner.show}
      hint={item.topicHint}
      records={item.recordList}
      current={item.curRecordIndex}
      single={item.singleShow}
    />
  );
});
