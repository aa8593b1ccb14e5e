/** The spoken tutor: conversations in English with a coach. */
import type { ChatOpener } from '@/base/spokenTool';
import { loginDataManager } from '@/base/stores';
import { onAbort } from '@/platform/abort';
import { lazyView, type NamedPage, nav } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { toast } from '@/ui/toast';

export { recordingFolder } from './recordingFolder';

const chatPage = '/spoken/chat_page';

export const spokenPages: NamedPage[] = [
  { name: '/spoken/main', view: lazyView(() => import('./home/SpokenHome')) },
  { name: chatPage, view: lazyView(() => import('./chat/ChatPage')), kind: 'conversation' },
];

/** The conversation that the student has left last. */
let left = { about: '', chatId: 0, at: 0 };
/** How long the page below may take to learn which conversation the student comes back from. */
const learning = 10_000;

/** Opens a conversation, which the server begins first when there is none yet. */
export const goToChat: ChatOpener = async ({ chatId, contentId, chatType, replaced }) => {
  const about = `${loginDataManager.uid} ${chatType} ${contentId}`;
  const isBack = !replaced && left.about === about && performance.now() - left.at < learning;
  const args = { chatId: (isBack ? left.chatId : chatId) || (await begin(contentId, chatType)) };
  if (!args.chatId) return false;
  const { signal } = replaced ? nav.replace(replaced, chatPage, args) : nav.push(chatPage, args);
  onAbort(signal, () => {
    left = { about, chatId: args.chatId, at: performance.now() };
  });
  return true;
};

const begin = (...about: Parameters<typeof import('./api').createChat>) =>
  busy(async (_, signal) => {
    const { createChat } = await import('./api');
    const { data, msg } = await createChat(...about);
    if (signal.aborted) return 0;
    if (!data?.id) toast(msg || '加载失败，请重试');
    return data?.id ?? 0;
  });
