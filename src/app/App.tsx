import { observableRef } from 'mobx';
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { getPreference } from '@/platform/files';
import { NavigatorView, nav } from '@/platform/nav';
import { AlertLayer } from '@/ui/alert';
import { BusyLayer } from '@/ui/busy';
import { LoadingMark, NetworkError } from '@/ui/defaultPages';
import layers from '@/ui/layers.module.css';
import { ToastLayer } from '@/ui/toast';

class RestartWidget {
  @observableRef accessor key = 0;

  /** Builds the whole app anew in its place, for settings that concern every page. */
  restartApp(): void {
    this.key += 1;
    nav.reset('/app/wel');
  }
}

export const restartWidget = new RestartWidget();

/** The root: the routes, and what lies above all of them. */
export const App = observer(() => (
  <Fragment key={restartWidget.key}>
    <NavigatorView loading={<LoadingMark />} failed={<BrokenPage />} />
    <AlertLayer />
    <BusyLayer />
    <ToastLayer />
    {getPreference('protectStatus', false) && <div className={layers.eyeCover} />}
  </Fragment>
));

/** Most often the code of the page couldn't be loaded. */
const BrokenPage = () => (
  <NetworkError
    text={navigator.onLine ? undefined : '没有网络，页面打不开。连上网络后再重新加载吧~'}
    onTap={() => location.reload()}
  />
);
