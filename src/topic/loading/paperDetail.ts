import {
  anything,
  type Codec,
  field,
  int,
  isMap,
  list,
  map,
  maybe,
  type RecordOf,
  record,
  text,
} from '@/base/codec';
import { type QuestionEntry, questionEntry } from '../types/common/questionFile';

const entries: Codec<Record<string, QuestionEntry>> = {
  read: (value, path = '') =>
    isMap(value)
      ? Object.fromEntries(
          Object.entries(value).map(([id, each]) => [
            id,
            questionEntry.read(each, `${path}.${id}`),
          ]),
        )
      : {},
  write: anything.write,
};

/** What the server says of a paper: its pack, the order of its questions, and their numbering. */
export const paperDetail = record({
  exam: maybe(
    field(
      'exam',
      record({
        id: int('id', 0),
        packUrl: text('pack_url', ''),
        packUrlMd5: text('pack_url_md5', ''),
        key: text('key', ''),
      }),
    ),
  ),
  orderDetail: list(
    'order_detail',
    record({ biz: text('biz'), id: int('id'), file: text('file', '') }),
    [],
  ),
  quesList: field('ques_list', entries, {}),
  /** A drill brings its questions along instead of a pack. */
  quesDetail: maybe(field('ques_detail', map)),
});
export type PaperDetail = RecordOf<typeof paperDetail>;
