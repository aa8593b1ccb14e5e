/*
 * Lays out the analysis of a quick response item: for each record, in list order, the student's
 * answer with its number, a card for the film that was answered, and the reference answers. filmOf
 * reads the film back from the record's fields for sound, picture and text. Without a hint the
 * title is empty, and a record without reference texts gets no box for them.
 */
import { numberFor } from '@/answering/numbering';
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { RecordAnswerWidget } from '@/answering/widgets/RecordAnswerWidget';
import { AnalyzeReferenceAnswer } from '@/answering/widgets/textBoxes';
import type { SpokenItem } from '../common/item/spokenItem';
import type { AnalysisProps } from '../questionType';
import css from './Analysis.module.css';
import { filmOf } from './film';
import { VideoCard } from './VideoCard';

export default function QuickResponseAnalysis({ item }: AnalysisProps<SpokenItem>) {
  const { topicHintList, recordList, isVip } = item;
  return (
    <AnalysisSheet title={topicHintList[0]?.hintTitle ?? ''} showBadge={isVip}>
      {recordList.map((record) => (
        <section key={record.recordId} className={css.person}>
          <RecordAnswerWidget answer={record} number={numberFor(record, 'analysis')} />
          <VideoCard {...filmOf(record)} />
          {record.recordTextList.length > 0 && (
            <AnalyzeReferenceAnswer answers={record.recordTextList} />
          )}
        </section>
      ))}
    </AnalysisSheet>
  );
}
