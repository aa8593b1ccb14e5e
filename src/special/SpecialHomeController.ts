import { observable, observableRef } from 'mobx';
import { getSectionGradeList, type SectionGrade } from '@/base/grades';
import type { Reply } from '@/base/http/api';
import { Statistics } from '@/base/Statistics';
import { nav, type Route } from '@/platform/nav';
import { type FilterItem, pickFromSheet } from '@/ui/FilterSheet';
import { Load } from '@/ui/Load';
import { getSpecial, getSpecialTypeInfo, type SpecialCollection, type SpecialType } from './api';
import type { SpecialDetailsArguments } from './SpecialDetailsController';

const speaking = [1, 2];
const writing = 3;

/** The collections of drills of a grade and a type of papers; at first those the server marks. */
export class SpecialHomeController {
  @observableRef accessor grade: FilterItem = { id: 0, name: '全部年级' };
  @observableRef accessor type: FilterItem = { id: 0, name: '全部类型' };
  readonly load: Load<SpecialCollection[]>;
  private readonly from: readonly number[];
  private gradeSections: readonly SectionGrade[] = [];
  private paperTypes: readonly SpecialType[] = [];

  constructor(route: Route) {
    // A jump from the server may lack it.
    const { from } = (route.args ?? {}) as { from?: unknown };
    this.from = Array.isArray(from) ? from : speaking;
    this.load = new Load((signal) => this.fetch(signal), route.signal);
    // A drill may have arrived at the server since its own list was left.
    route.onUncover(() => void this.load.refresh());
    void this.load.start();
  }

  get title(): string {
    return this.from.includes(writing) ? '笔试专项' : '听说专项';
  }

  async changeGrade(): Promise<void> {
    const { gradeSections } = this;
    if (!gradeSections.length) return this.load.start();
    const blocks = gradeSections.map(({ name, gradeList }) => ({ name, items: gradeList }));
    const picked = await pickFromSheet('选择年级', blocks, this.grade);
    if (!picked) return;
    this.grade = picked;
    void this.load.start();
  }

  async changeType(): Promise<void> {
    const { paperTypes } = this;
    if (!paperTypes.length) return this.load.start();
    const picked = await pickFromSheet('选择类型', [{ name: '', items: paperTypes }], this.type);
    if (!picked) return;
    this.type = picked;
    void this.load.start();
  }

  open(collection: SpecialCollection): void {
    Statistics.onEvent('stu_special_ques_collection', {});
    const details: SpecialDetailsArguments = {
      title: collection.moduleName,
      modelType: collection.modelType,
      grade: this.grade.id,
      paperType: this.type.id,
      specialCollection: collection,
    };
    nav.push('/special/special_details', details);
  }

  /** What there is to choose from comes first, and only once: the server marks the student's own. */
  private async fetch(signal: AbortSignal): Promise<Reply<SpecialCollection[]>> {
    if (!this.gradeSections.length) {
      const reply = await getSectionGradeList('exams', 'stu_special');
      this.gradeSections = reply.data ?? [];
      if (!this.gradeSections.length) return failureOf(reply);
      const grades = this.gradeSections.flatMap(({ gradeList }) => gradeList);
      this.grade = grades.findLast(({ selected }) => selected) ?? grades[0] ?? this.grade;
    }
    if (!this.paperTypes.length) {
      const reply = await getSpecialTypeInfo();
      this.paperTypes = reply.data ?? [];
      if (!this.paperTypes.length) return failureOf(reply);
      this.type = this.paperTypes.findLast(({ selected }) => selected) ?? this.type;
    }
    const filter = { grade: this.grade.id, paperType: this.type.id };
    const reply = await getSpecial(filter, this.from, signal);
    // The page of a collection counts on while the student works.
    return { ...reply, data: reply.data?.map((collection) => observable(collection)) };
  }
}

/** Without anything to choose from there is nothing to show. */
const failureOf = ({ msg, isWordless }: Reply<unknown>): Reply<never> => ({
  code: -1,
  msg,
  isWordless,
});
