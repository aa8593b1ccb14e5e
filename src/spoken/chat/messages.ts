/** What was said in a conversation, with all that the server adds to it later. */
import { observable, observableRef } from 'mobx';
import type { EvaluateResult } from '@/speech';
import { PagedList } from '@/ui/PagedList';
import {
  type MessageRecord,
  messageContent,
  messageRecord,
  pageSize,
  requestMessages,
  type SentenceRecord,
} from '../api';

/** Something in English that can be heard, and read in Chinese. */
export class Sentence {
  readonly text: string;
  @observable accessor audioUrl: string;
  @observable accessor translation: string;
  /** Whether the student reads the translation too. */
  @observable accessor isTranslated = false;

  /** The id is that of the message, and `place` where the sentence stands in it: "hints.0." */
  constructor(
    readonly id: number,
    readonly place: string,
    { text, audioUrl, translation }: SentenceRecord,
  ) {
    this.text = text;
    this.audioUrl = audioUrl;
    this.translation = translation;
  }
}

interface Suggest {
  sentences: Sentence[];
  explain: string;
}

/** What the student or the coach has said. */
export class Message extends Sentence {
  readonly chatFrom: 'myself' | 'other';
  /** `loading` as long as the sentence is on its way, `failed` when it didn't arrive. */
  @observable accessor messageSendState: 'loading' | 'normal' | 'failed' = 'normal';
  /** The sentence is taken back, and on its way out. */
  @observable accessor isLeaving = false;
  /** Seconds. */
  @observable accessor audioDuration: number;
  /** What the student could answer; empty until it was asked for. */
  @observableRef accessor hints: readonly Sentence[] = [];
  @observableRef accessor suggest: Suggest | undefined;
  /** Whether the suggestion is on its way. */
  @observable accessor isImproving = false;
  /** Of a sentence that is only recorded so far there is none. */
  analysis: EvaluateResult | undefined;
  /** Where the student's own recording lies. */
  readonly recording: string;
  /** What comes with its translation must be understood at once. */
  readonly isSerious: boolean;
  readonly isOver: boolean;
  readonly helpline: string;
  /** What the talk is about from here on, if that has changed. */
  readonly title: string;

  /** The device may still have the recording. */
  constructor(
    { id, sendUid, content, isOver, helpline, title }: MessageRecord,
    recording = content.recordUrl,
  ) {
    super(id, '', content);
    this.chatFrom = sendUid > 0 ? 'myself' : 'other';
    this.isOver = isOver;
    this.helpline = helpline;
    this.title = title;
    this.isSerious = !!content.translation;
    this.isTranslated = this.isSerious;
    this.audioDuration = content.audioDuration;
    this.analysis = content.analysis;
    this.recording = recording;
    this.takeHints(content.hints);
    const { sentences, explain } = content.suggest;
    if (sentences.length || explain) this.takeSuggest(content.suggest);
  }

  takeHints(hints: readonly SentenceRecord[]): void {
    this.hints = this.sentencesOf('hints', hints);
  }

  takeSuggest({ sentences, explain }: MessageRecord['content']['suggest']): void {
    this.suggest = { sentences: this.sentencesOf('suggest.sentences', sentences), explain };
  }

  private sentencesOf(list: string, sentences: readonly SentenceRecord[]): Sentence[] {
    return sentences.map((each, at) => new Sentence(this.id, `${list}.${at}.`, each));
  }
}

/** The messages of a conversation from its beginning, `asc`, or from its newest one back, `desc`. */
export const messageList = (
  chatId: number,
  order: 'asc' | 'desc',
  owner: AbortSignal,
): PagedList<Message> =>
  new PagedList(
    {
      fetch: async (_, signal, before) => {
        const reply = await requestMessages(chatId, before.at(-1)?.id ?? 0, order, signal);
        return { ...reply, data: reply.data?.map((each) => new Message(each)) };
      },
      pageSize,
      keyOf: ({ id }) => id,
    },
    owner,
  );

/** The word of the student that the coach takes up in its latest message. */
export function praisedWord([latest, ...before]: readonly Message[]): string | undefined {
  const word = /“([^”]+)”/.exec(latest?.text ?? '')?.[1];
  const isIn = ({ chatFrom, text }: Message) =>
    chatFrom === 'myself' && text.toLowerCase().includes(String(word).toLowerCase());
  return before.some(isIn) ? word : undefined;
}

/** What the student has just said, before the server has it. */
export const spokenNow = (analysis?: EvaluateResult, recording?: string): Message =>
  onItsWay(
    new Message(temporary({ sendUid: 1, content: messageContent.create({ analysis }) }), recording),
  );

/** What the coach is going to say. */
export const answerToCome = (): Message =>
  onItsWay(new Message(temporary({ content: messageContent.create() })));

const temporary = (values: Partial<MessageRecord>) => messageRecord.create({ id: -1, ...values });

function onItsWay(message: Message): Message {
  message.messageSendState = 'loading';
  return message;
}
