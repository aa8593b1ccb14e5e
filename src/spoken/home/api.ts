/** The requests of the tutor's home. */
import { field, flag, int, list, type RecordOf, record, rows, sparse, text } from '@/base/codec';
import { api } from '@/base/http/api';
import { topicItem, unitItem } from '../lists/api';

/**
 * An answer without these keys reads as chat 0 and no last round, the same as for a student who
 * has no such chat.
 */
const freedomChat = sparse({
  /** 0 while there is none. */
  chatId: int('chat_id', 0),
  lastRound: flag('last_round', false),
});

/** Without a coach the id is 0. */
const selectedCoach = sparse({ id: int('id', 0), avatar: text('avatar', '') });

/**
 * The two nested records fall back to what `create()` builds from their own defaults. A reader can
 * therefore compare `freedomChat.chatId` or `currentCoach.id` with 0 and needn't look for a
 * missing object first.
 */
const spokenStats = sparse({
  turnsToday: int('finish_chat_total', 0),
  turnsInAll: int('finish_chat_round', 0),
  /** Seconds. */
  chatTime: int('chat_time', 0),
  freedomChat: field('freedom_chat', freedomChat, freedomChat.create()),
  currentCoach: field('current_coach', selectedCoach, selectedCoach.create()),
});
export type SpokenStats = RecordOf<typeof spokenStats>;

const currentBook = sparse({
  id: int('id', 0),
  name: text('name', ''),
  grade: int('grade', 0),
  studySection: int('section', 0),
});

/**
 * The units have the shape that the full list of a book uses too, so one card can show both. A
 * missing book becomes one with id 0 and an empty name.
 */
const units = sparse({
  currentBook: field('current_book', currentBook, currentBook.create()),
  unitList: list('unit_list', unitItem, []),
});
export type Units = RecordOf<typeof units>;

const currentTag = sparse({ id: int('id', 0), tagName: text('tag_name', '') });

/**
 * `currentTopic` holds a tag, not a topic: its id is that of the tag to which the listed topics
 * belong.
 */
const topics = sparse({
  currentTopic: field('current_topic', currentTag, currentTag.create()),
  topicList: list('topic_list', topicItem, []),
});
export type Topics = RecordOf<typeof topics>;

/**
 * Here the id has no default, so a voice without one isn't quietly given 0, which stands for no
 * coach in `selectedCoach`.
 */
const voice = record({
  id: int('id'),
  nickname: text('nickname', ''),
  avatar: text('avatar', ''),
  /** Where the coach is heard. */
  introUrl: text('intro_url', ''),
});
export type Voice = RecordOf<typeof voice>;

export const getSpokenStatsData = (signal: AbortSignal) =>
  api.get('/stu/spoken/statsV1', {}, spokenStats, { signal });

export const getSpokenUnitListData = (signal: AbortSignal) =>
  api.get('/stu/spoken/unitStats', {}, units, { signal });

export const getSpokenTopicListData = (signal: AbortSignal) =>
  api.get('/stu/spoken/topicStats', {}, topics, { signal });

export const getVoiceList = (signal: AbortSignal) =>
  api.get('/stu/spoken/getVoiceList', {}, rows(voice), { signal });
