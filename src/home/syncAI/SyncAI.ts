import { computed, observable, observableRef, reaction } from 'mobx';
import { BookChooser } from '@/ui/books/BookChooser';
import { Load } from '@/ui/Load';
import {
  getSyncAIStudyUnitItemList,
  getSyncAIStudyUnitList,
  type SelectBook,
  type SyncIcon,
  type Unit,
  type UnitInfo,
} from '../api';

/** The practice that follows the student's textbook: its units, and what there is to do in one. */
export class SyncAI {
  /** Known once the server has answered, or the student has chosen a book. */
  @observableRef accessor selectBook: SelectBook | undefined;
  readonly units: Load<UnitInfo>;
  /** The practices of the unit in view. */
  readonly icons: Load<SyncIcon[]>;
  @observable private accessor unitId = 0;
  /** The student has turned to another unit since the units were last asked for. */
  private hasTurned = false;
  private readonly chooser = new BookChooser('practice');

  constructor(owner: AbortSignal) {
    const told = { tellsFailures: true };
    this.units = new Load((signal) => getSyncAIStudyUnitList(this.bookId, signal), owner, told);
    this.icons = new Load(
      (signal) => getSyncAIStudyUnitItemList(this.bookId, this.unitId, signal),
      owner,
      told,
    );
    reaction(
      () => this.units.data,
      (info) => info && this.show(info),
      { signal: owner },
    );
  }

  @computed get unitList(): readonly Unit[] {
    return this.units.data?.unitList ?? [];
  }

  /** The place of the unit in view. */
  @computed get unitIndex(): number {
    return Math.max(
      0,
      this.unitList.findIndex(({ id }) => id === this.unitId),
    );
  }

  /** Asks for the units again, and for the student's progress in the one in view. */
  refresh(): Promise<void> {
    this.hasTurned = false;
    return this.units.refresh();
  }

  /** Brings the unit at a place into view. */
  turnTo(index: number): void {
    const unit = this.unitList[index];
    if (!unit || unit.id === this.unitId) return;
    this.hasTurned = true;
    this.unitId = unit.id;
    void this.icons.start();
  }

  /** Lets the student choose another book, and shows the units of that one. */
  async changeTeachMaterial(): Promise<void> {
    const current = this.selectBook ?? { id: 0, grade: 0, studySection: 0 };
    const choice = await this.chooser.choose(current);
    if (!choice) return;
    const { book, grade, section } = choice;
    this.selectBook = {
      id: book.id,
      name: book.name,
      categoryId: book.categoryId ?? 0,
      grade: grade?.id ?? 0,
      studySection: section.id,
    };
    this.unitId = 0;
    this.hasTurned = false;
    void this.units.start();
  }

  /** 0 asks for the book that the server has for the student. */
  private get bookId(): number {
    return this.selectBook?.id ?? 0;
  }

  private show({ selectBook = this.selectBook, selectUnit, unitList }: UnitInfo): void {
    const has = (id: number | undefined) => unitList.some((unit) => unit.id === id);
    const wanted = this.hasTurned && has(this.unitId) ? this.unitId : selectUnit?.id;
    const unitId = (has(wanted) ? wanted : unitList[0]?.id) ?? 0;
    const isInView = unitId === this.unitId && selectBook?.id === this.selectBook?.id;
    this.selectBook = selectBook;
    this.unitId = unitId;
    if (!unitList.length) return;
    void (isInView ? this.icons.refresh() : this.icons.start());
  }
}
