import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { eventBus } from '@/base/EventBus';
import { BaseConstants, edition } from '@/base/edition';
import { api } from '@/base/http/api';
import { pushTool } from '@/base/push';
import { settings } from '@/base/settings';
import { userSettingManager } from '@/base/stores';
import { lifeCycle } from '@/platform/lifeCycle';
import { nav, useRoute } from '@/platform/nav';
import { permissions } from '@/platform/permissions';
import { Button } from '@/ui/Button';
import { busy } from '@/ui/busy';
import { showCommonDialog } from '@/ui/CommonDialog';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { Page } from '@/ui/Page';
import { openWebPage } from '@/ui/WebPage';
import { InfoItemWidget } from './InfoItemWidget';
import css from './SettingsPage.module.css';

export default observer(function SettingsPage() {
  const notified = useNotificationsAllowed();
  const mustChangePassword = userSettingManager.value?.isUpdatePwd === false;
  const link = (page: string) => (nav.has(page) ? () => void nav.push(page) : undefined);
  return (
    <Page
      background="var(--panel)"
      bar={<DefaultAppBar title="设置" background="#fff" />}
      foot={
        <footer className={css.foot}>
          <p>
            {edition.appName} V{edition.versionName}
          </p>
          <p>
            APP备案编号：
            <button type="button" onClick={() => openWebPage(settings.filingLookup)}>
              {edition.appFilingNum}&gt;
            </button>
          </p>
        </footer>
      }
    >
      <div className={css.rows}>
        {nav.has('/user/changePsd') && (
          <InfoItemWidget
            title="修改密码"
            value={mustChangePassword ? '待修改密码' : ''}
            onTap={link('/user/changePsd')}
          />
        )}
        <InfoItemWidget
          title="使用条款"
          onTap={() => openWebPage(BaseConstants.serviceAgreement, { title: '用户服务协议' })}
        />
        <InfoItemWidget
          title="消息通知"
          value={notified ? '已开启' : '去开启'}
          lit={!notified}
          arrow={!notified}
          onTap={notified ? undefined : () => void permissions.openSettings()}
        />
      </div>
      <Button className={css.logout} onClick={() => void logout()}>
        退出登录
      </Button>
    </Page>
  );
});

/** The server is told, but its answer never keeps the student signed in here. */
async function logout(): Promise<void> {
  const choice = await showCommonDialog({ content: '确认退出当前账号？', confirmContent: '确认' });
  if (choice !== 'confirm') return;
  await busy(undefined, () => api.post('/uc/session/logout'));
  eventBus.post('event_login_out');
}

/** Asked again whenever the student comes back, perhaps from the system's settings. */
function useNotificationsAllowed(): boolean {
  const { signal } = useRoute();
  const [allowed, setAllowed] = useState(false);
  const ask = useCallback(() => void pushTool.isAllowed().then(setAllowed), []);
  useEffect(() => {
    ask();
    lifeCycle.listen((front) => front && ask(), signal);
  }, [ask, signal]);
  return allowed;
}
