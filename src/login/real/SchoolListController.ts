import { observable, observableRef } from 'mobx';
import { isSuccess } from '@/base/http/api';
import { sleep } from '@/platform/abort';
import type { Route } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { Load } from '@/ui/Load';
import { getSchool } from '../api';
import { areaOf, type School, savedSchools } from '../school/School';
import type { RealLoginController } from './RealLoginController';

/** The stages that the list can be narrowed to, with the code that the server knows them by. */
export const showStageTypes = {
  all: { code: 7, label: '全部' },
  primary: { code: 1, label: '小学' },
  middle: { code: 2, label: '初中' },
  high: { code: 4, label: '高中' },
};
export type ShowStageType = keyof typeof showStageTypes;
const college = 8;

/** Finds a school for the sign-in form that the page was opened from: by its letter or its name. */
export class SchoolListController {
  readonly form: RealLoginController;
  /** Nothing until there is a list. */
  @observableRef accessor schools: School[] | undefined;
  /** Why the list didn't come, if it didn't. */
  @observable accessor failure: string | undefined;
  @observable accessor stage: ShowStageType = 'all';
  @observable accessor keyword = '';
  /** The search field was entered: earlier finds stand in place of the list. */
  @observable accessor isSearching = false;
  @observableRef accessor history: School[] = [];
  readonly found: Load<School[]>;

  constructor(private readonly route: Route) {
    this.form = route.args as RealLoginController;
    this.found = new Load((signal) => this.fetch('all', this.keyword, signal), route.signal);
    void this.getSchoolList('all');
    void savedSchools.readHistory(this.form.isCollege).then((history) => {
      this.history = history;
    });
  }

  get view(): 'list' | 'history' | 'found' {
    if (this.keyword) return 'found';
    return this.isSearching ? 'history' : 'list';
  }

  async getSchoolList(stage: ShowStageType): Promise<void> {
    this.stage = stage;
    // A box that only flashes up would look like a fault.
    const [reply] = await busy(() => Promise.all([this.fetch(stage), sleep(500)]));
    if (!this.route.isOpen) return;
    this.failure = isSuccess(reply) ? undefined : reply.msg;
    this.schools = reply.data;
  }

  /** Looks for the keyword as it stands. */
  search(): void {
    if (this.keyword) void this.found.refresh();
  }

  async changeArea(): Promise<void> {
    if (await this.form.chooseArea(this.route.signal)) await this.getSchoolList('all');
  }

  choose(school: School): void {
    void this.form.selectSchool(school, this.view !== 'list');
    this.route.close();
  }

  chooseFromHistory(school: School): void {
    this.form.area.chosen = areaOf(school, this.form.isCollege);
    this.choose(school);
  }

  forget(school: School): void {
    this.history = this.history.filter((other) => other !== school);
    void savedSchools.saveHistory(this.history, this.form.isCollege);
  }

  /** Leaves the search, or the page. */
  clickGoBack(): void {
    if (this.view === 'history') this.isSearching = false;
    else this.route.close();
  }

  private fetch(stage: ShowStageType, match?: string, signal = this.route.signal) {
    const { area, isCollege } = this.form;
    const { province = -1, city = -1, borough } = area.chosen ?? {};
    const place = isCollege ? { province, city } : { province, city, borough };
    const section = isCollege ? college : showStageTypes[stage].code;
    return getSchool({ ...place, section, match }, signal);
  }
}

interface SchoolGroup {
  tag: string;
  schools: School[];
}

/** Groups schools under the first letters of their names; what has none comes last. */
export function indexSchools(schools: readonly School[]): SchoolGroup[] {
  const groups = new Map<string, School[]>();
  for (const school of schools) {
    const letter = school.key.toUpperCase();
    const tag = /[A-Z]/.test(letter) ? letter : '#';
    groups.set(tag, [...(groups.get(tag) ?? []), school]);
  }
  const last = (tag: string) => (tag === '#' ? 1 : 0);
  return Array.from(groups, ([tag, schools]) => ({ tag, schools })).sort(
    (a, b) => last(a.tag) - last(b.tag) || (a.tag < b.tag ? -1 : 1),
  );
}
