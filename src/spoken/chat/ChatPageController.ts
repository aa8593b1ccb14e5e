import { computed, observable, observableRef, reaction } from 'mobx';
import { isSuccess, type Reply } from '@/base/http/api';
import { Statistics } from '@/base/Statistics';
import { spokenTool } from '@/base/spokenTool';
import { getPreference, savePreference } from '@/platform/files';
import type { Route } from '@/platform/nav';
import { promptPlayer } from '@/platform/player';
import { showCommonDialog } from '@/ui/CommonDialog';
import { Load } from '@/ui/Load';
import { toast } from '@/ui/toast';
import { type Chat, chatLabels, requestChat } from '../api';
import { openChatHistory } from '../history/ChatHistoryPage';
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

/** The page of a conversation: the student speaks once the coach has answered. */
export class ChatPageController {
  readonly load: Load<Chat>;
  readonly conversation: Conversation;
  readonly speech: SpokenToolSpeech;
  readonly abilities: ChatAbilities;
  @observable accessor chatMode: ChatMode =
    getPreference('chatMode', 1) === chatModes.onlyAudio.value ? 'onlyAudio' : 'autoToWord';
  /** A conversation that is already under way first asks whether it goes on. */
  @observable accessor showRecordBar = false;
  /** The message of the coach that the student gets help with. */
  @observableRef accessor answerTipItem: Message | undefined;
  private readonly chatId: number;

  constructor(private readonly route: Route) {
    // A jump from the server may lack it.
    this.chatId = (route.args as { chatId?: number } | undefined)?.chatId ?? 0;
    this.speech = new SpokenToolSpeech(route);
    this.abilities = new ChatAbilities(route.signal, () => this.speech.recordStatus !== 'original');
    this.conversation = new Conversation(this.chatId, this.abilities, route.signal);
    this.load = new Load((signal) => this.open(signal), route.signal);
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
  @computed get messages(): readonly Message[] {
    const said = this.conversation.messages.items ?? [];
    return this.speech.isEvaluating ? [spokenNow(), ...said] : said;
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
    if (this.load.data?.status === archived) {
      await this.talkAboutEnd('本次对话已归档', '啊哦～本次对话已归档至历史，无法继续对话');
      return;
    }
    if (this.conversation.usableRound <= 0) {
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
    this.dismissTipWidget();
    await this.conversation.say(spokenNow(result, path));
  }

  /** Takes the newest turn back: the student answers the same question once more. */
  async revert(): Promise<void> {
    if (this.speech.recordStatus !== 'original') {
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

  private async begin({ chatType }: Chat): Promise<void> {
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
  private async open(signal: AbortSignal): Promise<Reply<Chat>> {
    const { conversation } = this;
    const { messages } = conversation;
    const [reply] = await Promise.all([requestChat(this.chatId, signal), messages.refresh()]);
    if (!isSuccess(reply)) return reply;
    if (messages.state === 'failed') return { code: -1, msg: messages.msg || '加载失败' };
    conversation.usableRound = reply.data.usableRound;
    return reply;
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
