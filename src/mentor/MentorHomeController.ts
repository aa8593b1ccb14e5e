import { observable } from 'mobx';
import { eventBus } from '@/base/EventBus';
import { isSuccess, type Reply } from '@/base/http/api';
import { type Mentor, noClassCode } from '@/homework/mentor';
import type { Route } from '@/platform/nav';
import { PagedList } from '@/ui/PagedList';
import { getMentorList } from './api';

export class MentorHomeController {
  readonly list: PagedList<Mentor>;
  /** The student has joined no class that could give homework. */
  @observable accessor hasNoClass = false;

  constructor(route: Route) {
    this.list = new PagedList(
      { fetch: (page, signal) => this.loadPage(page, signal), keyOf: ({ homeId }) => homeId },
      route.signal,
    );
    const renew = () => void this.list.renew();
    route.onUncover(renew);
    // A teacher may give homework at any time.
    eventBus.subscribe('event_tab_shown', (key) => key === 'mentor' && renew(), route.signal);
    void this.list.refresh();
  }

  private async loadPage(page: number, signal: AbortSignal): Promise<Reply<Mentor[]>> {
    const reply = await getMentorList(page, signal);
    if (signal.aborted) return reply;
    if (isSuccess(reply)) this.hasNoClass = false;
    if (reply.code !== noClassCode) return reply;
    this.hasNoClass = true;
    // Also when the answer is to a later page.
    this.list.items = [];
    return { ...reply, code: 0, data: [] };
  }
}
