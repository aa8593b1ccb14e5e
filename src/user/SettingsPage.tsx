/*
 * Lists the settings of the account and the app, with the way to sign out below them. Two rows
 * report a state: the password row reads the shared user settings, and the row for notifications
 * follows the permission of the system through `useNotifications`. Signing out is only announced
 * on the event bus, so the page itself clears nothing.
 */
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { eventBus } from '@/base/EventBus';
import { edition, policyPages } from '@/base/edition';
import { pushTool } from '@/base/push';
import { settings } from '@/base/settings';
import { userSettingManager } from '@/base/stores';
import { lifeCycle } from '@/platform/lifeCycle';
import { lazyView, nav, useRoute } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { showCommonDialog } from '@/ui/CommonDialog';
import { openSettings } from '@/ui/permissions';
import { openWebPage } from '@/ui/WebPage';
import { InfoItemGroup, InfoItemWidget } from './InfoItemWidget';
import css from './SettingsPage.module.css';
import { UserPage } from './UserPage';

/**
 * Loaded when the row is first tapped.
 */
const PrivacyProtectPage = lazyView(() => import('./PrivacyProtectPage'));

export default observer(function SettingsPage() {
  // Once notifications are allowed, the row gets no `onTap` and so becomes plain text without an
  // arrow.
  const [notified, openPushSettingPage] = useNotifications();
  // Undefined settings mean that nothing is known yet, so only a clear false asks for a new
  // password.
  const mustChangePassword = userSettingManager.value?.isUpdatePwd === false;
  return (
    <UserPage title="设置">
      <InfoItemGroup>
        <InfoItemWidget
          title="修改密码"
          value={mustChangePassword ? '待修改密码' : ''}
          onTap={() => nav.push('/user/changePsd')}
        />
        <InfoItemWidget
          title="使用条款"
          onTap={() => void openWebPage(policyPages.serviceAgreement, { title: '用户服务协议' })}
        />
        <InfoItemWidget title="隐私保护" onTap={() => nav.open(<PrivacyProtectPage />)} />
        <InfoItemWidget
          title="消息通知"
          value={notified ? '已开启' : '去开启'}
          lit={!notified}
          onTap={notified ? undefined : openPushSettingPage}
        />
        <InfoItemWidget title="账号注销" onTap={() => nav.push('/user/deleteAccount')} />
      </InfoItemGroup>
      <Button className={css.logout} onClick={() => void logout()}>
        退出登录
      </Button>
      <footer className={css.foot}>
        <p>
          {edition.appName} V{edition.versionName}
        </p>
        <p>
          APP备案编号：
          <button
            type="button"
            onClick={() => void openWebPage(settings.filingLookup, { useWebTitle: true })}
          >
            {edition.appFilingNum}&gt;
          </button>
        </p>
      </footer>
    </UserPage>
  );
});

async function logout(): Promise<void> {
  const choice = await showCommonDialog({ content: '确认退出当前账号？', confirmContent: '确认' });
  // Dismissing the dialog leaves the student signed in.
  if (choice === 'confirm') eventBus.post('event_sign_out');
}

/** Whether notifications may come, and the way to allow them. Asked again on every return to the app. */
function useNotifications() {
  const { signal } = useRoute();
  // False until the system has answered, so the row may briefly offer to turn on what is already
  // on.
  const [allowed, setAllowed] = useState(false);
  // Keeps one identity over the renders; otherwise the effect below would run, and add another
  // listener, after each of them.
  const ask = useCallback(() => void pushTool.isAllowed().then(setAllowed), []);
  useEffect(() => {
    ask();
    // `front` is true when the app comes to the foreground, the moment at which a change made in
    // the system settings can show. The route's signal ends the listening.
    lifeCycle.listen((front) => front && ask(), signal);
  }, [ask, signal]);
  // Asks again as soon as `openSettings` is done, without relying on the listener alone.
  return [allowed, () => void openSettings('notifications').then(ask)] as const;
}
