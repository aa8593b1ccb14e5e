/*
 * Lays out the analysis of a picture with blanks. The original text and its audio come first, then
 * the picture with a compact card per blank, and last the full analysis of the blanks. Cards and
 * details both run over writeList, so they keep the same order.
 */
import { numberFor } from '@/answering/numbering';
import { AnalysisSheet } from '@/answering/widgets/AnalysisSheet';
import { AnalyzeListenOriginalText } from '@/answering/widgets/AnalyzeListenOriginalText';
import { AnalyzeWriteItem } from '@/answering/widgets/AnalyzeWriteItem';
import { QuestionPicture } from '@/answering/widgets/QuestionPicture';
import type { TopicWrite } from '../../model/records';
import type { AnalysisProps } from '../questionType';
import css from './Analysis.module.css';
import type { HearingMatch } from './item';

export default function HearingMatchAnalysis({ item }: AnalysisProps<HearingMatch>) {
  const { topicHint, listenOriginal, writeList, isVip } = item;
  return (
    <AnalysisSheet title={topicHint.hintTitle} showBadge={isVip}>
      <AnalyzeListenOriginalText
        text={listenOriginal.originalText}
        audio={listenOriginal.originalAudioUrl}
      />
      <QuestionPicture name={listenOriginal.originalImageUrl} isNeeded />
      {/* What belongs to the picture stands beside it, all at a glance. */}
      <ul className={css.cards}>
        {writeList.map((write) => (
          <Card key={write.writeId} write={write} />
        ))}
      </ul>
      {writeList.map((write) => (
        <AnalyzeWriteItem key={write.writeId} write={write} />
      ))}
    </AnalysisSheet>
  );
}

/**
 * The card reads just the first judged answer of its blank. A missing judgement and an empty text
 * both show the label for unanswered, because || also replaces an empty string; data-right is then
 * false unless the judgement says otherwise.
 */
function Card({ write }: { write: TopicWrite }) {
  const own = write.judgeAnswer?.[0];
  return (
    <li>
      {numberFor(write, 'analysis')}
      <b data-right={own?.isRight === true}>{own?.txt || '未作答'}</b>
    </li>
  );
}
