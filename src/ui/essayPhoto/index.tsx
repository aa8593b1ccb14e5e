/**
 * An essay on paper becomes text: the student photographs it or picks a photo, trims it, and the
 * server reads it. Photos and what is cut out of them lie in a folder that goes with the page.
 */
import { oneAtATime } from '@/base/oneAtATime';
import { getPreference } from '@/platform/files';
import { lazyView, nav } from '@/platform/nav';
import { showCommonDialog } from '../CommonDialog';
import { hasCamera } from '../camera';
import { askPermission } from '../permissions';
import { WritingExamples } from './WritingExamples';

const OcrTool = lazyView(() => import('./OcrTool'));

interface Options {
  /** Whether to tell first how to write so that it can be read; as a rule only the first time. */
  showExample?: boolean;
}

/** Gives the text of an essay on paper; nothing when the student goes back without one. */
export const photographEssay = oneAtATime(
  async ({
    showExample = !getPreference('isFirstShowWrittingExample', false),
  }: Options = {}): Promise<string | undefined> => {
    // Without a camera there is nothing to permit, and the album still helps.
    if ((await hasCamera()) && !(await askPermission('camera', { explanation }))) return undefined;
    if (showExample && !(await nav.open<true>(<WritingExamples />).result)) return undefined;
    return nav.open<string>(<OcrTool />).result;
  },
);

/** For a student who has begun an essay: "cancel" goes on with it. */
export const askToReplaceEssay = () =>
  showCommonDialog({
    content: '检测到还有未提交的写作记录，重新拍照识别后将会清空之前的内容',
    confirmContent: '确认拍照',
    cancelContent: '查看记录',
    showClose: true,
  });

const explanation = {
  title: '无法使用相机',
  content: '此功能需要使用相机，请在设置中开启相机权限',
};
