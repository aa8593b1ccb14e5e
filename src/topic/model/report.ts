/** The answer sheet and the report of a paper. */
import { idsIn } from '@/answering/questionFields';
import { isScored, isSubmitted, part, reportFields } from '@/answering/results/parts';
import { type Codec, fail, int, list, maybe, type RecordOf, record, text } from '@/base/codec';

export const answerSheet = record({ answers: list('answers', part) });

const card = record({
  ...reportFields,
  // A short report is one of a paper that was handed in and scored.
  isSubmit: int('is_submit', 1),
  time: int('time', 0),
  score: text('score', ''),
  answers: list('answers', part),
  /** The score on another scale, for some papers. */
  convertScore: maybe(text('convert_score')),
  convertAllScore: maybe(text('convert_all_score')),
  correct: int('correct', 0),
  lost: int('lost', 0),
  error: int('error', 0),
  /** Under which ids a paper and a drill are loaded again for the analysis. */
  paperSubId: int('paper_sub_id', 0),
  quesSubIds: idsIn('ques_sub_ids'),
  collectionId: int('collection_id', -1),
});
export type ReportCard = RecordOf<typeof card>;

/** Only while a paper is being scored can it be without a score. */
export const reportCard: Codec<ReportCard> = {
  ...card,
  read(value, path) {
    const report = card.read(value, path);
    const isPending = !isSubmitted(report) || !isScored(report);
    return report.score || isPending ? report : fail(`${path}.score`, 'a score');
  },
};

const classRoomPart = record({
  name: text('name', ''),
  /** What it was taken from. */
  from: text('from', ''),
  score: text('score', '0'),
  allScore: text('all_score', '0'),
  /** 4 for what brings no points. */
  classType: int('class_type', 1),
  isSubmit: int('is_submit', 1),
});
export type ClassRoomPart = RecordOf<typeof classRoomPart>;

export const classRoomReport = record({ answers: list('answers', classRoomPart) });
