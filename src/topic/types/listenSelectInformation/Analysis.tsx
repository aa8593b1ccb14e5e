/*
 * Shows the results of a question passage by passage: the original text with its audio, then the
 * answered questions that belong to it. The grouping comes from passagesOf, which the body and the
 * steps use as well.
 */
import { Fragment } from 'react';
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AnalyzeListenOriginalText } from '@/answering/widgets/AnalyzeListenOriginalText';
import { topicHintHead } from '../../model/records';
import { AnsweredQuestions } from '../common/analysis/AnsweredQuestions';
import type { AnalysisProps } from '../questionType';
import { type ListenSelectInformation, passagesOf } from './item';

export default function ListenSelectInformationAnalysis({
  item,
}: AnalysisProps<ListenSelectInformation>) {
  const [{ hintTitle, hintText } = topicHintHead.create()] = item.topicHintList;
  // The start can serve as key because passages with questions begin at different places, such as
  // 0, 2 and 3.
  return (
    <AnalysisSheet title={hintTitle} subTitles={[hintText]} showBadge={item.isVip}>
      {passagesOf(item).map(({ original, questions, start }) => (
        <Fragment key={start}>
          <AnalyzeListenOriginalText
            text={original.originalText}
            audio={original.originalAudioUrl}
          />
          <AnsweredQuestions records={questions} />
        </Fragment>
      ))}
    </AnalysisSheet>
  );
}
