/** What a student can send along with a complaint: who, where, on which device. */
import { hasCustomerService, openCustomerService } from '@/base/customerService';
import { edition } from '@/base/edition';
import { loginDataManager } from '@/base/stores';
import { deviceInfo } from '@/platform/device';
import { showCommonDialog } from '@/ui/CommonDialog';
import { copyText } from '@/ui/copyText';

/**
 * Shows the information, copies it on request and leads to customer service. Ends when the student
 * is back.
 */
export async function showDiagnostics(about: Record<string, string | number>): Promise<void> {
  const device = (await deviceInfo()) ?? { userAgent: navigator.userAgent };
  const facts = { uid: loginDataManager.uid, ...about, version: edition.versionName, ...device };
  const text = Object.entries(facts)
    .map(([name, value]) => `${name}: ${value}`)
    .join('\n');
  const choice = await showCommonDialog({
    title: '诊断信息',
    content: `遇到了问题？把这些信息发给工作人员，方便查找原因。\n\n${text}`,
    contentAlign: 'left',
    confirmContent: hasCustomerService ? '复制并跳转客服' : '复制信息',
    cancelContent: hasCustomerService ? '复制信息' : null,
    cancelable: false,
    showClose: true,
  });
  if (!choice || choice === 'close') return;
  copyText(text, '信息复制成功，请反馈给工作人员');
  if (hasCustomerService && choice === 'confirm') await openCustomerService(text);
}
