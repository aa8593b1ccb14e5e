import { observer } from 'mobx-react-lite';
import { type UserInfo, userDataManager, userSettingManager } from '@/base/stores';
import { maskedPhone } from '@/base/text';
import { nav, useController, useUncovered } from '@/platform/nav';
import { InfoItemWidget } from './InfoItemWidget';
import css from './MineHomePage.module.css';

class MineHomeController {
  constructor() {
    void userDataManager.init();
    void userSettingManager.init();
  }
}

export default observer(function MineHomePage() {
  useController(MineHomeController);
  useUncovered(() => void userDataManager.update());
  const info = userDataManager.value;
  const mustChangePassword = userSettingManager.value?.isUpdatePwd === false;

  const rows = [
    {
      title: '个人信息',
      icon: 'mine/mine_home_user_info',
      page: '/user/info',
      value: hintFor(info),
    },
    { title: '在线客服', icon: 'mine/mine_home_service', page: '/user/question' },
    {
      title: '设置',
      icon: 'mine/mine_home_settings',
      page: '/user/settings',
      value: mustChangePassword ? '请前往修改密码' : '',
    },
  ].filter(({ page }) => nav.has(page));

  return (
    <div className={css.page}>
      <header className={css.header}>{info && displayName(info)}</header>
      <div className={css.card}>
        {rows.map(({ page, ...row }) => (
          <InfoItemWidget key={page} {...row} onTap={() => nav.push(page)} />
        ))}
      </div>
    </div>
  );
});

const displayName = ({ realName, nickName, phone, uid }: UserInfo) =>
  realName || nickName || (phone && maskedPhone(phone)) || String(uid);

/** What the student still has to do in the profile. */
function hintFor(info: UserInfo | undefined): string {
  if (!info) return '';
  if (!info.realName) return '请完善信息';
  return info.classNo ? '' : '请加入班级';
}
