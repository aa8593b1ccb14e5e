/*
 * Shows the results of a read-words question in one sheet, in one of two forms chosen by the code
 * that the item carries as biz.
 */
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AnsweredQuestions } from '../common/analysis/AnsweredQuestions';
import { ReadLine } from '../common/analysis/ReadLine';
import type { SpokenItem } from '../common/item/spokenItem';
import type { AnalysisProps } from '../questionType';
import { meanings } from './parse';

export default function ReadWordsAnalysis({ item }: AnalysisProps<SpokenItem>) {
  const { topicHintList, recordList, biz, isVip } = item;
  // Under code 2034 the texts are meanings, so the records appear as answered questions; the other
  // codes show the texts as lines, numbered only when there are at least two.
  return (
    <AnalysisSheet title={topicHintList[0]?.hintTitle ?? ''} showBadge={isVip}>
      {biz === meanings ? (
        <AnsweredQuestions records={recordList} />
      ) : (
        recordList.map((record) => (
          <ReadLine
            key={record.recordId}
            record={record}
            biz={biz}
            isNumbered={recordList.length > 1}
          />
        ))
      )}
    </AnalysisSheet>
  );
}
