import { byId, int, text } from '@/answering/questionFields';
import { field, list, map, maybe, type RecordOf, record, sparse } from '@/base/codec';
import { questionEntry } from '../types/common/parse/questionFile';

/** What the server says of a paper: its pack, the order of its questions, and their numbering. */
export const paperDetail = record({
  exam: maybe(
    field(
      'exam',
      sparse({
        id: int('id', 0),
        packUrl: text('pack_url', ''),
        packUrlMd5: text('pack_url_md5', ''),
        key: text('key', ''),
      }),
    ),
  ),
  orderDetail: list(
    'order_detail',
    sparse({ biz: text('biz'), id: int('id'), file: text('file', '') }),
    [],
  ),
  quesList: byId('ques_list', questionEntry),
  /** A drill brings its questions along instead of a pack. */
  quesDetail: maybe(field('ques_detail', map)),
});
export type PaperDetail = RecordOf<typeof paperDetail>;
