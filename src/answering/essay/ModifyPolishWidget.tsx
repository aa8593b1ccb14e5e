/*
 * Shows the rewritten sentences and the polished essay, which can arrive independently, so each
 * section has its own loading notice.
 */
import type { WritingAiAnalyzeModel } from './correction';
import { AITip, AnalyzeItem, AnalyzeLoading, SentenceCell, Sentences } from './parts';

/** Better versions of single sentences, and of the whole essay. */
export const ModifyPolishWidget = ({ result }: { result?: WritingAiAnalyzeModel }) => {
  // The empty object stands in for a missing result, which leaves both parts undefined and both
  // sections loading.
  const { rewrite, polish } = result ?? {};
  // The AI tip appears as soon as one of the two parts is there.
  return (
    <>
      <AnalyzeItem title="逐句改写：">
        {rewrite ? (
          <Sentences none="未发现需要改写的~">
            {rewrite.map(({ original, revised }) => (
              <>
                <SentenceCell label="原句：" text={original} />
                <SentenceCell label="改写后：" text={revised} look="mended" />
              </>
            ))}
          </Sentences>
        ) : (
          <AnalyzeLoading />
        )}
      </AnalyzeItem>
      <AnalyzeItem title="整篇润色：">
        {polish ? polish.optArticle : <AnalyzeLoading />}
      </AnalyzeItem>
      {(rewrite ?? polish) && <AITip />}
    </>
  );
};
