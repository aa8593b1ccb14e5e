/*
 * Lists the findings of an analysis under grammar, structure and vocabulary, or a loading notice
 * while there is no analysis. Grammar and structure share one shape and go through `faultsIn`; a
 * vocabulary entry has a single correction with its explanation, so it is laid out in place. An
 * empty list is a finished result, not a pending one: `Sentences` then shows its `none` text.
 */
import { Fragment } from 'react';
import type { ErrorAnalysis, WritingAnalysisModel } from './correction';
import { AITip, AnalyzeItem, AnalyzeLoading, SentenceCell, Sentences } from './parts';

/** What could be better, sentence by sentence. */
export const DetailAnalyzeWidget = ({ analysis }: { analysis?: WritingAnalysisModel }) =>
  analysis ? (
    <>
      <AnalyzeItem title="语法错误分析：">
        <Sentences none="未发现语法错误～">{analysis.grammarErrorAnalysis.map(faultsIn)}</Sentences>
      </AnalyzeItem>
      <AnalyzeItem title="结构错误分析：">
        <Sentences none="未发现结构错误～">
          {analysis.structureErrorAnalysis.map(faultsIn)}
        </Sentences>
      </AnalyzeItem>
      <AnalyzeItem title="词汇分析：">
        <Sentences none="未发现词汇问题～">
          {analysis.vocabularyAnalysis.map(({ originalSentence, optimization, correction }) => (
            <>
              <SentenceCell label="原句：" text={originalSentence} />
              <SentenceCell label="优化说明：" text={optimization} />
              <SentenceCell label="修改后：" text={correction} look="mended" />
            </>
          ))}
        </Sentences>
      </AnalyzeItem>
      <AITip />
    </>
  ) : (
    <AnalyzeLoading />
  );

/**
 * One sentence may have several faults: it is shown once, followed by a pair of cells for each
 * fault. With no errors, only the sentence remains.
 */
const faultsIn = ({ originalSentence, errors }: ErrorAnalysis) => (
  <>
    <SentenceCell label="原句：" text={originalSentence} />
    {errors.map(({ errorType, reason, correction }, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they never move, and a fault may be there twice
      <Fragment key={at}>
        <SentenceCell label="错误：" text={`【${errorType}】，${reason}`} look="fault" />
        <SentenceCell label="修改后：" text={correction} look="mended" />
      </Fragment>
    ))}
  </>
);
