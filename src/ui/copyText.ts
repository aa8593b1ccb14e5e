import { toast } from './toast';

/** Puts a text on the clipboard and says whether that worked. */
export function copyText(text: string, done = '复制成功'): void {
  const give = (event: ClipboardEvent) => {
    event.preventDefault();
    event.clipboardData?.setData('text/plain', text);
  };
  document.addEventListener('copy', give);
  // The newer way wants a safe connection and a permission.
  const isCopied = document.execCommand('copy');
  document.removeEventListener('copy', give);
  toast(isCopied ? done : '复制失败');
}
