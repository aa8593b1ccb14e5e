/*
 * Gathers the privacy documents, the export of personal data and the switch for recommendations.
 * Two choices are kept as preferences on the device: whether to recommend, and the consent to the
 * privacy policy. Both ask before something is taken away, but their dialogs work in opposite
 * directions: confirming keeps the recommendations on, while it withdraws the consent.
 */
import { useState } from 'react';
import { edition, policyPages } from '@/base/edition';
import { getPreference, savePreference } from '@/platform/files';
import { lifeCycle } from '@/platform/lifeCycle';
import { nav } from '@/platform/nav';
import { showCommonDialog } from '@/ui/CommonDialog';
import { AppBarAction } from '@/ui/DefaultAppBar';
import { toast } from '@/ui/toast';
import { openWebPage } from '@/ui/WebPage';
import { InfoItemGroup, InfoItemWidget, SwitchItemWidget } from './InfoItemWidget';
import UserInfoPreviewExportPage from './info/UserInfoPreviewExportPage';
import { UserPage } from './UserPage';

export default function PrivacyProtectPage() {
  // Read through a function, so the stored value is looked up for the first render only.
  const [recommend, setRecommend] = useState(() => getPreference('recommendStatus', false));

  const changeRecommend = async (on: boolean) => {
    // Only switching off asks. When the student stays with it, neither the state nor the
    // preference is touched, and the switch, which draws `recommend`, remains on.
    if (!on && (await askToKeepRecommending())) return;
    setRecommend(on);
    void savePreference('recommendStatus', on);
  };

  return (
    <UserPage title="隐私保护">
      <InfoItemGroup>
        <InfoItemWidget
          title="隐私政策"
          onTap={() =>
            void openWebPage(policyPages.privacyPolicy, {
              title: '隐私保护政策',
              actions: <AppBarAction text="撤回" onTap={() => void backPrivacy()} />,
            })
          }
        />
        {documents.map(([title, url]) => (
          <InfoItemWidget
            key={title}
            title={title}
            onTap={() => void openWebPage(url, { title })}
          />
        ))}
        <InfoItemWidget
          title="个人信息浏览与导出"
          onTap={() => nav.open(<UserInfoPreviewExportPage />)}
        />
      </InfoItemGroup>
      <InfoItemGroup>
        <SwitchItemWidget
          title="个性化推荐管理"
          checked={recommend}
          onChange={(on) => void changeRecommend(on)}
        />
      </InfoItemGroup>
    </UserPage>
  );
}

/**
 * Each title names the row and also the web page that it opens; it is the row's key too, so it
 * must be unique.
 */
const documents = [
  ['儿童隐私政策', policyPages.childPrivacyPolicy],
  ['第三方共享清单信息', policyPages.thirdSharePolicy],
  ['个人信息收集清单', policyPages.userInfoCollectPolicy],
] as const;

async function askToKeepRecommending(): Promise<boolean> {
  const choice = await showCommonDialog({
    title: '确认关闭个性化推荐？',
    content: '关闭个性化推荐权限后，词汇专练模块将不可用，确认关闭吗？',
    confirmContent: '继续开启',
    cancelContent: '确认关闭',
  });
  // The cancel button is the one that switches off here. Any other outcome keeps the
  // recommendations, so closing the dialog in another way can't disable them.
  return choice !== 'cancel';
}

/** Withdraws the consent to the privacy policy. The app ends, and asks again at its next start. */
async function backPrivacy(): Promise<void> {
  const choice = await showCommonDialog({
    title: '撤回提醒',
    content: `如选择撤回对《隐私政策》的同意，将自动退出${edition.appName}APP，是否确认撤回同意?`,
    confirmContent: '确认',
  });
  if (choice !== 'confirm') return;
  // The app may end only once the withdrawal is stored, or the next start would still find the old
  // consent. If saving fails, the app stays open and the student is told to try again.
  await savePreference('privacy_agree', false).then(
    () => lifeCycle.exit(),
    () => toast('撤回失败,请重新撤回'),
  );
}
