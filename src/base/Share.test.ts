import { beforeEach, expect, it, vi } from 'vitest';
import { channel } from '@/platform/channel';
import { type LinkScene, Share } from './Share';

const plugin = {
  restoreScene: vi.fn(),
  isClientInstalled: vi.fn(),
  shareCommon: vi.fn(),
};

beforeEach(() => channel('share').provide(() => plugin));

it('hands over a card with every key, in order', async () => {
  await Share.shareCommon('wechat', { shareType: 'shareWebpage', title: '学习卡', imagePath: '' });
  const [sent] = plugin.shareCommon.mock.calls[0] ?? [];
  // Compared as text because the order of keys and the explicit nulls count, which an object
  // comparison would not fully show. The empty `imagePath` stays an empty text; only absent values
  // become null.
  expect(JSON.stringify(sent)).toBe(
    '{"platformName":"wechat","shareParams":{"shareType":"shareWebpage","title":"学习卡","text":null,' +
      '"pageUrl":null,"imagePath":"","imageUrl":null,"path":null,"description":null,"webpageUrl":null,' +
      '"thumbImage":null,"hdThumbImage":null,"userName":null,"type":null,"mini_name":null}}',
  );
});

it('takes an app for missing unless the device says that it is there', async () => {
  for (const [answer, installed] of [
    [true, true],
    [false, false],
    [undefined, false],
  ]) {
    plugin.isClientInstalled.mockResolvedValue(answer);
    expect(await Share.isClientInstalled('alipay')).toBe(installed);
  }
});

it('asks for the link that opened the app, and follows none that is broken', async () => {
  const heard: LinkScene[] = [];
  Share.initNativeChannel((scene) => heard.push(scene));
  // The request for the opening link goes out after the handler is set, so a link delivered in
  // reply finds a listener.
  await vi.waitFor(() => expect(plugin.restoreScene).toHaveBeenCalled());
  const link = { path: '/student/centrallogin', params: { ticket: 'a' } };
  // In turn: a good link, a path that is no text, params that are no map, and no argument.
  for (const sent of [link, { path: 7, params: {} }, { path: '/', params: 'ticket' }, undefined]) {
    channel('share').deliver('linkWeakUp', sent);
  }
  expect(heard).toEqual([link]);
});
