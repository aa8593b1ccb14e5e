/*
 * Runs jumpToPage against the real event bus and navigation stack, with only the toast replaced.
 * Each test starts with one open page, so a stack of length one means that nothing was opened.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { eventBus } from '@/base/EventBus';
import { nav } from '@/platform/nav';

/**
 * Hoisted, because the mock below is lifted above ordinary declarations and needs it when its
 * factory runs.
 */
const toast = vi.hoisted(() => vi.fn());
vi.mock('./toast', () => ({ toast }));
const { jumpToPage } = await import('./jumpToPage');

beforeEach(() => {
  toast.mockClear();
  nav.register(['/app/main', '/oral/list'].map((name) => ({ name, view: () => null })));
  nav.reset('/app/main');
});

it('turns to a tab instead of opening its page again', () => {
  const turned = vi.fn();
  eventBus.subscribe('event_tab_push_to_study', turned, nav.top?.signal);
  jumpToPage({ router: '/home/main' });
  expect(turned).toHaveBeenCalledTimes(1);
  expect(nav.stack).toHaveLength(1);
});

it('opens a known page with the data as its arguments', () => {
  jumpToPage({ router: '/oral/list', data: { text: '音标' } });
  expect(nav.top?.options).toMatchObject({ name: '/oral/list', args: { text: '音标' } });
});

it('tells of a page that this app does not have', () => {
  jumpToPage({ router: '/not/here', data: null });
  expect(toast).toHaveBeenCalledWith('功能开发中，敬请期待…');
  expect(nav.stack).toHaveLength(1);
});

// The last two are maps but still fail: a router that is a number, and a known page whose data is
// text. Neither gets as far as the toast for unknown pages.
it.each([undefined, null, [], {}, { router: 3 }, { router: '/oral/list', data: 'text' }])(
  'opens nothing for %j',
  (jumpData) => {
    jumpToPage(jumpData);
    expect(nav.stack).toHaveLength(1);
    expect(toast).not.toHaveBeenCalled();
  },
);
