import { isMap } from '@/base/codec';
import { Statistics } from '@/base/Statistics';
import { jumpToPage } from '@/ui/jumpToPage';
import { toast } from '@/ui/toast';
import type { SyncIcon } from '../api';
import { openJumpData } from '../jumpData';
import type { SyncAI } from './SyncAI';

/** Opens a kind of practice for the unit in view. */
export function openSyncIcon(icon: SyncIcon, { selectBook, unitList, unitIndex }: SyncAI): void {
  Statistics.onEvent('stu_sync_ai', { type: icon.text });
  if (!icon.isOpen) {
    toast('功能开发中，敬请期待…');
    return;
  }
  const unit = unitList[unitIndex];
  switch (icon.key) {
    case 'practice_sync_ai_word':
    case 'practice_sync_ai_text':
    case 'practice_sync_ai_listen':
      jumpToPage({
        router: '/oral/practice_list',
        data: {
          module: icon.key,
          text: icon.text,
          categoryId: selectBook?.categoryId,
          bookId: selectBook?.id,
          unitName: unit?.name,
          unitId: unit?.id,
        },
      });
      break;
    case 'practice_sync_ai_chat':
      jumpToPage({
        router: '/spoken/chat_page',
        data: { chatId: chatIdOf(icon), contentId: unit?.id, contentType: 1 },
      });
      break;
    default:
      openJumpData(icon.jumpData);
  }
}

/** 0 when the student has not talked about the unit yet. */
function chatIdOf({ jumpData }: SyncIcon): unknown {
  const data = isMap(jumpData) && isMap(jumpData.data) ? jumpData.data : {};
  return data.chatId ?? 0;
}
