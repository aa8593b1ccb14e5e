/** The spoken tutor: conversations in English with a coach. */
import type { ChatOpener } from '@/base/spokenTool';
import { lazyView, type NamedPage, nav } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { toast } from '@/ui/toast';

export { recordingFolder } from './recordingFolder';

const chatPage = '/spoken/chat_page';

export const spokenPages: NamedPage[] = [
  { name: '/spoken/main', view: lazyView(() => import('./home/SpokenHome')) },
  { name: chatPage, view: lazyView(() => import('./chat/ChatPage')) },
];

/** Opens a conversation, which the server begins first when there is none yet. */
export const goToChat: ChatOpener = async ({ chatId, contentId, chatType, replaced }) => {
  const args = { chatId: chatId || (await begin(contentId, chatType)) };
  if (!args.chatId) return false;
  if (replaced) nav.replace(replaced, chatPage, args);
  else nav.push(chatPage, args);
  return true;
};

const begin = (...about: Parameters<typeof import('./api').createChat>) =>
  busy('加载中', async (_, signal) => {
    const { createChat } = await import('./api');
    const { data, msg } = await createChat(...about);
    if (signal.aborted) return 0;
    if (!data?.id) toast(msg || '加载失败，请重试');
    return data?.id ?? 0;
  });
