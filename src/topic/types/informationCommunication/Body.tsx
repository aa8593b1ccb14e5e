/*
 * Passes the spoken item on to the shared view of a material with questions. It is an observer
 * because the steps change curRecordIndex on entry, and the page has to follow; an empty hint
 * covers an empty list.
 */
import { observer } from 'mobx-react-lite';
import { topicHintHead } from '../../model/records';
import { MaterialQuestions } from '../common/body/MaterialQuestions';
import type { SpokenItem } from '../common/item/spokenItem';
import type { BodyProps } from '../questionType';
import type { Show } from './steps';

export default observer(function InformationCommunicationBody({
  item,
  show,
}: BodyProps<SpokenItem, Show>) {
  const { topicHintList, recordList, curRecordIndex, singleShow } = item;
  return (
    <MaterialQuestions
      show={show}
      hint={topicHintList[0] ?? topicHintHead.create()}
      records={recordList}
      current={curRecordIndex}
      single={singleShow}
    />
  );
});
