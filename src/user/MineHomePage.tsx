/*
 * Shows the student's own tab: a name on top and rows that lead to the profile, help, tools and
 * settings. Profile and settings come from shared managers, and as an observer the page redraws
 * when their values change. Some rows depend on the edition. A scanned code comes back here as
 * text, and `handleScanResult` decides what may be opened.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { isEdition } from '@/base/edition';
import { type UserInfo, userDataManager, userSettingManager } from '@/base/stores';
import { maskedPhone } from '@/base/text';
import { lazyView, nav, useUncovered } from '@/platform/nav';
import { Hills } from '@/ui/Hills';
import { Picture } from '@/ui/Picture';
import { scanCode } from '@/ui/scan/ScanPage';
import { toast } from '@/ui/toast';
import { openWebPage } from '@/ui/WebPage';
import { InfoItemWidget } from './InfoItemWidget';
import css from './MineHomePage.module.css';
import { isOwnPage } from './ownPage';

/**
 * Loaded when first opened, which keeps these pages out of the code that the tab itself needs.
 */
const EyeProtectPage = lazyView(() => import('./eye/EyeProtectPage'));
const CleanCachePage = lazyView(() => import('./CleanCachePage'));
const AppReportPage = lazyView(() => import('./AppReportPage'));

export default observer(function MineHomePage() {
  useEffect(() => {
    void userDataManager.init();
    void userSettingManager.init();
  }, []);
  // The pages opened from here can change the profile, for example by joining a class, so it is
  // fetched again when they are gone.
  useUncovered(() => void userDataManager.update());
  const info = userDataManager.value;
  // Compared with false on purpose: while the settings are still undefined, the row gives no hint.
  const mustChangePassword = userSettingManager.value?.isUpdatePwd === false;
  return (
    <div className={`scroller ${css.page}`}>
      <header className={css.header}>
        {info && displayName(info)}
        <Picture name="learn/home_logo_jixiang" className={css.mascot} />
      </header>
      <div className={css.card}>
        <InfoItemWidget
          icon="mine/mine_home_user_info"
          title="个人信息"
          value={hintFor(info)}
          onTap={() => nav.push('/user/info')}
        />
        {isEdition('brenmark', 'pagella', 'nubo') && (
          <InfoItemWidget
            icon="mine/mine_home_scan"
            title="扫一扫"
            onTap={() => void scanCode().then(handleScanResult)}
          />
        )}
        <InfoItemWidget
          icon="mine/mine_home_service"
          title="在线客服"
          onTap={() => nav.push('/user/question')}
        />
        <InfoItemWidget
          icon="mine/mine_home_eye"
          title="护眼模式"
          onTap={() => nav.open(<EyeProtectPage />)}
        />
        <InfoItemWidget
          icon="mine/mine_home_clear_cache"
          title="清理缓存"
          onTap={() => nav.open(<CleanCachePage />)}
        />
        {isEdition('nubo', 'quillo', 'merido', 'tarsi') && (
          <InfoItemWidget
            icon="mine/mine_report"
            title="应用举报"
            onTap={() => nav.open(<AppReportPage />)}
          />
        )}
        <InfoItemWidget
          icon="mine/mine_home_settings"
          title="设置"
          value={mustChangePassword ? '请前往修改密码' : ''}
          onTap={() => nav.push('/user/settings')}
        />
      </div>
      <Hills />
    </div>
  );
});

/**
 * Takes the first that isn't empty. Without a real name and a nickname the phone number appears
 * masked, and without a phone the uid, which serves as the last resort.
 */
const displayName = ({ realName, nickName, phone, uid }: UserInfo) =>
  realName || nickName || (phone && maskedPhone(phone)) || String(uid);

/** What the student still has to do in the profile. */
function hintFor(info: UserInfo | undefined): string {
  if (!info) return '';
  // One hint at a time, the name before the class: a student who lacks both is first asked to
  // complete the profile, and sees the hint about the class once the name is there.
  if (!info.realName) return '请完善信息';
  return info.classNo ? '' : '请加入班级';
}

function handleScanResult(text: string | undefined): void {
  // The student went back without a code, which deserves no message.
  if (text === undefined) return;
  // A code can hold any text, so only what `isOwnPage` accepts is opened; the rest ends in a
  // toast.
  if (isOwnPage(text)) void openWebPage(text, { useWebTitle: true });
  else toast('该二维码无法识别');
}
