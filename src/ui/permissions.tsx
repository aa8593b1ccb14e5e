/** The talk about a device permission: why it is asked, the system's prompt, and what a refusal means. */
import { edition } from '@/base/edition';
import { sleep } from '@/platform/abort';
import { nav } from '@/platform/nav';
import { type Permission, permissions } from '@/platform/permissions';
import { showCommonDialog } from './CommonDialog';
import css from './permissions.module.css';
import { toast } from './toast';

interface PermissionInfo {
  name: string;
  /** What works once the permission is given. */
  purpose: string;
}

const infos: Record<Permission, PermissionInfo> = {
  microphone: { name: '麦克风', purpose: '口语类型题目作答功能才能正常使用' },
  photos: { name: '存储', purpose: '选择图片功能才能正常使用' },
  camera: { name: '相机', purpose: '扫码功能才能正常使用' },
  notifications: { name: '通知', purpose: '才能收到消息提醒' },
  installPackages: { name: '应用安装', purpose: '应用可正常更新升级' },
};

interface Explanation {
  title: string;
  content: string;
}

const explain = (permission: Permission): Explanation => {
  const { name, purpose } = infos[permission];
  return {
    title: `获取【${name}】权限`,
    content: `${edition.appName}将向您获取【${name}】权限，获取后，${purpose}`,
  };
};

const refusalOf = (permission: Permission) => `申请开启【${infos[permission].name}】权限被拒绝`;

interface Options {
  signal?: AbortSignal;
  /** Why it is asked, where that isn't what the permission is mostly for. */
  explanation?: Explanation;
}

/**
 * Makes sure that a permission is given, with the reason on screen while the system asks. Gives
 * whether it is; a refusal has then been talked about. Who goes to the settings instead is waited for,
 * until they have given it there or the signal ends the waiting.
 */
export async function askPermission(
  permission: Permission,
  { signal, explanation = explain(permission) }: Options = {},
): Promise<boolean> {
  const before = await permissions.status(permission);
  if (before === 'granted') return true;
  const banner = nav.open(<Banner {...explanation} />, {
    layer: 'dialog',
    barrier: 'var(--barrier)',
    cancelable: false,
  });
  const answer = await permissions.request(permission).finally(() => banner.close());
  if (answer === 'granted') return true;
  if (signal?.aborted) return false;
  if (answer === 'denied') toast('用户权限获取失败，请同意权限后再进入～');
  else if (before === 'permanentlyDenied') {
    return offerSettings(permission, explanation, signal);
  } else toast(refusalOf(permission));
  return false;
}

/**
 * Explains a permission that the system asks for on a page of its settings, before it leads there.
 * Gives whether the permission is given.
 */
export async function showPermissionDialog(permission: Permission): Promise<boolean> {
  if ((await permissions.status(permission)) === 'granted') return true;
  const choice = await showCommonDialog({
    ...explain(permission),
    confirmContent: '同意',
    cancelContent: '拒绝',
  });
  if (!choice) return false;
  const answer = choice === 'confirm' ? await permissions.request(permission) : 'denied';
  if (answer === 'denied') toast(refusalOf(permission));
  return answer === 'granted';
}

async function offerSettings(
  permission: Permission,
  explanation: Explanation,
  signal?: AbortSignal,
): Promise<boolean> {
  const isMicrophone = permission === 'microphone';
  const choice = await showCommonDialog(
    {
      ...explanation,
      confirmContent: isMicrophone ? '去设置' : '前往开启',
      cancelContent: isMicrophone ? '拒绝' : undefined,
    },
    signal,
  );
  if (choice !== 'confirm') return false;
  await openSettings(permission);
  if (!signal) return false;
  while ((await permissions.status(permission)) !== 'granted') await sleep(500, signal);
  return true;
}

/** Leads to the app's page in the system settings, or says where else the permission is given. */
export async function openSettings(permission: Permission): Promise<void> {
  if ((await permissions.openSettings(permission)) === false) {
    toast(`请在浏览器的网站设置中允许使用${infos[permission].name}`);
  }
}

function Banner({ title, content }: Explanation) {
  return (
    <section className={css.banner}>
      <h2>{title}</h2>
      <p>{content}</p>
    </section>
  );
}
