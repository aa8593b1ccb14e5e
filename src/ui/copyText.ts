import { toast } from './toast';

/** Puts a text on the clipboard and says whether that worked. */
export async function copyText(text: string, done = '复制成功'): Promise<void> {
  const copied = await navigator.clipboard?.writeText(text).then(
    () => true,
    () => false,
  );
  toast(copied ? done : '复制失败');
}
