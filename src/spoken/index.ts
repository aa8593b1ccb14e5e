/** The spoken tutor: conversations in English with a coach. */
import type { ChatOpener } from '@/base/spokenTool';
import { lazyView, type NamedPage, nav } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { onDemand } from '@/ui/onDemand';
import { toast } from '@/ui/toast';

export { recordingFolder } from './recordingFolder';

/**
 * The page table and `goToChat` share this name, so what is registered is also what is opened.
 */
const chatPage = '/spoken/chat_page';

export const spokenPages: NamedPage[] = [
  { name: '/spoken/main', view: lazyView(() => import('./home/SpokenHome')) },
  { name: chatPage, view: lazyView(() => import('./chat/ChatPage')), kind: 'conversation' },
];

/**
 * Fetched at the first call that needs it; going on with a known chat never does.
 */
const apiCode = onDemand(() => import('./api'));

/** Opens a conversation, which the server begins first when there is none yet. */
export const goToChat: ChatOpener = async ({ chatId, contentId, chatType, replaced, onBegin }) => {
  const open = (id: number) => {
    const args = { chatId: id, onBegin };
    if (replaced) nav.replace(replaced, chatPage, args);
    else nav.push(chatPage, args);
    return true;
  };
  // The id 0 counts as no conversation and falls through to the request.
  if (chatId) return open(chatId);
  const api = await apiCode();
  if (!api) return false;
  const { data, msg } = await busy((_, signal) => api.createChat(contentId, chatType, signal), {
    cancelable: true,
  });
  if (!data?.id) {
    toast(msg || '加载失败，请重试');
    return false;
  }
  // The caller learns the new id before the page opens, so a later tap can go on with this
  // conversation and doesn't create a second one.
  onBegin?.(data.id);
  return open(data.id);
};
