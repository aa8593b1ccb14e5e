/** An essay's correction as the server sends it. What isn't worked out yet is missing. */
import {
  field,
  list,
  listOf,
  maybe,
  type RecordOf,
  reading,
  record,
  text,
  unlessEmpty,
} from '@/base/codec';
import { debugLog } from '@/base/debugLog';
import { textForm } from '../questionFields';

/** Points and full marks, each as a text. */
const grading = record({
  score: text('score', ''),
  totalScore: text('total_score', ''),
  languageScore: text('language_score', ''),
  languageTotalScore: text('language_total_score', ''),
  descriptionScore: text('description_score', ''),
  descriptionTotalScore: text('description_total_score', ''),
  structureScore: text('structure_score', ''),
  structureTotalScore: text('structure_total_score', ''),
});
export type WritingGradingModel = RecordOf<typeof grading>;

const polish = record({ optArticle: text('opt_article', '') });

const rewriteItem = record({ original: text('original', ''), revised: text('revised', '') });

const contentReview = record({
  content: maybe(text('content')),
  grammar: maybe(text('grammar')),
  structure: maybe(text('structure')),
  overallEvaluation: maybe(text('overall_evaluation')),
});

const offTopicAnalysis = record({
  isOffTopic: field(
    'is_off_topic',
    reading((value) => value === true),
    false,
  ),
  analysis: textForm('analysis'),
});

const errorAnalysis = record({
  originalSentence: text('original_sentence', ''),
  errors: list(
    'errors',
    record({
      errorType: text('error_type', ''),
      /** The wrong words as they stand in the sentence, if the server names them. */
      original: text('original', ''),
      reason: text('reason', ''),
      correction: text('correction', ''),
    }),
    [],
  ),
});
export type ErrorAnalysis = RecordOf<typeof errorAnalysis>;

const vocabularyAnalysis = record({
  originalSentence: text('original_sentence', ''),
  /** Why there is a better wording. */
  optimization: text('optimization', ''),
  correction: text('correction', ''),
});

const analysis = record({
  contentReview: maybe(field('content_review', contentReview)),
  offTopicAnalysis: field('off_topic_analysis', unlessEmpty(offTopicAnalysis), undefined),
  grammarErrorAnalysis: list('grammar_error_analysis', errorAnalysis, []),
  structureErrorAnalysis: list('structure_error_analysis', errorAnalysis, []),
  vocabularyAnalysis: list('vocabulary_analysis', vocabularyAnalysis, []),
});
export type WritingAnalysisModel = RecordOf<typeof analysis>;

export const writingAiAnalyzeModel = record({
  grading: field('grading', unlessEmpty(grading), undefined),
  /** The whole essay in a better version. */
  polish: field('polish', unlessEmpty(polish), undefined),
  /** Single sentences in a better version. */
  rewrite: field('rewrite', unlessEmpty(listOf(rewriteItem)), undefined),
  analysis: field('analysis', unlessEmpty(analysis), undefined),
});
export type WritingAiAnalyzeModel = RecordOf<typeof writingAiAnalyzeModel>;

/** The correction that comes with a judged answer; one that can't be read leaves the essay alone. */
export function correctionIn(value: unknown): WritingAiAnalyzeModel | undefined {
  try {
    return unlessEmpty(writingAiAnalyzeModel).read(value, 'ai_analysis');
  } catch (error) {
    debugLog(error, 'warning');
    return undefined;
  }
}

/** What an essay was to be about. */
export interface WritingTask {
  /** HTML. */
  questionText: string;
  imgList: readonly string[];
}

/** An essay and its correction. */
export interface WritingModel {
  content: string;
  result?: WritingAiAnalyzeModel;
  /** Nothing for an essay that answers no question. */
  task?: WritingTask;
  /** How others have done it. */
  corrects?: readonly string[];
}
