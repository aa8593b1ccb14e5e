/** What the app knows of the signed-in student. Everything here ends with the session. */
import { api } from '../http/api';
import { userInfo, userSetting } from './records';
import { StudentRecord } from './StudentRecord';

export {
  forgetPasswords,
  type LoginType,
  loginDataManager,
  type Remembered,
  readRemembered,
  remember,
} from './LoginDataManager';
export {
  type Account,
  type LoginInfo,
  loginInfo,
  type UserAppConfig,
  type UserInfo,
  type UserSetting,
  userAppConfig,
} from './records';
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
