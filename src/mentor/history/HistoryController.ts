import { observable } from 'mobx';
import { userAppConfigManager } from '@/base/stores';
import type { Route } from '@/platform/nav';
import { PagedList } from '@/ui/PagedList';
import { getHistoryList, type HistoryKind, type MentorHistory } from '../api';

const labels: Record<HistoryKind, string> = {
  homework: '课后练习',
  classRoom: '课堂练习',
  schoolExam: '机房考试',
};

/** Each history is a list of its own, so what comes late for one never shows under another. */
export class HistoryController {
  readonly tabs: { key: HistoryKind; label: string }[];
  readonly lists: Record<HistoryKind, PagedList<MentorHistory>>;
  @observable accessor shown: HistoryKind = 'homework';

  constructor(route: Route) {
    const { showClassRoom, showSchoolExam } = userAppConfigManager.value ?? {};
    const isOffered = { homework: true, classRoom: showClassRoom, schoolExam: showSchoolExam };
    const kinds = Object.keys(labels) as HistoryKind[];
    this.tabs = kinds.filter((kind) => isOffered[kind]).map((key) => ({ key, label: labels[key] }));
    const load = (kind: HistoryKind) => {
      const list = new PagedList<MentorHistory>(
        {
          fetch: (page, signal) => getHistoryList(kind, page, signal),
          // What was done again stands there once for each time, what was never done has no record.
          keyOf: ({ homeId, hwStudyId }) => `${homeId} ${hwStudyId}`,
        },
        route.signal,
      );
      void list.refresh();
      return list;
    };
    this.lists = {
      homework: load('homework'),
      schoolExam: load('schoolExam'),
      classRoom: load('classRoom'),
    };
    // A report leads on to doing the homework again.
    route.onUncover(() => void this.lists[this.shown].renew());
  }
}
