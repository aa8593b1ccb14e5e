import { computed, observable, observableRef, reaction } from 'mobx';
import { isSuccess, type Reply } from '@/base/http/api';
import { Statistics } from '@/base/Statistics';
import { type ChatType, spokenTool } from '@/base/spokenTool';
import { getPreference, savePreference } from '@/platform/files';
import type { Route } from '@/platform/nav';
import { promptPlayer } from '@/platform/player';
import { type EvaluateResult, isSilent } from '@/speech';
import { dictator } from '@/speech/dictation/Dictator';
import { showCommonDialog } from '@/ui/CommonDialog';
import { Load } from '@/ui/Load';
import { toast } from '@/ui/toast';
import { type Chat, chatLabels, requestChat, subjectOf } from '../api';
import { openChatHistory } from '../history/ChatHistoryPage';
import { recordingFolder } from '../recordingFolder';
import { ChatAbilities } from './ChatAbilities';
import { Conversation } from './Conversation';
import { type Message, spokenNow } from './messages';
import { SpokenToolSpeech } from './SpokenToolSpeech';

/** Whether the sentences are read, or only heard. The numbers are stored. */
export const chatModes = {
  autoToWord: { value: 1, label: '自动转文字' },
  onlyAudio: { value: 2, label: '仅语音对话' },
};
export type ChatMode = keyof typeof chatModes;

const archived = 2;

interface ChatArgs {
  /** A jump from the server may lack it. */
  chatId?: number;
  onBegin?: (chatId: number) => void;
}

/** The page of a conversation: the student speaks once the coach has answered. */
export class ChatPageController {
  readonly load: Load<Chat>;
  /** The conversation as the server counts it once it is over. */
  readonly result: Load<Chat>;
  readonly conversation: Conversation;
  readonly speech: SpokenToolSpeech;
  readonly abilities: ChatAbilities;
  @observable accessor chatMode: ChatMode =
    getPreference('chatMode', 1) === chatModes.onlyAudio.value ? 'onlyAudio' : 'autoToWord';
  /** A conversation that is already under way first asks whether it goes on. */
  @observable accessor showRecordBar = false;
  /** The message of the coach that the student gets help with. */
  @observableRef accessor answerTipItem: Message | undefined;
  private readonly args: ChatArgs;

  constructor(private readonly route: Route) {
    this.args = (route.args ?? {}) as ChatArgs;
    const { chatId = 0 } = this.args;
    const { signal } = route;
    this.speech = new SpokenToolSpeech(route);
    this.abilities = new ChatAbilities(signal, () => this.speech.recordStatus !== 'idle');
    this.conversation = new Conversation(
      chatId,
      this.abilities,
      (recording) => this.understand(recording),
      (refusal) => this.explain(refusal),
      signal,
    );
    this.load = new Load((loading) => this.open(chatId, loading), signal);
    this.result = new Load((loading) => requestChat(chatId, loading), signal);
    reaction(
      () => this.load.data?.chatType,
      (chatType) => {
        if (chatType) void this.begin(chatType);
      },
      { signal },
    );
    reaction(
      () => this.isOver,
      (isOver) => {
        if (isOver) void this.result.start();
      },
      { signal },
    );
    void this.load.start();
  }

  /** All that is on the page, the newest first: also what is being understood right now. */
  @computed get messages(): readonly Message[] {
    const said = this.conversation.messages.items ?? [];
    return this.speech.isEvaluating ? [spokenNow(), ...said] : said;
  }

  /** The coach has said the last goodbye. */
  @computed get isOver(): boolean {
    return this.messages[0]?.isOver ?? false;
  }

  /** What the two talk about now. */
  @computed get title(): string {
    const { data } = this.load;
    if (!data) return '';
    const changed = this.messages.find(({ title }) => title)?.title;
    return changed || data.title || subjectOf(data) || chatLabels[data.chatType];
  }

  /** How many turns the conversation has had. */
  get round(): number {
    const { round = 0, usableRound = 0 } = this.load.data ?? {};
    return round + usableRound - this.conversation.usableRound;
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
    await this.conversation.goOn();
  }

  async handleRestartChat(): Promise<void> {
    Statistics.onEvent('stu_spoken_chat_detail_click', { type: '重新开启' });
    if (await this.createNewChat()) toast('即将开始新对话，已结束对话可去历史中查看');
  }

  /** The student taps the record button: a sentence is spoken, scored and sent. */
  async startRecord(): Promise<void> {
    this.abilities.cancel();
    promptPlayer.stop();
    const [coach] = this.messages;
    if (coach?.chatFrom !== 'other' || coach.messageSendState !== 'normal') {
      toast('需教练回复后才可继续录音');
      return;
    }
    if (this.isArchived) return this.talkAboutArchive();
    if (this.conversation.usableRound <= 0) {
      await this.talkAboutEnd(
        '彩蛋在此！',
        '哇~恭喜你已触达对话轮数天花板！\n对话将被归档，再去重开一轮继续练吧',
      );
      return;
    }
    // The second tap of a double tap comes while the first one's recording begins.
    if (!(await this.speech.startBefore()) || this.speech.recording) return;
    const path = `${recordingFolder}/__${Date.now()}.wav`;
    void this.conversation.keep(path);
    const result = await this.speech.recordAndEvaluate(path, this.conversation.expected);
    // Who has left the page meanwhile is offered the sentence when they come back.
    if (this.route.signal.aborted) return;
    // What was recorded and couldn't be scored can be sent again.
    if (!result) return this.conversation.takeUpUnsent();
    if (!hasSentence(result)) return this.conversation.forget();
    this.dismissTipWidget();
    await this.conversation.say(spokenNow(result, path));
  }

  /** Sends a sentence once more, or waits for an answer again. */
  async sendAgain(message: Message): Promise<void> {
    this.showRecordBar = true;
    await this.conversation.sendAgain(message);
  }

  /** Takes the newest turn back: the student answers the same question once more. */
  async revert(): Promise<void> {
    if (this.speech.recordStatus !== 'idle') {
      toast('当前正在录音中');
      return;
    }
    await this.conversation.revert();
  }

  async openAnswerTip(message: Message): Promise<void> {
    if (await this.abilities.bringHints(message)) this.answerTipItem = message;
  }

  dismissTipWidget(): void {
    this.answerTipItem = undefined;
    this.abilities.dismiss();
  }

  openHistory(): void {
    openChatHistory(this.route);
  }

  /** Begins another conversation about the same thing in the place of this one. */
  async createNewChat(): Promise<boolean> {
    const { chatType = 'freedom', unit, topic } = this.load.data ?? {};
    const contentId = { unit: unit?.id, topic: topic?.id, freedom: 0 }[chatType] ?? 0;
    const { onBegin } = this.args;
    const isOpen = await spokenTool.goToChat({
      chatId: 0,
      contentId,
      chatType,
      replaced: this.route,
      onBegin,
    });
    if (isOpen) this.conversation.forget();
    // The other one may have begun all the same, and this one have ended.
    else void this.result.refresh();
    return isOpen;
  }

  private get isArchived(): boolean {
    return [this.load, this.result].some(({ data }) => data?.status === archived);
  }

  private async begin(chatType: ChatType): Promise<void> {
    const [newest, ...older] = this.messages;
    this.showRecordBar = !older.length;
    Statistics.onEvent('stu_spoken_chat_detail', {
      from: chatLabels[chatType],
      history: this.showRecordBar ? '无记录' : '有记录',
    });
    if (this.showRecordBar) await this.conversation.goOn();
    // The coach was interrupted. Whoever goes on with the conversation hears it then.
    else if (newest?.chatFrom === 'other' && !newest.audioUrl)
      this.conversation.messages.items = older;
  }

  /** There is nothing to talk about before the newest messages are there, too. */
  private async open(chatId: number, signal: AbortSignal): Promise<Reply<Chat>> {
    const { conversation } = this;
    const { messages } = conversation;
    const head = requestChat(chatId, signal);
    // What stands there already stays when the server doesn't answer.
    if (messages.items && !isSuccess(await head)) return head;
    const [reply] = await Promise.all([head, messages.refresh()]);
    if (!isSuccess(reply)) return reply;
    if (messages.state === 'failed') return { code: -1, msg: messages.msg || '加载失败' };
    conversation.usableRound = reply.data.usableRound;
    await conversation.takeUpUnsent();
    return reply;
  }

  private async understand(recording: string): Promise<EvaluateResult | undefined> {
    const result = await this.speech.evaluate(recording, this.conversation.expected);
    return hasSentence(result) ? result : undefined;
  }

  /** What the server refuses may belong to a conversation that has ended or gone on elsewhere. */
  private async explain({ code, msg }: Reply<unknown>): Promise<void> {
    if (code > 0) await this.load.refresh();
    if (this.route.signal.aborted) return;
    if (this.isArchived) void this.talkAboutArchive();
    else toast(msg);
  }

  private talkAboutArchive(): Promise<void> {
    return this.talkAboutEnd('本次对话已归档', '啊哦～本次对话已归档至历史，无法继续对话');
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
    if (choice === 'cancel') this.openHistory();
  }
}

/** Whether the student has said something that the coach can answer. If not, they read why. */
function hasSentence(result: EvaluateResult): boolean {
  const [text = '***'] = result.refText;
  if (isSilent(result) || text === '***') {
    const isUnheard = isSilent(result) || dictator.state === 'ready';
    toast(isUnheard ? '未检测到语音' : '没听懂，现在只听得懂提示里的句子');
    return false;
  }
  if (result.tipId === '90006') toast('为了保证对话效果，请尽量使用英语沟通');
  return true;
}
