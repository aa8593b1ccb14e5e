/*
 * Reports a tap on a recommended entry and then follows its jump data. The vocabulary entry first
 * needs a consent, which is saved as a preference and not asked for again while that is set.
 */
import { isMap } from '@/base/codec';
import { Statistics } from '@/base/Statistics';
import { getPreference, savePreference } from '@/platform/files';
import { showCommonDialog } from '@/ui/CommonDialog';
import type { Recommended } from '../api';
import { openJumpData } from '../jumpData';

/** Opens a recommended part of the app. */
export async function openRecommended({ key, text, jumpData }: Recommended): Promise<void> {
  Statistics.onEvent('stu_hot_recommend', { type: text });
  if (key === 'vocabulary') {
    if (await mayRecommend()) openJumpData(jumpData);
    return;
  }
  // The copy swaps the whole `data` for the title: { a: 1, data: { b: 2 } } keeps `a` and loses
  // `b`.
  if (isMap(jumpData)) openJumpData({ ...jumpData, data: { title: text } });
  if (key === 'spoken') Statistics.onEvent('stu_spoken', { from: '金刚区' });
}

/** The vocabulary page chooses by what the student can do, which takes a consent. */
async function mayRecommend(): Promise<boolean> {
  if (getPreference('recommendStatus', false)) return true;
  const choice = await showCommonDialog({
    title: '开启个性化推荐',
    content:
      '该模块需要你授权开启个性化推荐权限，以帮助系统根据你的掌握情况进行内容推荐，后续你也可以到“我的—设置—隐私保护”中去关闭',
    confirmContent: '同意开启',
    cancelContent: '关闭',
  });
  // Without a consent nothing is saved, so the next tap asks again.
  if (choice !== 'confirm') return false;
  void savePreference('recommendStatus', true);
  return true;
}
