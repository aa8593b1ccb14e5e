import { observable } from 'mobx';
import { isSuccess, type Reply } from '@/base/http/api';
import { toResultException } from '@/base/http/failures';
import { hasArrived, uploadFile } from '@/base/http/upload';
import { sleep } from '@/platform/abort';
import { files } from '@/platform/files';
import { lifeCycle } from '@/platform/lifeCycle';
import type { EvaluateResult } from '@/speech';
import type { PagedList } from '@/ui/PagedList';
import { getContentField, getReply, type MessageRecord, sendMessage } from '../api';
import type { ChatAbilities } from './ChatAbilities';
import { answerToCome, Message, messageList, spokenNow } from './messages';
import { findUnsent, forgetUnsent, keepUnsent } from './unsent';
import { untilFinished } from './untilFinished';

const slideOut = 350;

/** Scores a recording. Gives nothing when there is no sentence in it; the student has read why. */
type Understand = (recording: string) => Promise<EvaluateResult | undefined>;

/** What was said, and how it travels: a turn is the student's sentence and the coach's answer to it. */
export class Conversation {
  /** The newest first. */
  readonly messages: PagedList<Message>;
  /** The newest turn can be taken back once. */
  @observable accessor canRevert = true;
  /** How many turns are left. */
  @observable accessor usableRound = 0;
  /** The stored sentence that the next one takes the place of. */
  private revertRecordId: number | undefined;
  /** Ends when the turn is taken back. */
  private turn = new AbortController();

  constructor(
    private readonly chatId: number,
    private readonly abilities: ChatAbilities,
    private readonly understand: Understand,
    /** Tells the student why a sentence didn't arrive, and looks how the conversation stands. */
    private readonly explain: (refusal: Reply<unknown>) => Promise<void>,
    private readonly owner: AbortSignal,
  ) {
    this.messages = messageList(chatId, 'desc', owner);
  }

  /** What the coach thinks that the student will say. */
  get expected(): string[] {
    const coach = this.messages.items?.find(({ chatFrom }) => chatFrom === 'other');
    return coach?.hints.map(({ text }) => text) ?? [];
  }

  /** From now on the sentence outlives the page and the app, until it has arrived. */
  keep(recording: string, analysis?: EvaluateResult): Promise<boolean> {
    return keepUnsent(this.chatId, { recording, analysis, replacedId: this.revertRecordId });
  }

  /** The sentence isn't wanted any more. */
  forget(): void {
    void forgetUnsent(this.chatId);
  }

  /** Offers the sentence again that never arrived. */
  async takeUpUnsent(): Promise<void> {
    const unsent = await findUnsent(this.chatId);
    if (!unsent) return this.forget();
    this.canRevert = true;
    const { recording, analysis, replacedId } = unsent;
    const said = this.messages.items ?? [];
    // The server may have it, and only its reply was lost.
    if (analysis?.audioUrl && said.some((message) => message.recording === analysis.audioUrl)) {
      this.forget();
      return;
    }
    const last = said.findIndex(({ chatFrom }) => chatFrom === 'myself');
    const lastId = said[last]?.id ?? 0;
    // Nobody speaks before the coach has answered: what still waits for that was taken back.
    const isReplaced = last === 0 || lastId === replacedId;
    // Only the last sentence can be said anew, and the talk may have gone on elsewhere.
    this.revertRecordId = replacedId && replacedId >= lastId ? replacedId : undefined;
    // The server has counted the turn of the one that it takes the place of.
    if (!isReplaced) this.usableRound -= 1;
    const message = spokenNow(analysis, recording);
    message.messageSendState = 'failed';
    const before = isReplaced ? said.slice(last + 1) : said;
    this.messages.items = [message, ...before];
    // The sentence may still have to be understood.
    if (before[0]) void this.expectAnswer(before[0], this.owner);
  }

  /** Sends what the student has just said. */
  async say(message: Message): Promise<void> {
    this.canRevert = true;
    this.usableRound -= 1;
    this.put(message);
    await this.send(message);
  }

  /** What didn't arrive is sent, or waited for, once more. */
  async sendAgain(message: Message): Promise<void> {
    if (message.messageSendState !== 'failed') return;
    if (message.chatFrom === 'other') await this.bringAnswer(message);
    else await this.send(message, { isAgain: true });
  }

  /** Takes the newest turn back: the student answers the same question once more. */
  async revert(): Promise<void> {
    const said = this.messages.items ?? [];
    const turn = said.slice(0, said.findIndex(({ chatFrom }) => chatFrom === 'myself') + 1);
    const sentence = turn.at(-1);
    if (!sentence || !this.canRevert) return;
    this.canRevert = false;
    this.usableRound += 1;
    this.forget();
    this.turn.abort();
    // What never arrived takes no place: the next one still belongs in that of an earlier take.
    if (sentence.id > 0) this.revertRecordId = sentence.id;
    this.abilities.drop(turn);
    for (const message of turn) message.isLeaving = true;
    await sleep(slideOut);
    this.messages.items = this.messages.items?.filter((message) => !turn.includes(message));
  }

  /** Sees the coach's part of the turn through; then it is the student's. */
  async goOn(): Promise<void> {
    const newest = this.messages.items?.[0];
    if (newest?.messageSendState === 'failed') return this.sendAgain(newest);
    if (newest?.chatFrom === 'other') return this.bringVoice(newest, this.beginTurn());
    const answer = answerToCome();
    this.put(answer);
    await this.bringAnswer(answer);
  }

  private async send(message: Message, { isAgain = false } = {}): Promise<void> {
    const { recording } = message;
    this.abilities.cancel();
    message.messageSendState = 'loading';
    const reply = await this.deliver(message, isAgain);
    if (this.owner.aborted) return;
    if (!reply) {
      await this.revert();
      return;
    }
    if (!isSuccess(reply)) {
      await this.explain(reply);
      message.messageSendState = 'failed';
      return;
    }
    this.revertRecordId = undefined;
    this.forget();
    const isKept = files.isFile(recording);
    this.exchange(message, [new Message(reply.data, isKept ? recording : undefined)]);
    await this.goOn();
  }

  private async deliver(
    message: Message,
    isAgain: boolean,
  ): Promise<Reply<MessageRecord> | undefined> {
    const { recording } = message;
    try {
      message.analysis ??= await this.understand(recording);
      const { analysis } = message;
      if (!analysis) return undefined;
      // As a rule, the recording has its address by now.
      analysis.audioUrl ||= await uploadFile(recording);
      // What kept the sentence back may have kept its recording back, too. It counts without one.
      if (isAgain && !(await hasArrived(analysis.audioUrl))) {
        analysis.audioUrl = await uploadFile(recording).catch(() => analysis.audioUrl);
      }
      // The next page offers the sentence again, and the student may take it back there.
      this.owner.throwIfAborted();
      await this.keep(recording, analysis);
      return await sendMessage(this.chatId, analysis, this.revertRecordId);
    } catch (error) {
      return { code: -1, msg: toResultException(error).errorMsg };
    }
  }

  private async bringAnswer(awaited: Message): Promise<void> {
    const signal = this.beginTurn();
    awaited.messageSendState = 'loading';
    const sentence = this.messages.items?.[1]?.id ?? 0;
    const finished = await untilFinished(
      (asking) => getReply(this.chatId, sentence, asking),
      signal,
    );
    if (signal.aborted) return;
    const answer = finished?.list.map((each) => new Message(each)) ?? [];
    const [newest] = answer;
    if (newest) {
      this.exchange(awaited, answer);
      await this.bringVoice(newest, signal);
    } else awaited.messageSendState = 'failed';
  }

  private async bringVoice(message: Message, signal: AbortSignal): Promise<void> {
    if (!message.audioUrl) {
      message.messageSendState = 'loading';
      const finished = await untilFinished(
        (asking) => getContentField(message.id, 'audio_url', asking),
        signal,
      );
      if (signal.aborted) return;
      if (!finished) {
        message.messageSendState = 'failed';
        return;
      }
      message.audioUrl = finished.content?.audioUrl ?? '';
      message.audioDuration = finished.content?.audioDuration ?? 0;
    }
    message.messageSendState = 'normal';
    void this.expectAnswer(message, signal);
    // Nobody wants to hear it out of a pocket.
    if (this.abilities.isAutoPlay && lifeCycle.inFront) await this.abilities.readAloud(message);
  }

  /** What the student could say helps to understand what they do say: it is fetched while they listen. */
  private async expectAnswer(message: Message, signal: AbortSignal): Promise<void> {
    if (message.hints.length) return;
    const finished = await untilFinished(
      (asking) => getContentField(message.id, 'hints', asking),
      signal,
    );
    if (!message.hints.length) message.takeHints(finished?.content?.hints ?? []);
  }

  private beginTurn(): AbortSignal {
    this.turn.abort();
    this.turn = new AbortController();
    return AbortSignal.any([this.owner, this.turn.signal]);
  }

  private put(message: Message): void {
    this.messages.items = [message, ...(this.messages.items ?? [])];
  }

  private exchange(old: Message, messages: Message[]): void {
    this.messages.items = this.messages.items?.flatMap((each) => (each === old ? messages : each));
  }
}
