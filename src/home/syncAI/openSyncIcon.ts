import { isMap } from '@/base/codec';
import { Statistics } from '@/base/Statistics';
import { spokenTool } from '@/base/spokenTool';
import { jumpToPage } from '@/ui/jumpToPage';
import { toast } from '@/ui/toast';
import type { SyncIcon } from '../api';
import { openJumpData } from '../jumpData';
import type { SyncAI } from './SyncAI';

/** The practices that stand in a list of their own for each unit. */
const listed = ['practice_sync_ai_word', 'practice_sync_ai_text', 'practice_sync_ai_listen'];
const chat = 'practice_sync_ai_chat';

/** Opens a kind of practice for the unit in view. */
export function openSyncIcon(icon: SyncIcon, { selectBook, unitList, unitIndex }: SyncAI): void {
  const { key, text, isOpen, jumpData } = icon;
  Statistics.onEvent('stu_sync_ai', { type: text });
  if (!isOpen) {
    toast('功能开发中，敬请期待…');
    return;
  }
  const unit = unitList[unitIndex];
  if (key === chat) {
    void spokenTool.goToChat({
      chatId: chatIdIn(jumpData),
      contentId: unit?.id ?? 0,
      chatType: 'unit',
      onBegin: (chatId) => {
        icon.jumpData = { data: { chatId } };
      },
    });
    return;
  }
  if (!listed.includes(key)) {
    openJumpData(jumpData);
    return;
  }
  jumpToPage({
    router: '/oral/practice_list',
    data: {
      module: key,
      text,
      categoryId: selectBook?.categoryId,
      bookId: selectBook?.id,
      unitName: unit?.name,
      unitId: unit?.id,
    },
  });
}

/** The conversation about the unit that goes on; 0 when there is none. */
function chatIdIn(jumpData: unknown): number {
  const data = isMap(jumpData) ? jumpData.data : undefined;
  return isMap(data) ? Number(data.chatId) || 0 : 0;
}
