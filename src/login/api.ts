/** The account requests of the login module. Passwords travel as their MD5 only. */
import { int, listOf, record, text } from '@/base/codec';
import { edition } from '@/base/edition';
import { api, type Params } from '@/base/http/api';
import { settings } from '@/base/settings';
import { loginInfo } from '@/base/stores';
import { deviceInfo } from '@/platform/device';
import { codeSignature } from './code/codeSignature';
import { type School, school } from './school/School';

const product = { product: edition.productWord };
const client = { client_key: 'app_student' };
const common = { ...product, utype: settings.userType, ...client };

/** Signs in. `variant` says who: each way to sign in has its own fields. */
export async function login(variant: Params) {
  return api.post(
    '/uc/session/login',
    { ...variant, is_rem: 1, ...common, client_type: 'corva_phone', ...(await deviceInfo()) },
    loginInfo,
  );
}

/** What a text message code is good for. */
export type CodeScene = 'register' | 'forgetpwd' | 'bindphone';

export const getCode = (phone: string, scene: CodeScene) =>
  api.post('/uc/sms/sendCode', { phone, scene, ...product, ...client, sk: codeSignature() });

export const resetPsd = (phone: string, code: string, pwd: string) =>
  api.post('/uc/account/resetpwd', { phone, code, pwd, ...common });

export const bindPhone = (phone: string, code: string) =>
  api.post('/uc/account/bindPhone', { phone, code, ...common });

interface NewStudent {
  name: string;
  school: School;
  phone: string;
  code: string;
  pwd: string;
}

export const requestRegisterAccount = ({ name, school, phone, code, pwd }: NewStudent) =>
  api.post('/uc/student/createStuAccount', {
    stu_name: name,
    school_id: school.id,
    phone,
    code,
    pwd,
    scene: 'register',
    ...product,
    ...client,
  });

interface SchoolQuery {
  province: number;
  city: number;
  /** -1 in a city without districts; nothing for universities. */
  borough?: number;
  /** The stages, as a sum: 1 primary, 2 junior, 4 senior, 8 university. */
  section: number;
  match?: string;
}

export const getSchool = (query: SchoolQuery, signal: AbortSignal) =>
  api.get(
    '/uc/school',
    {
      province_id: query.province,
      city_id: query.city,
      borough_id: query.borough,
      study_section: query.section,
      match: query.match ?? '',
    },
    listOf(school),
    { signal },
  );

/** Whether the outside platform's account behind a ticket is linked to one of the app. */
export const centerLoginHasBindAccount = (ticket: string) =>
  api.get('/uc/morvan/checkBind', { ticket }, record({ bindStatus: int('bind_status') }));

export const centerLoginBindAccount = (ticket: string, account: string, pwd: string) =>
  api.post('/uc/morvan/bind', { ticket, account, pwd });

export const centerLoginCreateNewAccount = (ticket: string) =>
  api.post(
    '/uc/morvan/createAccount',
    { ticket },
    record({ account: text('account'), password: text('pwd') }),
  );
