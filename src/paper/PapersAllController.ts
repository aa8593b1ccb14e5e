/*
 * Holds the grade and type that the list of exam sets is filtered by, and loads the sets that
 * match. Each of the two change methods makes sure that its choices are there, shows them on a
 * sheet, stores the pick and starts the load again. The choices are written into the object that
 * came with the route, so whoever passed it in can hand it on to the next page.
 */
import { observableRef } from 'mobx';
import { getSectionGradeList, type SectionGrade } from '@/base/grades';
import { isSuccess, type Reply } from '@/base/http/api';
import type { Route } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { type FilterItem, pickFromSheet } from '@/ui/FilterSheet';
import { Load } from '@/ui/Load';
import { toast } from '@/ui/toast';
import { getPapers, getPapersTypeInfo, type Papers } from './api';

/** What there is to choose from. It is fetched once and outlives the page. */
export interface FilterLists {
  gradeSections: readonly SectionGrade[];
  paperTypes: readonly FilterItem[];
}

const defaultGrade: FilterItem = { id: 0, name: '全部年级' };
const defaultType: FilterItem = { id: 0, name: '全部类型' };

/** All exam sets of a grade and a type. */
export class PapersAllController {
  @observableRef accessor grade = defaultGrade;
  @observableRef accessor type = defaultType;
  readonly load: Load<Papers[]>;
  private readonly lists: FilterLists;

  constructor(private readonly route: Route) {
    this.lists = route.args as FilterLists;
    // Reads both filters when a request runs, not when the load is built. A pick must therefore be
    // stored before `start` is called.
    this.load = new Load((signal) => getPapers(this.grade.id, this.type.id, signal), route.signal);
    void this.load.start();
  }

  async changePapersGrade(): Promise<void> {
    const { lists } = this;
    if (!lists.gradeSections.length) {
      lists.gradeSections = await askFor(() => getSectionGradeList('exams'));
    }
    // An empty list means that `askFor` has already shown a message. The page may also have been
    // closed during the wait, and then no sheet should open.
    if (!lists.gradeSections.length || !this.route.isOpen) return;
    const sections = lists.gradeSections.map(({ name, gradeList }) => ({ name, items: gradeList }));
    // The entry for all grades has the id 0, which `getPapers` takes for no restriction. It stands
    // first, in a block without a heading.
    const blocks = [{ name: '', items: [defaultGrade] }, ...sections];
    const picked = await pickFromSheet('选择年级', blocks, this.grade);
    if (!picked) return;
    this.grade = picked;
    void this.load.start();
  }

  async changePapersType(): Promise<void> {
    const { lists } = this;
    if (!lists.paperTypes.length) lists.paperTypes = await askFor(getPapersTypeInfo);
    if (!lists.paperTypes.length || !this.route.isOpen) return;
    const blocks = [{ name: '', items: lists.paperTypes }];
    const picked = await pickFromSheet('选择类型', blocks, this.type);
    if (!picked) return;
    this.type = picked;
    void this.load.start();
  }
}

/** What there is to choose from. When it didn't come, the student reads why, and the next tap asks again. */
async function askFor<T>(request: () => Promise<Reply<T[]>>): Promise<T[]> {
  const reply = await busy(request);
  if (isSuccess(reply) && reply.data.length) return reply.data;
  toast(reply.msg);
  return [];
}
