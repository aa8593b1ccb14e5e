import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useState } from 'react';
import { debugLog } from '@/base/debugLog';
import type { Reply } from '@/base/http/api';
import { timeOut } from '@/base/http/Http';
import { nav, useRoute } from '@/platform/nav';
import { DefaultAppBar } from './DefaultAppBar';
import { Load } from './Load';
import { LoadView } from './LoadView';
import { Page } from './Page';
import css from './WebPage.module.css';

interface Options {
  title?: string;
  /** Shows the web page's own title in the bar. */
  useWebTitle?: boolean;
  /** The right side of the bar. */
  actions?: ReactNode;
}

/**
 * Opens an address inside the app, and ends when the student has closed it. The page gets no access
 * to the app's own origin.
 */
export async function openWebPage(url: string, options: Options): Promise<void> {
  debugLog(`打开的网页为${url}`);
  if (!/^https?:$/.test(new URL(url, location.href).protocol)) return;
  await nav.open(<WebPage url={url} {...options} />).result;
}

const WebPage = observer(({ url, title, useWebTitle, actions }: Options & { url: string }) => {
  const { signal } = useRoute();
  const [webTitle] = useState(() => new Load((ending) => titleOf(url, ending), signal));
  useEffect(() => void webTitle.start(), [webTitle]);

  return (
    <Page bar={<DefaultAppBar title={useWebTitle ? webTitle.data : title} actions={actions} />}>
      <LoadView load={webTitle}>
        {(found) => (
          <iframe
            className={css.frame}
            src={url}
            title={title ?? found}
            sandbox="allow-scripts allow-forms allow-popups"
            referrerPolicy="no-referrer"
          />
        )}
      </LoadView>
    </Page>
  );
});

/**
 * A frame tells neither its title nor a failure, so the address is asked first. A foreign page
 * answers without a readable text.
 */
async function titleOf(url: string, signal: AbortSignal): Promise<Reply<string>> {
  try {
    const patience = AbortSignal.any([signal, AbortSignal.timeout(timeOut)]);
    const reply = await fetch(url, { signal: patience, cache: 'no-store', mode: 'no-cors' });
    const page = new DOMParser().parseFromString(await reply.text(), 'text/html');
    return { code: 0, msg: '', data: page.title };
  } catch {
    return { code: -1, msg: '网络异常，请检查网络设置后重试' };
  }
}
