/** The requests of conversations, and what they give. */
import {
  field,
  flag,
  int,
  list,
  maybe,
  oneOf,
  type RecordOf,
  record,
  rowsInside,
  text,
} from '@/base/codec';
import { api } from '@/base/http/api';
import type { ChatType } from '@/base/spokenTool';
import { type EvaluateResult, evaluateResult, submittedResult } from '@/speech';

const codes: Record<ChatType, number> = { unit: 1, freedom: 2, topic: 3 };

/** The kinds of conversation by their names. */
export const chatLabels: Record<ChatType, string> = {
  unit: '单元主题对话',
  freedom: '自由对话',
  topic: '课标话题对话',
};

/** What a conversation is about, and how it went so far. */
const summary = {
  id: int('id', 0),
  chatType: field('chat_type', oneOf(codes), 'freedom'),
  unit: maybe(field('unit', record({ id: int('id'), name: text('name') }))),
  topic: maybe(
    field(
      'topic',
      record({ id: int('id'), tagName: text('tag_name', ''), topicName: text('topic_name', '') }),
    ),
  ),
  /** The average score of the pronunciation, out of 100. */
  avgScore: text('avg_score', '0'),
  /** Words a minute. */
  speakSpeed: int('speak_speed', 0),
  round: int('round', 0),
};
const chatSummary = record(summary);
export type ChatSummary = RecordOf<typeof chatSummary>;

/** The unit or the topic that a conversation is about; nothing for a free one. */
export const subjectOf = ({ chatType, unit, topic }: ChatSummary): string =>
  ({
    unit: unit?.name ?? '',
    topic: topic ? `${topic.tagName} ${topic.topicName}` : '',
    freedom: '',
  })[chatType];

const speaker = record({ nickname: text('nickname'), avatar: text('avatar') });
export type Speaker = RecordOf<typeof speaker>;

const chat = record({
  ...summary,
  /** 2 once the conversation takes no further turns. */
  status: int('status', 0),
  /** How many turns the student still has. */
  usableRound: int('usable_round', 0),
  /** What the talk has come to, if that isn't what it began with. */
  title: text('title', ''),
  /** The coach. */
  voice: field('voice', speaker),
  studentInfo: field('student_info', speaker),
});
export type Chat = RecordOf<typeof chat>;

/** A sentence that the server reads aloud and translates when it is asked to. */
const sentenceRecord = record({
  text: text('text'),
  audioUrl: text('audio_url', ''),
  translation: text('translation', ''),
});
export type SentenceRecord = RecordOf<typeof sentenceRecord>;

/** How the student could have said it better. */
const suggest = record({
  sentences: list('sentences', sentenceRecord, []),
  explain: text('explain', ''),
});

export const messageContent = record({
  /** What the coach said, or what was understood of the student. */
  text: text('text', ''),
  audioUrl: text('audio_url', ''),
  /** Seconds. */
  audioDuration: int('audio_duration', 0),
  translation: text('translation', ''),
  /** What the student could say next. */
  hints: list('hints', sentenceRecord, []),
  suggest: field('suggest', suggest, suggest.create()),
  analysis: maybe(field('analysis', evaluateResult)),
  /** The student's own recording. */
  recordUrl: text('record_url', ''),
});

export const messageRecord = record({
  id: int('id'),
  /** 0 for what the coach says. */
  sendUid: int('send_uid', 0),
  content: field('content', messageContent),
  /** It was the last goodbye: nothing follows. */
  isOver: flag('is_over', false),
  /** The student may be in danger: this number helps. */
  helpline: text('helpline', ''),
  /** What the talk is about from here on. */
  title: text('title', ''),
});
export type MessageRecord = RecordOf<typeof messageRecord>;

/** What the server may need some time for. */
const slowReply = record({
  isFinish: flag('is_finish'),
  /** Holds the field that was asked for. */
  content: maybe(field('content', messageContent)),
  /** What the coach says, the latest first. */
  list: list('list', messageRecord, []),
});
export type SlowReply = RecordOf<typeof slowReply>;

const chatHistoryItem = record({
  ...summary,
  /** Both in seconds, the first one since 1970. */
  finishTime: int('finish_time', 0),
  duration: int('duration', 0),
});
export type ChatHistoryItem = RecordOf<typeof chatHistoryItem>;

export const pageSize = 20;

/** Begins a conversation about a unit or a topic; a free one is about nothing, 0. */
export const createChat = (contentId: number, chatType: ChatType, signal: AbortSignal) =>
  api.post(
    '/stu/chat/start',
    { content_id: contentId, content_type: codes[chatType] },
    record({ id: int('id', 0) }),
    { signal },
  );

export const requestChat = (id: number, signal: AbortSignal) =>
  api.get('/stu/chat/get', { id }, chat, { signal });

/** A page of messages that goes on after `lastId`; 0 asks for the first one. */
export const requestMessages = (
  chatId: number,
  lastId: number,
  order: 'asc' | 'desc',
  signal: AbortSignal,
) =>
  api.get(
    '/stu/chatRecord/list',
    { chat_id: chatId, last_id: lastId, order_sort: order, page_size: pageSize },
    rowsInside(messageRecord),
    { signal },
  );

/** With a `recordId` the sentence takes the place of that one. */
export const sendMessage = (chatId: number, analysis: EvaluateResult, recordId?: number) =>
  api.postJson(
    '/stu/chatRecord/create',
    {
      chat_id: chatId,
      text: analysis.refText[0],
      record_url: analysis.audioUrl,
      analysis: submittedResult(analysis),
      audio_duration: Math.ceil(analysis.waveTime / 1000),
      record_id: recordId,
      sureness: surenessOf(analysis),
    },
    messageRecord,
  );

/** How sure it is that the student said this, from 0 to 1. Only the app's own engine tells. */
function surenessOf({ origin }: EvaluateResult): number | undefined {
  try {
    return JSON.parse(origin ?? '').sureness;
  } catch {
    return undefined;
  }
}

/** What the coach answers to a message; 0 asks for the first word. */
export const getReply = (chatId: number, recordId: number, signal: AbortSignal) =>
  api.post('/stu/chatRecord/getReply', { chat_id: chatId, record_id: recordId }, slowReply, {
    signal,
  });

/** A part of a message that the server makes when it is asked for. */
export const getContentField = (recordId: number, name: string, signal: AbortSignal) =>
  api.get('/stu/chatRecord/getContentField', { field: name, record_id: recordId }, slowReply, {
    signal,
  });

export const requestChatHistoryList = (page: number, signal: AbortSignal) =>
  api.get('/stu/chat/history', { page, limit: pageSize }, rowsInside(chatHistoryItem), { signal });

/** What students choose for themselves: their coach, and the book whose units they talk about. */
export const saveSetting = (key: 'stu_chat_voice' | 'stu_chat_book', value: number) =>
  api.post('/uc/account/setsetting', { key, value });
