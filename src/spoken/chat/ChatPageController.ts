import { computed, observable, observableRef, reaction } from 'mobx';
import { isSuccess, type Reply } from '@/base/http/api';
import { toResultException } from '@/base/http/failures';
import { uploadFile } from '@/base/http/upload';
import { Statistics } from '@/base/Statistics';
import { spokenTool } from '@/base/spokenTool';
import { sleep } from '@/platform/abort';
import { files, getPreference, savePreference } from '@/platform/files';
import { lifeCycle } from '@/platform/lifeCycle';
import type { Route } from '@/platform/nav';
import { promptPlayer } from '@/platform/player';
import type { EvaluateResult } from '@/speech';
import { showCommonDialog } from '@/ui/CommonDialog';
import { Load } from '@/ui/Load';
import { PagedList } from '@/ui/PagedList';
import { toast } from '@/ui/toast';
import {
  type ChatInfo,
  type ChatMessage,
  chatLabels,
  getContentField,
  getReply,
  pageSize,
  requestChatInfo,
  requestChatList,
  sendMessage,
} from '../api';
import { openChatHistory } from '../history/ChatHistoryPage';
import { ChatAbilities } from './ChatAbilities';
import { answerToCome, ChatInfoItem, spokenNow } from './messages';
import { SpokenToolSpeech } from './SpokenToolSpeech';
import { untilFinished } from './untilFinished';

/** Whether the sentences are read, or only heard. The numbers are stored. */
export const chatModes = {
  autoToWord: { value: 1, label: '自动转文字' },
  onlyAudio: { value: 2, label: '仅语音对话' },
};
export type ChatMode = keyof typeof chatModes;

const archived = 2;
const slideOut = 350;

/**
 * One conversation. A turn is the student's sentence, sent once it is scored, and the coach's answer
 * to it; the student speaks again when that is there.
 */
export class ChatPageController {
  readonly load: Load<ChatInfo>;
  /** What was said, the newest first. */
  readonly messages: PagedList<ChatInfoItem>;
  readonly speech: SpokenToolSpeech;
  readonly abilities: ChatAbilities;
  @observable accessor chatMode: ChatMode =
    getPreference('chatMode', 1) === chatModes.onlyAudio.value ? 'onlyAudio' : 'autoToWord';
  /** A conversation that is already under way first asks whether it goes on. */
  @observable accessor showRecordBar = false;
  /** The message of the coach that the student gets help with. */
  @observableRef accessor answerTipItem: ChatInfoItem | undefined;
  /** The newest turn can be taken back once. */
  @observable accessor canRevert = true;
  private readonly chatId: number;
  private usableRound = 0;
  /** The stored sentence that the next one takes the place of. */
  private revertRecordId: number | undefined;
  /** Ends when the turn is taken back. */
  private turn = new AbortController();

  constructor(private readonly route: Route) {
    // A jump from the server may lack it.
    this.chatId = (route.args as { chatId?: number } | undefined)?.chatId ?? 0;
    this.speech = new SpokenToolSpeech(route);
    this.abilities = new ChatAbilities(route.signal, () => this.speech.recordStatus !== 'original');
    this.messages = new PagedList(
      {
        fetch: async (_, signal, before) => {
          const reply = await requestChatList(this.chatId, before.at(-1)?.id ?? 0, 'desc', signal);
          return { ...reply, data: reply.data?.map((each) => new ChatInfoItem(each)) };
        },
        pageSize,
        keyOf: ({ id }) => id,
      },
      route.signal,
    );
    this.load = new Load((signal) => this.fetch(signal), route.signal);
    reaction(
      () => this.load.data,
      (chat) => {
        if (chat) void this.begin(chat);
      },
      { signal: route.signal },
    );
    void this.load.start();
  }

  /** All that is on the page, the newest first: also what is being understood right now. */
  @computed get chatInfo(): readonly ChatInfoItem[] {
    const said = this.messages.items ?? [];
    return this.speech.isEvaluating ? [spokenNow(), ...said] : said;
  }

  changeChatMode(mode: ChatMode): void {
    const { value, label } = chatModes[mode];
    this.chatMode = mode;
    void savePreference('chatMode', value);
    Statistics.onEvent('stu_spoken_chat_mode_change', { type: label });
  }

  async handleContinueChat(): Promise<void> {
    Statistics.onEvent('stu_spoken_chat_detail_click', { type: '继续对话' });
    this.showRecordBar = true;
    await this.goOn();
  }

  async handleRestartChat(): Promise<void> {
    Statistics.onEvent('stu_spoken_chat_detail_click', { type: '重新开启' });
    if (await this.createNewChat()) toast('即将开始新对话，已结束对话可去历史中查看');
  }

  /** The student taps the record button: a sentence is spoken, scored and sent. */
  async startRecord(): Promise<void> {
    this.abilities.cancel();
    promptPlayer.stop();
    const [coach] = this.chatInfo;
    if (coach?.chatFrom !== 'other' || coach.messageSendState !== 'normal') {
      toast('需教练回复后才可继续录音');
      return;
    }
    if (this.load.data?.status === archived) {
      await this.talkAboutEnd('本次对话已归档', '啊哦～本次对话已归档至历史，无法继续对话');
      return;
    }
    if (this.usableRound <= 0) {
      await this.talkAboutEnd(
        '彩蛋在此！',
        '哇~恭喜你已触达对话轮数天花板！\n对话将被归档，再去重开一轮继续练吧',
      );
      return;
    }
    if (!(await this.speech.startBefore())) return;
    const spoken = await this.speech.recordAndEvaluate(coach.hints.map(({ text }) => text));
    if (!spoken) return;
    const { result, path } = spoken;
    const [text = '***'] = result.refText;
    if (result.tipId === '90002' || text === '***') {
      const isSilent = result.tipId === '90002' || this.speech.understanding === 'ready';
      toast(isSilent ? '未检测到语音' : '没听懂，现在只听得懂提示里的句子');
      return;
    }
    if (result.tipId === '90006') toast('为了保证对话效果，请尽量使用英语沟通');
    this.canRevert = true;
    this.usableRound -= 1;
    this.dismissTipWidget();
    const message = spokenNow(result, path);
    this.put(message);
    await this.sendMessageAgain(message);
  }

  /** What didn't arrive is sent, or waited for, once more. */
  async sendAgain(message: ChatInfoItem): Promise<void> {
    if (message.messageSendState !== 'failed') return;
    if (message.chatFrom === 'other') await this.bringAnswer(message);
    else await this.sendMessageAgain(message);
  }

  /** Takes the newest turn back: the student answers the same question once more. */
  async revert(): Promise<void> {
    if (this.speech.recordStatus !== 'original') {
      toast('当前正在录音中');
      return;
    }
    const said = this.chatInfo;
    const turn = said.slice(0, said.findIndex(({ chatFrom }) => chatFrom === 'myself') + 1);
    const sentence = turn.at(-1);
    if (!sentence || !this.canRevert) return;
    this.canRevert = false;
    this.usableRound += 1;
    this.turn.abort();
    // What never arrived takes no place: the next one still belongs in that of an earlier take.
    if (sentence.id > 0) this.revertRecordId = sentence.id;
    this.abilities.drop(turn);
    for (const message of turn) message.isLeaving = true;
    await sleep(slideOut);
    this.messages.items = this.messages.items?.filter((message) => !turn.includes(message));
  }

  async openAnswerTip(message: ChatInfoItem): Promise<void> {
    if (await this.abilities.bringHints(message)) this.answerTipItem = message;
  }

  dismissTipWidget(): void {
    this.answerTipItem = undefined;
    this.abilities.dismiss();
  }

  private async begin({ chatType }: ChatInfo): Promise<void> {
    const [newest, ...older] = this.chatInfo;
    this.showRecordBar = !older.length;
    Statistics.onEvent('stu_spoken_chat_detail', {
      from: chatLabels[chatType],
      history: this.showRecordBar ? '无记录' : '有记录',
    });
    if (this.showRecordBar) await this.goOn();
    // The coach was interrupted. Whoever goes on with the conversation hears it then.
    else if (newest?.chatFrom === 'other' && !newest.audioUrl) this.messages.items = older;
  }

  private async fetch(signal: AbortSignal): Promise<Reply<ChatInfo>> {
    const reply = await requestChatInfo(this.chatId, signal);
    if (!isSuccess(reply)) return reply;
    this.usableRound = reply.data.usableRound;
    await this.messages.refresh();
    if (this.messages.state !== 'failed') return reply;
    return { code: -1, msg: this.messages.msg || '加载失败' };
  }

  private async sendMessageAgain(message: ChatInfoItem): Promise<void> {
    const { analysis, recording } = message;
    if (!analysis) return;
    this.abilities.cancel();
    message.messageSendState = 'loading';
    const reply = await this.deliver(analysis, recording);
    if (this.route.signal.aborted) return;
    if (!isSuccess(reply)) {
      message.messageSendState = 'failed';
      toast(reply.msg);
      return;
    }
    this.revertRecordId = undefined;
    const isKept = files.isFile(recording);
    this.exchange(message, [new ChatInfoItem(reply.data, isKept ? recording : undefined)]);
    await this.goOn();
  }

  /** The recording has its address before it is sent, as a rule. */
  private async deliver(analysis: EvaluateResult, path: string): Promise<Reply<ChatMessage>> {
    try {
      analysis.audioUrl ||= await uploadFile(path);
    } catch (error) {
      return { code: -1, msg: toResultException(error).errorMsg };
    }
    return sendMessage(this.chatId, analysis, this.revertRecordId);
  }

  /** Sees the coach's part of the turn through; then it is the student's. */
  private async goOn(): Promise<void> {
    const [newest] = this.chatInfo;
    if (newest?.chatFrom === 'other') {
      await this.bringVoice(newest, this.beginTurn());
      return;
    }
    const answer = answerToCome();
    this.put(answer);
    await this.bringAnswer(answer);
  }

  private async bringAnswer(awaited: ChatInfoItem): Promise<void> {
    const signal = this.beginTurn();
    awaited.messageSendState = 'loading';
    const sentence = this.chatInfo[1]?.id ?? 0;
    const finished = await untilFinished(
      (asking) => getReply(this.chatId, sentence, asking),
      signal,
    );
    if (signal.aborted) return;
    const answer = finished?.list.map((each) => new ChatInfoItem(each)) ?? [];
    const [newest] = answer;
    if (newest) {
      this.exchange(awaited, answer);
      await this.bringVoice(newest, signal);
    } else awaited.messageSendState = 'failed';
  }

  private async bringVoice(message: ChatInfoItem, signal: AbortSignal): Promise<void> {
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
  private async expectAnswer(message: ChatInfoItem, signal: AbortSignal): Promise<void> {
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
    return AbortSignal.any([this.route.signal, this.turn.signal]);
  }

  private put(message: ChatInfoItem): void {
    this.messages.items = [message, ...(this.messages.items ?? [])];
  }

  private exchange(old: ChatInfoItem, messages: ChatInfoItem[]): void {
    this.messages.items = this.messages.items?.flatMap((each) => (each === old ? messages : each));
  }

  private async talkAboutEnd(title: string, text: string): Promise<void> {
    const choice = await showCommonDialog(
      {
        title,
        content: text,
        confirmContent: '再来一次',
        cancelContent: '前往历史',
        showClose: true,
      },
      this.route.signal,
    );
    if (choice === 'confirm') await this.createNewChat();
    if (choice === 'cancel') openChatHistory(this.route);
  }

  /** Begins another conversation about the same thing in the place of this one. */
  private async createNewChat(): Promise<boolean> {
    const { chatType = 'freedom', unit, topic } = this.load.data ?? {};
    const contentId = { unit: unit?.id, topic: topic?.id, freedom: 0 }[chatType] ?? 0;
    return spokenTool.goToChat({ chatId: 0, contentId, chatType, replaced: this.route });
  }
}
