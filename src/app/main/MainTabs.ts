import { observable } from 'mobx';
import { eventBus } from '@/base/EventBus';
import { Statistics } from '@/base/Statistics';
import { userAppConfigManager } from '@/base/stores';
import { sleep } from '@/platform/abort';
import { untilLoaded } from '@/platform/importing';
import { nav, type Route } from '@/platform/nav';
import { noteTab } from '../crashReports';

interface Tab {
  key: string;
  label: string;
  /** The name of the page that stands in the tab. */
  page: string;
}

const knownTabs: Tab[] = [
  { key: 'study', label: '学习', page: '/home/main' },
  { key: 'mentor', label: '布置', page: '/mentor/main' },
  { key: 'practice', label: '练习', page: '/oral/main' },
  { key: 'paper', label: '备考', page: '/paper/main' },
  { key: 'force', label: '美文自学', page: '/home/force' },
  { key: 'user_center', label: '我的', page: '/user/main' },
  { key: 'spoken', label: '口语家教', page: '/spoken/main' },
];

export class MainTabs {
  readonly tabs = (userAppConfigManager.value?.module?.tabModule ?? []).flatMap(
    (key) => knownTabs.find((tab) => tab.key === key) ?? [],
  );
  /** The spoken tutor, when it is the middle one of an odd number of tabs, is a raised button. */
  readonly raised = this.tabs.findIndex(
    ({ key }, at) => key === 'spoken' && at === (this.tabs.length - 1) / 2,
  );
  @observable accessor current = 0;
  /** A tab's page is built when the student first comes to it, and stays. */
  readonly visited = observable.set([0]);

  constructor(route: Route) {
    const { signal } = route;
    const show = (key: string) => () => this.show(key);
    eventBus.subscribe('event_tab_push_to_study', show('study'), signal);
    eventBus.subscribe('event_tab_push_to_mentor', show('mentor'), signal);
    eventBus.subscribe('event_tab_push_to_paper', show('paper'), signal);
    eventBus.subscribe(
      'event_tab_push_to_spoken',
      () => {
        if (this.show('spoken')) Statistics.onEvent('stu_spoken', { from: 'tab' });
      },
      signal,
    );
    void this.loadTabs(signal);
  }

  select(at: number): void {
    noteTab(at);
    this.visited.add(at);
    this.current = at;
    if (at === 0) eventBus.post('event_tab_push_to_home');
    eventBus.post('event_tab_shown', this.tabs[at]?.key);
  }

  /** Once the first tab stands, the others follow without a hurry: they then need no network to open. */
  private async loadTabs(signal: AbortSignal): Promise<void> {
    for (const { page } of this.tabs) {
      await untilLoaded(() => nav.preload(page));
      await sleep(1000, signal);
    }
  }

  /** Whether there is a tab of that key. */
  private show(key: string): boolean {
    const at = this.tabs.findIndex((tab) => tab.key === key);
    if (at >= 0) this.select(at);
    return at >= 0;
  }
}
