import { useEffect, useState } from 'react';
import { debugLog } from '@/base/debugLog';
import { nav, useRoute } from '@/platform/nav';
import { DefaultAppBar } from './DefaultAppBar';
import { LoadingMark } from './defaultPages';
import { Page } from './Page';
import { toast } from './toast';
import css from './WebPage.module.css';

interface Options {
  title?: string;
  /** Shows the web page's own title in the bar. */
  useWebTitle?: boolean;
}

/** Opens an address inside the app. The page gets no access to the app's own origin. */
export function openWebPage(url: string, options: Options = {}): void {
  debugLog(`打开的网页为${url}`);
  if (!/^https?:$/.test(new URL(url, location.href).protocol)) return;
  nav.open(<WebPage url={url} {...options} />);
}

function WebPage({ url, title, useWebTitle }: Options & { url: string }) {
  const { signal } = useRoute();
  const [document, setDocument] = useState<{ title: string }>();

  useEffect(() => {
    // The frame tells neither its title nor a failure, so the address is asked first. A foreign
    // page answers without a readable text.
    fetch(url, { signal, cache: 'no-store', mode: 'no-cors' }).then(
      async (reply) => {
        const text = await reply.text();
        const parsed = new DOMParser().parseFromString(text, 'text/html');
        setDocument({ title: parsed.title });
      },
      () => {
        if (!signal.aborted) toast('网络异常，请检查网络设置后重试');
      },
    );
  }, [url, signal]);

  return (
    <Page bar={<DefaultAppBar title={useWebTitle ? document?.title : title} />}>
      {document ? (
        <iframe
          className={css.frame}
          src={url}
          title={title ?? document.title}
          sandbox="allow-scripts allow-forms allow-popups"
          referrerPolicy="no-referrer"
        />
      ) : (
        <LoadingMark />
      )}
    </Page>
  );
}
