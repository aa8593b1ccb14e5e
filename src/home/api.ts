/** The requests of the study tab, and what they give. */
import {
  anything,
  field,
  flag,
  int,
  list,
  maybe,
  optional,
  type RecordOf,
  record,
  rows,
  text,
} from '@/base/codec';
import { api, type Reply } from '@/base/http/api';
import { phoneticsItem } from '@/exercise';
import { mentor, noClassCode } from '@/homework/mentor';

const bannerInfo = record({
  /** The address of the picture. */
  url: text('url'),
  jumpData: field('jump_data', anything, undefined),
});
export type BannerInfo = RecordOf<typeof bannerInfo>;

const banners = record({ list: list('list', bannerInfo, []) });

export async function getBannerResult(signal: AbortSignal): Promise<Reply<BannerInfo[]>> {
  const reply = await api.post('/stu/index/banner', {}, optional(banners), { signal });
  return { ...reply, data: reply.data?.list ?? [] };
}

const mentorInfo = record({
  /** How many are still to do; the list holds only the first one. */
  num: int('num'),
  info: list('info', mentor, []),
});

/** The homework to do next, or that the student has joined no class that could give any. */
export type MentorInfo = RecordOf<typeof mentorInfo> | 'noClass';

export async function getMentorList(signal: AbortSignal): Promise<Reply<MentorInfo>> {
  const path = '/stu/mentor/getindexmentorlist';
  const reply = await api.get(path, { limit: '1' }, optional(mentorInfo), { signal });
  if (reply.code === noClassCode) return { ...reply, code: 0, data: 'noClass' };
  return { ...reply, data: reply.data ?? mentorInfo.create({ num: 0 }) };
}

const recommended = record({
  key: text('key', ''),
  text: text('text', ''),
  img: text('img', ''),
  jumpData: field('jump_data', anything, undefined),
});
/** A recommended part of the app. */
export type Recommended = RecordOf<typeof recommended>;

export const getRecommendedList = (signal: AbortSignal) =>
  api.get('/stu/index/indexsync', {}, rows(recommended), { signal });

const qualityTextBookItem = record({
  id: int('id', 0),
  name: text('name', ''),
  /** The address of the cover, which names the category. */
  pic: text('pic', ''),
});
/** A category of quality textbooks. */
export type QualityTextBookItem = RecordOf<typeof qualityTextBookItem>;

export const getQualityTextBookList = (signal: AbortSignal) =>
  api.get('/stu/category/categoryList', {}, rows(qualityTextBookItem), { signal });

const homePhoneticsItem = record({
  ...phoneticsItem.fields,
  /** It is what the student practised last. */
  lastDo: flag('last_do', false),
  bookId: int('book_id', 0),
  unitId: int('unit_id', 0),
});
/** A sound to practise. */
export type HomePhoneticsItem = RecordOf<typeof homePhoneticsItem>;

const firstScreen = record({ list: list('list', homePhoneticsItem, []) });

export async function getPhoneticList(signal: AbortSignal): Promise<Reply<HomePhoneticsItem[]>> {
  const path = '/stu/phonetic/firstScreen';
  const reply = await api.get(path, { type: 1 }, optional(firstScreen), { signal });
  return { ...reply, data: reply.data?.list ?? [] };
}

const dubbing = record({
  id: int('id', 0),
  bookId: int('book_id', 0),
  name: text('name', ''),
  imgUrl: text('img_url', ''),
  /** As the student reads it. */
  duration: text('duration', ''),
});
/** A clip for dubbing. */
export type Dubbing = RecordOf<typeof dubbing>;

/** The clips that follow on one of them, or the first ones for 0. */
export const getDubbingList = (id: number, signal: AbortSignal) =>
  api.get('/stu/practice/changedubbbatch', { id }, rows(dubbing), { signal });

const selectBook = record({
  id: int('id'),
  name: text('name'),
  categoryId: int('category_id'),
  grade: int('grade'),
  studySection: int('study_section'),
});
/** The textbook that the practice follows. */
export type SelectBook = RecordOf<typeof selectBook>;

const unit = record({ id: int('id'), name: text('name'), pic: text('pic') });
export type Unit = RecordOf<typeof unit>;

const unitInfo = record({
  /** The book that the units belong to, unless it is the one that was asked for. */
  selectBook: maybe(field('select_book', selectBook)),
  /** The unit that the student is at; a book may have none. */
  selectUnit: maybe(field('select_unit', record({ id: int('id') }))),
  unitList: list('unit_list', unit, []),
});
export type UnitInfo = RecordOf<typeof unitInfo>;

export const getSyncAIStudyUnitList = (bookId: number, signal: AbortSignal) =>
  api.get('/stu/category/getUnitList', { book_id: bookId }, unitInfo, { signal });

const syncIcon = record({
  key: text('key', ''),
  text: text('text', ''),
  img: text('img', ''),
  total: int('total', 0),
  finish: int('finish', 0),
  isOpen: flag('is_open', false),
  jumpData: field('jump_data', anything, undefined),
});
/** A kind of practice in a unit, with how much of it the student has done. */
export type SyncIcon = RecordOf<typeof syncIcon>;

const unitItems = record({
  detail: maybe(field('detail', record({ iconList: list('icon_list', syncIcon, []) }))),
});

export async function getSyncAIStudyUnitItemList(
  bookId: number,
  unitId: number,
  signal: AbortSignal,
): Promise<Reply<SyncIcon[]>> {
  const asked = { book_id: bookId, unit_id: unitId };
  const reply = await api.get('/stu/syncAi/index', asked, optional(unitItems), { signal });
  return { ...reply, data: reply.data?.detail?.iconList ?? [] };
}
