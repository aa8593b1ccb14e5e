/** The records of the signed-in student: login, profile, settings and module configuration. */
import {
  field,
  flag,
  int,
  list,
  map,
  maybe,
  oneOf,
  type RecordOf,
  record,
  string,
  text,
} from '../codec';

const account = record({
  className: text('class_name'),
  avatar: text('avatar'),
  loginType: text('login_type'),
  phone: maybe(text('phone')),
  account: maybe(text('account')),
  studentNumber: maybe(text('student_number')),
  qvNumber: maybe(text('qv_number')),
  schoolId: maybe(int('school_id')),
});
export type Account = RecordOf<typeof account>;

export const loginInfo = record({
  uid: maybe(text('uid')),
  token: maybe(text('token')),
  bindPhone: maybe(text('bind_phone')),
  /** The accounts that one password matched; such a reply carries no token. */
  accounts: maybe(list('accounts', account)),
});
export type LoginInfo = RecordOf<typeof loginInfo>;

/** Whether a card is paid for, tried out or run out. */
export const cardUseStatus = oneOf({ overdue: 0, buyUse: 1, tryUse: 2, init: 3, freeUse: 4 });

const cardInfo = record({
  cardId: int('card_id', 0),
  goodsId: int('goods_id', 0),
  cardName: text('card_name', ''),
  endTime: text('end_time', ''),
  remainDay: int('remain_day', 0),
  tryDay: int('try_day', 0),
  useStatus: field('use_status', cardUseStatus, 'overdue'),
  cardType: field('card_type', oneOf({ unknown: 0, vip: 1, content: 2 }), 'content'),
  mode: field('mode', oneOf({ charge: 1, free: 2 }), 'charge'),
});

const goodSpecification = record({
  id: int('id'),
  showTag: int('show_tag', 0),
  validTimeText: text('valid_time_text'),
  priceDay: text('price_day'),
  originPrice: text('origin_price'),
  discountPrice: text('discount_price'),
  addition: maybe(text('addition')),
  isValid: flag('is_valid', true),
  invalidReason: maybe(text('invalid_reason')),
  upgradeDesc: maybe(text('upgrade_desc')),
});

const goodsInfo = record({
  goodsId: int('goods_id', 0),
  cardId: int('card_id', 0),
  goodsName: text('goods_name', ''),
  images: list('images', string, []),
  status: field('status', oneOf({ valid: 1, invalid: 2 }), 'invalid'),
  goodsSpecs: maybe(list('goods_specs', goodSpecification)),
  refundTime: int('refund_time', 7),
});

const studyCard = record({
  cardInfo: field('card_info', cardInfo, cardInfo.create()),
  goodsInfo: field('goods_info', goodsInfo, goodsInfo.create()),
});

export const userInfo = record({
  uid: int('uid'),
  realName: text('real_name'),
  nickName: text('nick_name'),
  avatar: text('avatar'),
  stuNo: text('stu_no'),
  qvNum: text('qv_num'),
  schoolId: int('school_id'),
  schoolName: text('school_name'),
  provinceName: text('province_name'),
  cityName: text('city_name'),
  boroughName: text('borough_name'),
  classId: int('class_id'),
  className: text('class_name'),
  historyClassName: maybe(text('history_class_name')),
  classNo: text('class_no'),
  grade: int('grade'),
  gradeName: text('grade_name'),
  teacherId: int('teacher_id'),
  teacherName: text('teacher_name'),
  phone: text('phone'),
  studySection: int('study_section', -1),
  studyCardList: maybe(list('study_card_list', studyCard)),
});
export type UserInfo = RecordOf<typeof userInfo>;

export const userSetting = record({
  /** The student has changed the password that the account came with. */
  isUpdatePwd: flag('is_update_pwd'),
  isRequestDelete: int('is_request_delete', 0),
});

const showModule = record({
  tabModule: list('tab_module', string),
  mainModule: list('main_module', string, [
    'mentor',
    'dub',
    'phonetic',
    'hot_recommend',
    'teach_aterials',
    'sync_ai',
  ]),
  paperModule: list('paper_module', string, ['paper', 'special_spoken', 'special_write']),
});

const engineDefaults = {
  all: {
    connectTimeout: 30,
    responseTimeout: 30,
    speech: '4',
    online: true,
    switch_engine_off: false,
    onlineConfig: { adjust: '4', scale: '1.0' },
    offlineConfig: { adjust: '4', scale: '1.0' },
  },
};

/** What the server lets this student see, and in which order. */
export const userAppConfig = record({
  module: maybe(field('module', showModule)),
  /** Settings of the speech engine, passed on as they are. */
  whickSDK: field('whickSDK', map, engineDefaults),
  /** Study cards can be bought in the app. */
  supportPay: flag('support_pay', false),
  showCard: flag('show_card', true),
  /** The history of homework lists exams in the computer room, and what was done in class. */
  showSchoolExam: flag('show_school_exam', false),
  showClassRoom: flag('show_class_room', false),
  /** The student may change the own name. */
  changeName: flag('change_name', false),
  /** Where a parent can be asked to pay: 1 in both outside apps, 2 in wechat only, 3 in alipay only. */
  payType: int('pay_type', 1),
});
export type UserAppConfig = RecordOf<typeof userAppConfig>;
