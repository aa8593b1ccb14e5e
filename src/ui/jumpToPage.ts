import { isMap } from '@/base/codec';
import { eventBus } from '@/base/EventBus';
import { nav } from '@/platform/nav';
import { toast } from './toast';

/** Pages that stand in a tab: the tab host turns to them. */
const tabs = {
  '/home/main': 'event_tab_push_to_study',
  '/mentor/main': 'event_tab_push_to_mentor',
  '/paper/main': 'event_tab_push_to_paper',
  '/spoken/main': 'event_tab_push_to_spoken',
} as const;
const isTab = (router: string): router is keyof typeof tabs => Object.hasOwn(tabs, router);

/**
 * Opens the target of a picture, an icon or a button as the server names it: {router, data}, with
 * the page's arguments as data. What isn't of that form opens nothing.
 */
export function jumpToPage(jumpData: unknown): void {
  if (!isMap(jumpData)) return;
  const { router, data = null } = jumpData;
  if (typeof router !== 'string' || !(data === null || isMap(data))) return;
  if (isTab(router)) eventBus.post(tabs[router]);
  else if (nav.has(router)) nav.push(router, data ?? undefined);
  else toast('功能开发中，敬请期待…');
}
