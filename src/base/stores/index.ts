/**
 * What the app knows of the signed-in student. All of it ends with the session but for what the
 * sign-in pages remember.
 */
import { api } from '../http/api';
import { userInfo, userSetting } from './records';
import { StudentRecord } from './StudentRecord';

export { loginDataManager } from './LoginDataManager';
export {
  type Account,
  cardUseStatus,
  type LoginInfo,
  loginInfo,
  type UserAppConfig,
  type UserInfo,
  userAppConfig,
} from './records';
export {
  forgetPasswords,
  type Remembered,
  readRemembered,
  remember,
  rememberedAccount,
} from './remembered';
export { paperSelection, trainSelection } from './StoredSelection';
export { userAppConfigManager } from './UserAppConfigManager';

export const userDataManager = new StudentRecord('userInfo', userInfo, () =>
  api.get('/stu/student/getuserinfo', {}, userInfo),
);

export const fetchUserSettingInfo = () => api.get('/uc/account/getSetting', {}, userSetting);

export const userSettingManager = new StudentRecord(
  'userSetting',
  userSetting,
  fetchUserSettingInfo,
);
