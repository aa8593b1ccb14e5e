import type { Route } from '@/platform/nav';

/** What a conversation with the spoken tutor is about. */
export type ChatType = 'unit' | 'freedom' | 'topic';

interface ChatToOpen {
  /** The conversation that goes on; 0 begins a new one. */
  chatId: number;
  /** The id of the unit or the topic, 0 in a free conversation. */
  contentId: number;
  chatType: ChatType;
  /** The page whose place the conversation takes; it opens on top of the others without one. */
  replaced?: Route;
  /**
   * Hears of the conversation that begins, and of any that follows in its place: until the caller has
   * asked the server again, that is the one that goes on.
   */
  onBegin?: (chatId: number) => void;
}

/** Gives whether the conversation is open. When it isn't, the student has read why. */
export type ChatOpener = (chat: ChatToOpen) => Promise<boolean>;

/** The one way into a conversation, for modules that stand below the tutor or beside it. */
class SpokenTool {
  private opener?: ChatOpener;

  /** Called once the student's configuration is there. */
  provide(opener: ChatOpener): void {
    this.opener = opener;
  }

  async goToChat(chat: ChatToOpen): Promise<boolean> {
    if (!this.opener) throw new Error('必须先传入一个factory');
    return this.opener(chat);
  }
}

export const spokenTool = new SpokenTool();
