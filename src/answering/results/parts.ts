/** The parts of a session as the answer sheet and the report list them. */
import {
  field,
  flag,
  int,
  listOf,
  maybe,
  type RecordOf,
  reading,
  record,
  text,
  type Values,
} from '@/base/codec';

/** One question of a part. */
export const itemAnswer = record({
  id: text('id', ''),
  /** The id of the question in the session that it belongs to. */
  modelId: int('model_id', 0),
  /** The number that the student sees. */
  showIndex: int('show_index'),
  score: text('score', '0'),
  allScore: text('all_score', '0'),
  /** Where it is in the session: its page, and its place on that page, both from 0. */
  pageId: int('page_id', 0),
  anchorIndex: int('anchor_index', 0),
});
export type ItemAnswer = RecordOf<typeof itemAnswer>;

/** The questions of a part. What is no list holds none. */
export const itemAnswers = field(
  'item_answers',
  reading((value, path) => (Array.isArray(value) ? listOf(itemAnswer).read(value, path) : [])),
  [],
);

/** The `finish_status` of what is scored. */
const scored = 2;
/** The `show_style` of parts that list their questions; the others are one bar. */
const asGrid = 1;

/** The film with the student's voice that belongs to a part. */
const film = record({
  imgUrl: text('img_url', ''),
  /** As the student reads it. */
  duration: text('duration', ''),
  /** The address of the film; empty when it couldn't be made. */
  composeVideo: text('compose_video', ''),
});

export const part = record({
  modelId: int('model_id', 0),
  index: text('index', ''),
  /** The heading of a section, on its first part. */
  title: text('title', ''),
  name: text('name'),
  score: text('score', '0'),
  allScore: text('all_score', '0'),
  itemAnswers,
  showStyle: int('show_style', 2),
  pageId: int('page_id', 0),
  /** The server's code of the type of question. */
  biz: text('biz', ''),
  finishStatus: int('finish_status', scored),
  compose: maybe(field('compose', film)),
});
export type Part = RecordOf<typeof part>;

export const isGrid = (part: Part) => part.showStyle === asGrid;
export const isScored = (entry: { finishStatus: number }) => entry.finishStatus === scored;

/** How well something went, as its colour tells. */
export type Mark = 'right' | 'lost' | 'wrong' | 'unscored';

export function markOf(entry: Part | ItemAnswer): Mark {
  if ('finishStatus' in entry && !isScored(entry)) return 'unscored';
  const score = Number.parseFloat(entry.score);
  const all = Number.parseFloat(entry.allScore);
  if (Number.isNaN(score + all)) return 'right';
  if (score <= 0) return 'wrong';
  return score === all ? 'right' : 'lost';
}

/** What both engines report of a submission, beside its parts. */
export const reportFields = {
  /** 1 for a submission; a homework that was never handed in has a report too. */
  isSubmit: int('is_submit'),
  score: text('score'),
  allScore: text('all_score'),
  /** Seconds. */
  time: int('time'),
  /** Whether a homework may be done again, and whether its analysis is published. */
  againState: flag('again_state', true),
  analyzeState: flag('analyze_state', true),
  finishStatus: int('finish_status', scored),
};
export type Report = Values<typeof reportFields> & {
  answers: Part[];
  /** The score on another scale, for some papers. */
  convertScore?: string;
  convertAllScore?: string;
};

export const isSubmitted = (report: Report) => report.isSubmit === 1;
