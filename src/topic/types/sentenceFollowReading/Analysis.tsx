import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AudioPlayBlueRow } from '@/answering/widgets/AudioPlayBlueRow';
import { ReadMarkParagraph } from '@/answering/widgets/ReadMarkParagraph';
import { RecordAnswerWidget } from '@/answering/widgets/RecordAnswerWidget';
import type { SpokenItem } from '../common/spokenItem';
import type { AnalysisProps } from '../questionType';
import css from './Analysis.module.css';
import { readMarks } from './readMarks';

export default function SentenceFollowReadingAnalysis({ item }: AnalysisProps<SpokenItem>) {
  const { topicHintList, recordList, biz, isVip } = item;
  return (
    <AnalysisSheet title={topicHintList[0]?.hintTitle ?? ''} showBadge={isVip}>
      {recordList.map((record) => (
        <section key={record.recordId} className={css.sentence}>
          <ReadMarkParagraph words={readMarks(record, biz)} />
          <RecordAnswerWidget answer={record}>
            {record.recordAnalyzeAudioUrl && (
              <AudioPlayBlueRow title="录音原文:" audio={record.recordAnalyzeAudioUrl} />
            )}
          </RecordAnswerWidget>
        </section>
      ))}
    </AnalysisSheet>
  );
}
