/*
 * Draws the analysis of an item group by group: the recording with its text, then the questions
 * about it with what the student answered. The grouping comes from `groupsOf`, as on the answering
 * page, so both show the same questions under the same recording.
 */
import { Fragment } from 'react';
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AnalyzeAnswerQuestionItem } from '@/answering/widgets/AnalyzeAnswerQuestionItem';
import { AnalyzeListenOriginalText } from '@/answering/widgets/AnalyzeListenOriginalText';
import { type ExerciseItemCommonSpoken, groupsOf } from './item';

export default function AnswerQuestionAnalysis({ item }: { item: ExerciseItemCommonSpoken }) {
  // `||` lets an empty hint title fall back to the topic as well, not just a missing one. Groups
  // that have questions start at different places, so `first` can be their key.
  return (
    <AnalysisSheet title={item.topicHintList[0]?.hintTitle || item.topicTitle}>
      {groupsOf(item).map(({ original, units, first }) => (
        <Fragment key={first}>
          <AnalyzeListenOriginalText
            text={original.originalText}
            audio={original.originalAudioUrl}
          />
          {units.map((unit) => (
            <AnalyzeAnswerQuestionItem
              key={unit.recordId}
              question={unit.recordText}
              answer={unit}
            />
          ))}
        </Fragment>
      ))}
    </AnalysisSheet>
  );
}
