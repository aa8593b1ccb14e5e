/** The account requests of the login module. Passwords travel as their MD5 only. */

import { edition } from '@/base/edition';
import { api, type Params } from '@/base/http/api';
import { settings } from '@/base/settings';
import { loginInfo } from '@/base/stores';
import { deviceInfo } from '@/platform/device';

const common = () => ({
  product: edition.productWord,
  utype: settings.userType,
  client_key: 'app_student',
});

/** Signs in. `variant` says who: each way to sign in has its own fields. */
export async function login(variant: Params) {
  return api.post(
    '/uc/session/login',
    { ...variant, is_rem: 1, ...common(), client_type: 'corva_phone', ...(await deviceInfo()) },
    loginInfo,
  );
}
