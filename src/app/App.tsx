import { observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { getPreference } from '@/platform/files';
import { NavigatorView, nav, type StandInProps, useRoute } from '@/platform/nav';
import { AlertLayer } from '@/ui/alert';
import { BusyLayer } from '@/ui/busy';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { LoadingMark, NetworkError } from '@/ui/defaultPages';
import layers from '@/ui/layers.module.css';
import { Page } from '@/ui/Page';
import { ToastLayer } from '@/ui/toast';

const restarts = observable.box(0);

/** Builds the whole app anew in its place, for settings that concern every page. */
export function restartApp(): void {
  restarts.set(restarts.get() + 1);
  nav.reset('/app/wel');
}

/** The root: the routes, and what lies above all of them. */
export const App = observer(() => (
  <Fragment key={restarts.get()}>
    <NavigatorView StandIn={StandIn} />
    <AlertLayer />
    <BusyLayer />
    <ToastLayer />
    {getPreference('protectStatus', false) && <div className={layers.eyeCover} />}
  </Fragment>
));

/** Stands in the place of what loads, can't be loaded or is broken. */
function StandIn({ isBroken, onRetry, isPart }: StandInProps) {
  const route = useRoute();
  if (!isBroken && !onRetry) return route.layer === 'page' ? <LoadingMark /> : null;
  const text = onRetry && '网络不通，页面打不开。检查网络后再重新加载吧~';
  const error = <NetworkError text={text} onTap={onRetry ?? (() => void reopen())} />;
  const isFirst = route === nav.stack[0];
  return isPart || isFirst ? error : <Page bar={<DefaultAppBar />}>{error}</Page>;
}

/** Starts the app anew. Without the server, a reload would end on an error page of the browser. */
export async function reopen(): Promise<void> {
  const isReachable = await fetch(location.href, { cache: 'no-store' }).then(
    () => true,
    () => false,
  );
  if (isReachable) location.reload();
  else restartApp();
}
