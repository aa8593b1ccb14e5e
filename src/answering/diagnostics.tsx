/** What a student can send along with a complaint: who, where, on which device. */
import { hasCustomerService, joinSession } from '@/base/CsTool';
import { edition } from '@/base/edition';
import { loginDataManager } from '@/base/stores';
import { deviceInfo } from '@/platform/device';
import { showCommonDialog } from '@/ui/CommonDialog';
import { toast } from '@/ui/toast';

/**
 * Shows the information and copies it on request. Gives whether the student went on to customer
 * service; a page then stays as it is.
 */
export async function showDiagnostics(about: Record<string, string | number>): Promise<boolean> {
  const device = (await deviceInfo()) ?? { userAgent: navigator.userAgent };
  const facts = { uid: loginDataManager.uid, ...about, version: edition.versionName, ...device };
  const text = Object.entries(facts)
    .map(([name, value]) => `${name}: ${value}`)
    .join('\n');
  const choice = await showCommonDialog({
    title: '诊断信息',
    content: text,
    contentAlign: 'left',
    confirmContent: hasCustomerService ? '复制并跳转客服' : '复制信息',
    cancelContent: hasCustomerService ? '复制信息' : null,
    cancelable: false,
    showClose: true,
  });
  if (!choice || choice === 'close') return false;
  await navigator.clipboard?.writeText(text).then(
    () => toast('复制成功'),
    () => toast('复制失败'),
  );
  const toService = hasCustomerService && choice === 'confirm';
  if (toService) await joinSession(text);
  return toService;
}
