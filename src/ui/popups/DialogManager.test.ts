/*
 * Drives the shared dialogManager through the real navigation, from the fetched list to the
 * pressed button. Replies come from a map that the HTTP adapter reads, and dialogs are recorded so
 * that a test can close them with a choice. As the manager outlives each test, its flags have to
 * be put back.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { eventBus } from '@/base/EventBus';
import { type Envelope, http } from '@/base/http/Http';
import { nav, type Route } from '@/platform/nav';

const shown = vi.hoisted(() => [] as { content: unknown; choose: (choice?: string) => void }[]);
const toast = vi.hoisted(() => vi.fn());
vi.mock('../toast', () => ({ toast }));
vi.mock('../CommonDialog', () => ({
  showCommonDialog({ content }: { content: unknown }) {
    // A real route in the dialog layer: closing it ends the wait in the manager with the given
    // choice.
    const route = nav.open<string>(null, { layer: 'dialog' });
    shown.push({ content, choose: (choice) => route.close(choice) });
    return route.result;
  },
}));
const { dialogManager } = await import('./DialogManager');

vi.stubGlobal('location', new URL('http://localhost/'));

/**
 * Long enough for the manager's zero-length sleep and the pending promises to finish before a test
 * looks.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 5));
const popup = (content: string, button: object = {}) => ({
  content,
  btn_list: [{ text: '以后再说' }, { text: '去看看', ...button }],
});
const replies = new Map<string, Envelope>();
const asked = vi.fn();
let page: Route;

async function open(...data: unknown[]): Promise<void> {
  replies.set('/uc/user/getPopup', { code: 0, data });
  await dialogManager.reqDialogPopup(page);
  await settled();
}
const choose = async (choice?: string) => {
  shown.at(-1)?.choose(choice);
  await settled();
};
const contents = () => shown.map(({ content }) => content);

beforeEach(() => {
  http.client.defaults.adapter = async (config) => {
    asked(config.method, config.url);
    // An address without a prepared reply gets code -1, which counts as a failure.
    const data = replies.get(config.url ?? '') ?? { code: -1, msg: 'offline' };
    return { data, status: 200, statusText: '', headers: {}, config };
  };
  nav.register(['/app/main', '/some/page', '/unknown'].map((name) => ({ name, view: () => null })));
  page = nav.reset('/app/main');
});

afterEach(() => {
  dialogManager.isSqueezedOut = false;
  dialogManager.isForceUpdate = false;
  shown.length = 0;
  toast.mockClear();
  asked.mockClear();
});

it('shows the next pop-up only after another page has closed', async () => {
  // Two of the four are dropped: one of another type, one without buttons. "close" matches neither
  // button, so nothing is performed.
  await open(popup('first'), { type: 'other' }, { content: 'no button' }, popup('second'));
  expect(contents()).toEqual(['first']);
  await choose('close');
  expect(contents()).toEqual(['first']);
  nav.push('/some/page').close();
  await settled();
  expect(contents()).toEqual(['first', 'second']);
});

it('keeps pop-ups off other pages and out of the next session', async () => {
  // The list arrives while another page is on top, so it is kept and shown only once that page
  // closes.
  const other = nav.push('/some/page');
  await open(popup('first'), popup('second'));
  expect(contents()).toEqual([]);
  other.close();
  await settled();
  await choose();
  page = nav.reset('/app/main');
  // The new page fetches an empty list; "second", still waiting until then, must not appear when a
  // page closes over it.
  await open();
  nav.push('/some/page').close();
  await settled();
  expect(contents()).toEqual(['first']);
});

it.each([
  ['the account was signed in elsewhere', 'isSqueezedOut'],
  ['the app must be updated', 'isForceUpdate'],
] as const)('asks for nothing once %s', async (_, flag) => {
  dialogManager[flag] = true;
  await open(popup('first'));
  expect(asked).not.toHaveBeenCalled();
});

it('performs what a button lists, and what follows on the reply to its request', async () => {
  const turned = vi.fn();
  eventBus.subscribe('event_tab_push_to_paper', turned, page.signal);
  replies.set('/stu/gift', { code: 0, msg: '已领取' });
  // The empty msg gives way to the one in the reply, shown for the default 2000.
  const event = {
    success: [{ action: 'toast', args: { msg: '' } }],
    failure: [{ action: 'toast', args: { msg: '领取失败', duration: 500 } }],
  };
  const gift = (url: string) => ({ action: 'api', api_data: { url, method: 'post', event } });
  // Turning to a tab closes no page, so it is show_next_pop that brings up "next".
  const toPapers = { action: 'jump', jump_data: { router: '/paper/main' }, show_next_pop: true };
  // The first button holds a list of actions, the second is an action itself. Nothing is prepared
  // for "/gone", so its failure list runs.
  await open(popup('gift', { event: [gift('/stu/gift'), toPapers] }), popup('next', gift('/gone')));
  await choose('confirm');
  expect(turned).toHaveBeenCalledTimes(1);
  expect(toast.mock.calls).toEqual([['已领取', 2000]]);
  expect(contents()).toEqual(['gift', 'next']);
  await choose('confirm');
  expect(toast).toHaveBeenLastCalledWith('领取失败', 500);
});
