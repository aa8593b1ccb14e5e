import { observable } from 'mobx';
import { Statistics } from '@/base/Statistics';
import { nav } from '@/platform/nav';
import { promptPlayer } from '@/platform/player';
import { toast } from '@/ui/toast';
import { getContentField, messageContent, type SlowReply } from '../api';
import { playAudio } from '../playAudio';
import { ChatEvaluateSuggestPage } from './ChatEvaluateSuggestPage';
import type { Message, Sentence } from './messages';
import { untilFinished } from './untilFinished';

/** `on`: it is heard or read at the moment. */
export type AbilityState = 'off' | 'loading' | 'on';

/** What can be asked about a sentence, as the server names it. */
type Name = 'audio_url' | 'record_url' | 'translation' | 'hints';

const keyOf = ({ id, place }: Sentence, name: Name) => `${id} ${place}${name}`;
const timedOut = '加载超时，请重试';

/**
 * What a student can do with the sentences of a conversation. One thing is fetched at a time: who
 * asks for another no longer waits for the first.
 */
export class ChatAbilities {
  /** Whether the coach is heard without a tap. Not while the student listens to other sentences. */
  isAutoPlay = true;
  @observable private accessor fetched: string | undefined;
  private fetching = new AbortController();

  constructor(
    private readonly owner: AbortSignal,
    private readonly isRecording = () => false,
  ) {}

  stateOf(sentence: Sentence, name: Name): AbilityState {
    const key = keyOf(sentence, name);
    if (this.fetched === key) return 'loading';
    const isOn = name === 'translation' ? sentence.isTranslated : promptPlayer.playing === key;
    return isOn ? 'on' : 'off';
  }

  /** Shows the Chinese under a sentence, or hides it. */
  async translate(sentence: Sentence): Promise<void> {
    tell('翻译');
    if (this.stateOf(sentence, 'translation') === 'loading') return;
    this.cancel();
    if (!sentence.isTranslated && !sentence.translation) {
      const found = await this.fetch(sentence, 'translation');
      if (!found) return;
      sentence.translation = found.translation;
    }
    sentence.isTranslated = !sentence.isTranslated;
  }

  async readAloud(sentence: Sentence): Promise<void> {
    if (!this.mayPlay(sentence, 'audio_url')) return;
    if (!sentence.audioUrl) {
      promptPlayer.stop();
      const found = await this.fetch(sentence, 'audio_url');
      if (!found) return;
      sentence.audioUrl = found.audioUrl;
    }
    await this.play(sentence, 'audio_url', sentence.audioUrl);
  }

  /** The student's own voice. */
  async playRecording(message: Message): Promise<void> {
    if (!this.mayPlay(message, 'record_url')) return;
    await this.play(message, 'record_url', message.recording);
  }

  /** Gives whether the answers that the student could give are there. */
  async bringHints(message: Message): Promise<boolean> {
    tell('应答提示');
    if (this.stateOf(message, 'hints') === 'loading') return false;
    this.cancel();
    if (message.hints.length) return true;
    const found = await this.fetch(message, 'hints');
    if (found) message.takeHints(found.hints);
    return found !== undefined;
  }

  /** Tells how a sentence of the student was said, and how it could be better. */
  openSuggest(message: Message): void {
    tell('提升建议');
    this.cancel();
    const sheet = nav.open(<ChatEvaluateSuggestPage message={message} abilities={this} />, {
      layer: 'sheet',
      barrier: 'var(--barrier)',
      barrierCloses: true,
    });
    void this.improve(message, sheet.signal);
    void sheet.result.then(() => this.dismiss());
  }

  /** Who listens to the sentence meanwhile gets the suggestion all the same. */
  async improve(message: Message, signal: AbortSignal): Promise<void> {
    if (message.suggest?.sentences.length || message.suggest?.explain) return;
    message.isImproving = true;
    const finished = await untilFinished(
      (asking) => getContentField(message.id, 'suggest', asking),
      signal,
    );
    if (finished) message.takeSuggest((finished.content ?? messageContent.create()).suggest);
    else if (!signal.aborted) toast(timedOut);
    message.isImproving = false;
  }

  /** Reads aloud in a panel over the conversation: the coach waits until it is closed. */
  readAloudInPanel(sentence: Sentence): Promise<void> {
    this.isAutoPlay = false;
    return this.readAloud(sentence);
  }

  playRecordingInPanel(message: Message): Promise<void> {
    this.isAutoPlay = false;
    return this.playRecording(message);
  }

  /** A panel over the conversation is closed: what was begun in it ends. */
  dismiss(): void {
    this.cancel();
    if (!this.isAutoPlay) promptPlayer.stop();
    this.isAutoPlay = true;
  }

  /** What was asked of these messages ends. */
  drop(messages: readonly Message[]): void {
    const isTheirs = (key = '') => messages.some(({ id }) => key.startsWith(`${id} `));
    if (isTheirs(this.fetched)) this.cancel();
    if (isTheirs(promptPlayer.playing)) promptPlayer.stop();
  }

  /** Nothing that was asked for is waited for any more. */
  cancel(): void {
    this.fetching.abort();
    this.fetched = undefined;
  }

  private mayPlay(sentence: Sentence, name: Name): boolean {
    if (this.isRecording()) {
      toast('当前正在录音中');
      return false;
    }
    if (this.stateOf(sentence, name) !== 'off') return false;
    this.cancel();
    return true;
  }

  private async play(sentence: Sentence, name: Name, source: string): Promise<void> {
    await playAudio(source, { key: keyOf(sentence, name), signal: this.owner });
  }

  private async fetch(sentence: Sentence, name: Name): Promise<SlowReply['content']> {
    const fetching = new AbortController();
    this.fetching = fetching;
    this.fetched = keyOf(sentence, name);
    const signal = AbortSignal.any([this.owner, fetching.signal]);
    const finished = await untilFinished(
      (asking) => getContentField(sentence.id, sentence.place + name, asking),
      signal,
    );
    if (signal.aborted) return undefined;
    this.fetched = undefined;
    if (!finished?.content) toast(timedOut);
    return finished?.content;
  }
}

const tell = (type: string) => Statistics.onEvent('stu_spoken_chat_ability', { type });
