/** What there is to talk about: the units of a textbook, and topics by their tags. */
import { type Codec, flag, int, listOf, type RecordOf, record, text } from '@/base/codec';
import { api } from '@/base/http/api';
import { pageSize } from '../api';

const talk = {
  /** That of the unit or the topic. */
  id: int('id', 0),
  /** The address of its picture. */
  pic: text('pic', ''),
  /** The conversation that goes on; 0 while there is none. */
  chatId: int('chat_id', 0),
  /** Nothing was talked about since. */
  lastRound: flag('last_round', false),
};

export const unitItem = record({
  ...talk,
  name: text('name', ''),
  topic: text('topic', ''),
  bookId: int('book_id', 0),
});
export type UnitItem = RecordOf<typeof unitItem>;

export const topicItem = record({ ...talk, name: text('topic_name', '') });
export type TopicItem = RecordOf<typeof topicItem>;

const tagItem = record({ id: int('id', 0), name: text('name', '') });
export type TagItem = RecordOf<typeof tagItem>;

const getPage = <T>(path: string, of: object, page: number, item: Codec<T>, signal: AbortSignal) =>
  api.get(path, { ...of, page, page_size: pageSize }, listOf(item), { signal });

/** Without a book, 0, the server takes the student's. */
export const getSpokenList = (bookId: number, page: number, signal: AbortSignal) =>
  getPage('/stu/category/getChatUnits', { book_id: bookId }, page, unitItem, signal);

export const getTopicTagsListData = (signal: AbortSignal) =>
  api.get('/stu/topicTag/list', {}, listOf(tagItem), { signal });

/** The topics of a tag. More than a page of them is never shown. */
export const getTopicListData = (tagId: number, signal: AbortSignal) =>
  getPage('/stu/chatTopic/search', { tag_id: tagId }, 1, topicItem, signal);
