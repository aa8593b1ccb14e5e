import { observableRef } from 'mobx';
import { sparse, text } from '@/base/codec';
import { getSectionGradeList, type SectionGrade } from '@/base/grades';
import { isSuccess, type Reply } from '@/base/http/api';
import { userDataManager } from '@/base/stores';
import type { Route } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { Load } from '@/ui/Load';
import { toast } from '@/ui/toast';
import {
  type ChooseBookListItem,
  type CurrentEduBookInfo,
  chooseEduHelpBook,
  type EduUnit,
  getCurrentEduBook,
  getEduHelpBook,
} from './api';
import { EduBookChooser } from './EduBookChooser';

/** The server names the page as the target of an icon, and may leave out its title. */
const pageArguments = sparse({ title: text('title', '') });

/** The student's teaching aid with its units, and the way to another one. */
export class OralEduMainController {
  readonly title: string;
  readonly unitList: Load<EduUnit[]>;
  @observableRef accessor currentBook: CurrentEduBookInfo | undefined;
  /** Takes the place of the units while the student looks for a book. */
  @observableRef accessor chooser: EduBookChooser | undefined;
  /** What stands there when the book has no units. */
  emptyText = '暂无教辅';
  private sectionGradeList: readonly SectionGrade[] = [];

  constructor(private readonly route: Route) {
    this.title = pageArguments.read(route.args).title;
    this.unitList = new Load((signal) => this.loadUnits(signal), route.signal);
    void this.unitList.start();
  }

  /** Opens the chooser at the student's book. */
  async changeBook({ section, gradeId }: CurrentEduBookInfo): Promise<void> {
    if (!this.sectionGradeList.length) {
      const reply = await busy(() => getSectionGradeList('teachingAid', 'teach_book'));
      if (!this.route.isOpen) return;
      if (!isSuccess(reply)) {
        toast(reply.msg);
        return;
      }
      this.sectionGradeList = reply.data;
    }
    this.openChooser(section, gradeId);
  }

  choose(book: ChooseBookListItem): void {
    if (!this.chooser || book.id === this.currentBook?.id) return;
    const { selectedSection: section, selectedGrade: gradeId } = this.chooser;
    this.currentBook = { ...book, section, gradeId };
    this.chooser = undefined;
    this.emptyText = '暂无单元';
    // The units come all the same when the server can't remember the choice.
    void chooseEduHelpBook(this.currentBook);
    void this.unitList.start();
  }

  /** Leaves the chooser without a choice. Who has no book leaves the page. */
  closeChooser(): void {
    if (this.currentBook) this.chooser = undefined;
    else this.route.close();
  }

  /** The units of the student's book. Who has none is to choose one first. */
  private async loadUnits(signal: AbortSignal): Promise<Reply<EduUnit[]>> {
    if (!this.currentBook) {
      const saved = await getCurrentEduBook(signal);
      if (!isSuccess(saved)) return { ...saved, data: undefined };
      this.currentBook = saved.data?.currentBook;
    }
    if (this.currentBook) return getEduHelpBook(this.currentBook.id, signal);
    const sections = await getSectionGradeList('teachingAid', 'teach_book');
    if (!isSuccess(sections)) return { ...sections, data: undefined };
    this.sectionGradeList = sections.data;
    if (!signal.aborted) this.openChooser(userDataManager.value?.studySection ?? -1, 0);
    return { ...sections, data: [] };
  }

  private openChooser(section: number, gradeId: number): void {
    const place = { section, gradeId };
    this.chooser = new EduBookChooser(this.sectionGradeList, place, this.route.signal);
  }
}
