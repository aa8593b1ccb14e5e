/*
 * Shows the answers of a scene ask with their sound. The warning appears only when
 * `has_special_question` is exactly false; a record without that verdict, which gives undefined,
 * gets none.
 */
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AnsweredQuestions } from '../common/analysis/AnsweredQuestions';
import type { SpokenItem } from '../common/item/spokenItem';
import type { AnalysisProps } from '../questionType';

export default function SceneAskAnalysis({ item }: AnalysisProps<SpokenItem>) {
  return (
    <AnalysisSheet title={item.topicHintList[0]?.hintTitle ?? ''} showBadge={item.isVip}>
      <AnsweredQuestions
        records={item.recordList}
        withAudio
        warningOf={({ extraData }) =>
          extraData?.has_special_question === false ? '回答中无特殊疑问句提问' : undefined
        }
      />
    </AnalysisSheet>
  );
}
