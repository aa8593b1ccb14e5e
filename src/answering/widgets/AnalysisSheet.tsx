/**
 * How the analysis of a question is put together. A type's `Analysis` is one `AnalysisSheet` with
 * the parts of this folder in reading order; the sheet gives them their distances, and nobody passes
 * a player or a playing flag around:
 *
 *   <AnalysisSheet title={item.topicHint.hintTitle} showBadge={item.isVip}>
 *     <RecordAnswerWidget answer={record} />                           own recording, score
 *     <AnalyzeListenOriginalText text={…} audio={…} />                 what was heard, folded
 *     <AnalyzeSection title="答题分析："><ReadAnalyzeCircles … /></AnalyzeSection>
 *     <ReadMarkParagraph words={record.recordResult.words ?? []} />    words coloured by score
 *     {records.map(each => <AnalyzeAnswerQuestionItem … />)}           a sub-question with it all
 *     {questions.map(each => <AnalyzeChooseItem … />)}                 a choice question with it all
 *     {writes.map(each => <AnalyzeWriteItem … />)}                     a blank with it all
 *     <AnalyzeReferenceAnswer answers={record.recordTextList} />       "参考答案"
 *     <AnalyzeAnswer analyze={…} />                                    "答案解析"
 *     <TopicWidgetMainPoint content={…} />                             a text that was given
 *     <QuestionPicture name={…} />
 *     <ZoomPicture name={…} />                                         one that a tap enlarges
 *     <AudioPlayBlueRow title="…" audio={…} />                         any other sound
 *   </AnalysisSheet>
 *
 * Sounds and pictures are named as the question file names them. Colours that judge an answer are
 * `--ink-high`, `--ink-middle` and `--ink-low`.
 */
import type { ComponentProps, ReactNode } from 'react';
import css from './AnalysisSheet.module.css';
import { TopicTitleWidget } from './TopicTitleWidget';

interface Props extends ComponentProps<typeof TopicTitleWidget> {
  children?: ReactNode;
}

export const AnalysisSheet = ({ children, ...head }: Props) => (
  <article>
    <TopicTitleWidget {...head} />
    <div className={css.parts}>{children}</div>
  </article>
);

/** Some parts, or a text, under a heading. */
export const AnalyzeSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <section className={css.section}>
    <h3>{title}</h3>
    {children}
  </section>
);
