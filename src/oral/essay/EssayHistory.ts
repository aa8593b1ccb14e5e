import type { Route } from '@/platform/nav';
import { PagedList } from '@/ui/PagedList';
import { type AIWritingHistory, getAIWritingHistory } from './api';

/** The essays that the student has handed in, the latest first. */
export class EssayHistory {
  readonly list: PagedList<AIWritingHistory>;

  constructor(route: Route) {
    this.list = new PagedList(
      { fetch: getAIWritingHistory, pageSize: 15, keyOf: ({ id }) => id, namesEnd: true },
      route.signal,
    );
    void this.list.refresh();
    // Meanwhile an essay may have been handed in or corrected.
    route.onUncover(() => void this.list.renew());
  }
}
