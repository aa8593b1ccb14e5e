/*
 * Shows the student's name, phone and class, with rows that lead to the pages for changing them.
 * Everything comes from the shared user data, so the observing page redraws when that changes.
 * Region, school and teacher appear only for a student with a class, and without user data the
 * page offers to load it again.
 */
import { observer } from 'mobx-react-lite';
import { userAppConfigManager, userDataManager } from '@/base/stores';
import { nav, useUncovered } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { NetworkError } from '@/ui/defaultPages';
import { InfoItemGroup, InfoItemWidget } from '../InfoItemWidget';
import { UserPage } from '../UserPage';
import css from './UserInfoPage.module.css';

export default observer(function UserInfoPage() {
  // A change may have arrived at the server without its reply coming back.
  useUncovered(() => void userDataManager.update());
  const info = userDataManager.value;
  // Undefined until the app's configuration is there, which counts as not allowed: the name row
  // gets no tap handler.
  const changeName = userAppConfigManager.value?.changeName;
  if (!info) {
    // The result needs no handling here: once the manager has a value, the observer renders again
    // and passes this branch.
    const reload = () => busy(() => userDataManager.update());
    return (
      <UserPage title="个人信息">
        <NetworkError onTap={() => void reload()} />
      </UserPage>
    );
  }
  // Empty strings count as missing in the rows below, just as null would.
  const { realName, phone, classNo } = info;
  return (
    <UserPage title="个人信息">
      <InfoItemGroup>
        <InfoItemWidget
          title="姓名"
          value={realName || '未填写姓名'}
          onTap={changeName ? () => nav.push('/user/changeName') : undefined}
        />
      </InfoItemGroup>
      <InfoItemGroup>
        <InfoItemWidget
          title="我的手机号"
          value={phone || '未绑定'}
          onTap={() => nav.push('/login/bindPhone', phone ? { phone } : undefined)}
        />
      </InfoItemGroup>
      <InfoItemGroup>
        <InfoItemWidget
          title="班级"
          value={classNo ? `${info.gradeName}${info.className}` : '未加入班级'}
          onTap={() => nav.push(classNo ? '/user/currentClass' : '/user/joinClass')}
        />
      </InfoItemGroup>
      {classNo && (
        <>
          <InfoItemGroup>
            <InfoItemWidget
              title="所在地区"
              value={`${info.provinceName}${info.cityName}${info.boroughName}`}
            />
            <InfoItemWidget title="学校" value={info.schoolName} />
            <InfoItemWidget title="老师" value={info.teacherName} />
          </InfoItemGroup>
          {!changeName && <p className={css.note}>*部分信息如需修改，请联系老师或服务商</p>}
        </>
      )}
    </UserPage>
  );
});
