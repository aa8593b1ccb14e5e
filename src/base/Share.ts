/** Sharing with other apps, and links that open this one: the device's plug-in behind "share". */
import { channel } from '@/platform/channel';
import { field, isMap, maybe, oneOf, type RecordOf, record, text } from './codec';
import { debugLog } from './debugLog';

const share = channel('share');

type SharePlatform = 'wechat' | 'alipay';

/** A card as the other app shows it. The plug-in wants every key, with null for what is empty. */
const shareParamsModel = record({
  shareType: field(
    'shareType',
    oneOf({ shareWebpage: 'shareWebpage', shareMiniprogram: 'shareMiniprogram' }),
  ),
  title: maybe(text('title')),
  text: maybe(text('text')),
  /** What a link card opens. */
  pageUrl: maybe(text('pageUrl')),
  imagePath: maybe(text('imagePath')),
  imageUrl: maybe(text('imageUrl')),
  path: maybe(text('path')),
  description: maybe(text('description')),
  /** What opens where the mini-program can't. */
  webpageUrl: maybe(text('webpageUrl')),
  thumbImage: maybe(text('thumbImage')),
  hdThumbImage: maybe(text('hdThumbImage')),
  userName: maybe(text('userName')),
  type: maybe(text('type')),
  miniName: maybe(text('mini_name')),
});
type ShareParams = RecordOf<typeof shareParamsModel>;

export interface LinkScene {
  path: string;
  params: Record<string, unknown>;
}

export const Share = {
  submitPolicyGrantResult: () => share.invoke('submitPolicyGrantResult', { isGranted: true }),

  /** No answer means that the app isn't there. */
  isClientInstalled: async (platformName: SharePlatform) =>
    (await share.invoke('isClientInstalled', { platformName })) === true,

  shareCommon: (
    platformName: SharePlatform,
    params: Pick<ShareParams, 'shareType'> & Partial<ShareParams>,
  ) =>
    share.invoke('shareCommon', {
      platformName,
      shareParams: shareParamsModel.write(shareParamsModel.create(params)),
    }),

  /** Hears links into the app; one that opened it comes first. */
  initNativeChannel(listener: (scene: LinkScene) => void): void {
    share.handle((method, argument) => {
      if (method !== 'linkWeakUp' || !isMap(argument)) return;
      const { path, params } = argument;
      if (typeof path === 'string' && isMap(params)) listener({ path, params });
    });
    share.invoke('restoreScene').catch((error) => debugLog(error, 'warning'));
  },
};
