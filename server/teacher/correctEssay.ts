/** Corrects a student's essay as the app shows it: points, every sentence mended, and what to learn. */
import { type Essay, finest, readEssay, type Sentence } from './essay.ts';
import { expectedFor, type Level } from './expected.ts';
import { grade, type Marks, marksFor } from './grade.ts';
import { refusalOf } from './refusal.ts';
import { reviewOf } from './reviews.ts';
import { cutRunOn } from './runOn.ts';
import { topicOf } from './topic.ts';
import { upgrade } from './upgrades.ts';

interface Assignment {
  /** As a rule the one that the task is for. */
  level?: Level;
  /** As a rule those of the level. */
  marks?: number;
  /** What the student was asked to write, and how others have done it. */
  task?: string;
  models?: string[];
}

/** All scores are texts, as the app wants them. */
export interface Correction {
  grading: Record<string, string>;
  polish: { opt_article: string };
  /** The app takes an empty list for one that is still to come. */
  rewrite: { original: string; revised: string }[];
  analysis: {
    content_review: Record<'content' | 'grammar' | 'structure' | 'overall_evaluation', string>;
    off_topic_analysis?: { is_off_topic: boolean; analysis: string };
    grammar_error_analysis: Finding[];
    structure_error_analysis: Finding[];
    vocabulary_analysis: { original_sentence: string; optimization: string; correction: string }[];
  };
}

interface Finding {
  original_sentence: string;
  errors: { error_type: string; original?: string; reason: string; correction: string }[];
}

/** `known` are texts from which the student may have copied. */
export async function correctEssay(
  text: string,
  { level, marks: total, task = '', models = [] }: Assignment,
  known: string[],
): Promise<Correction> {
  const essay = await readEssay(text, [task, ...models, ...known]);
  const expected = expectedFor(task, level);
  const marks = marksFor(total ?? expected.marks);
  const refusal = refusalOf(text, essay);
  if (refusal) return refused(text, marks, refusal);

  const own = essay.sentences.filter(({ isCopied }) => !isCopied);
  const topic = topicOf(text, task, models);
  const points = grade(own, expected, marks);
  if (topic?.is_off_topic) points.content = Math.floor(points.content) / 2;
  const revisions = revise(essay.sentences);
  const rewrite = revisions.flatMap(({ sentence, text }) =>
    text === sentence.text ? [] : { original: sentence.text, revised: text },
  );
  return {
    grading: gradingOf(points, marks),
    polish: { opt_article: articleOf(essay, revisions) },
    rewrite: rewrite.length ? rewrite : [praise(own)],
    analysis: {
      content_review: {
        ...reviewOf(essay, own, totalOf(points) / totalOf(marks), expected.goal),
        ...(topic?.is_off_topic && {
          overall_evaluation: '这篇作文没有写题目要求的内容，下一步先看清题目，再动笔。',
        }),
      },
      off_topic_analysis: topic,
      grammar_error_analysis: own.flatMap(({ text, faults }) => {
        const errors = faults.map(({ kind, from, why, to }) => ({
          error_type: kind,
          original: from,
          reason: why,
          correction: to ?? '请查词典核对',
        }));
        return errors.length ? { original_sentence: text, errors } : [];
      }),
      structure_error_analysis: revisions.flatMap(({ sentence, cut }) =>
        cut ? { original_sentence: sentence.text, errors: [runOn(cut)] } : [],
      ),
      vocabulary_analysis: revisions.flatMap(({ sentence, better }) =>
        better
          ? {
              original_sentence: sentence.text,
              optimization: better.why,
              correction: better.text,
            }
          : [],
      ),
    },
  };
}

interface Revision {
  sentence: Sentence;
  /** A better wording. */
  better?: { text: string; why: string };
  /** Two sentences instead of one. */
  cut?: string;
  /** How the sentence reads at last. */
  text: string;
}

function revise(sentences: Sentence[]): Revision[] {
  const used = new Set<string>();
  return sentences.map((sentence) => {
    const { corrected, isCopied } = sentence;
    if (isCopied) return { sentence, text: corrected };
    // More new words than that nobody learns.
    const better = used.size < 4 ? upgrade(corrected, used) : undefined;
    const cut = cutRunOn(better?.text ?? corrected);
    return { sentence, better, cut, text: cut ?? better?.text ?? corrected };
  });
}

const runOn = (cut: string) => ({
  error_type: '两句连写',
  reason: '两个完整的句子之间只有逗号。可以分成两句，也可以用 and、but、so 连起来。',
  correction: cut,
});

/** The whole essay, better. */
function articleOf({ title }: Essay, revisions: Revision[]): string {
  const paragraphs: string[] = [];
  for (const { sentence, text } of revisions) {
    const before = paragraphs[sentence.paragraph];
    paragraphs[sentence.paragraph] = before ? `${before} ${text}` : text;
  }
  return [title, ...paragraphs].filter(Boolean).join('\n');
}

/** For an essay in which nothing has to change. */
function praise(own: Sentence[]) {
  const text = (finest(own) ?? own[0])?.text ?? '';
  return { original: text, revised: `${text}（这句写得很好，不用改。）` };
}

const gradingOf = (points: Marks, marks: Marks) => ({
  score: String(totalOf(points)),
  total_score: String(totalOf(marks)),
  language_score: String(points.language),
  language_total_score: String(marks.language),
  description_score: String(points.content),
  description_total_score: String(marks.content),
  structure_score: String(points.structure),
  structure_total_score: String(marks.structure),
});

const totalOf = ({ language, content, structure }: Marks) => language + content + structure;

/** What stands in the places of a correction when there is nothing to correct. */
function refused(text: string, marks: Marks, why: string): Correction {
  const nothing = '句子太少，暂时无法评价。';
  return {
    grading: gradingOf({ language: 0, content: 0, structure: 0 }, marks),
    polish: { opt_article: text },
    rewrite: [{ original: text, revised: '（没有改写，原因见“批改结果”。）' }],
    analysis: {
      content_review: {
        content: why,
        grammar: nothing,
        structure: nothing,
        overall_evaluation: why,
      },
      grammar_error_analysis: [],
      structure_error_analysis: [],
      vocabulary_analysis: [],
    },
  };
}
