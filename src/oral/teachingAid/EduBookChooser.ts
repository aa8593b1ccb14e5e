import { observable } from 'mobx';
import type { Grade, SectionGrade } from '@/base/grades';
import { Load } from '@/ui/Load';
import { type ChooseBookListItem, getEduHelpBookList } from './api';

/** Where in the school a book is looked for; 0 for any grade. */
interface Place {
  section: number;
  gradeId: number;
}

/** The books of one grade after the other, while the student looks for one. */
export class EduBookChooser {
  readonly bookList: Load<ChooseBookListItem[]>;
  @observable accessor selectedSection: number;
  /** None at first for a student without a book: the books of all grades are shown. */
  @observable accessor selectedGrade: number;

  constructor(
    readonly sectionGradeList: readonly SectionGrade[],
    { section, gradeId }: Place,
    signal: AbortSignal,
  ) {
    this.selectedSection = section;
    this.selectedGrade = gradeId;
    this.bookList = new Load(async (signal) => {
      const reply = await getEduHelpBookList(this.selectedSection, this.selectedGrade, signal);
      return { ...reply, data: reply.data?.bookList ?? [] };
    }, signal);
    void this.bookList.start();
  }

  /** The section that is shown: the first one unless the selected one is listed. */
  get section(): SectionGrade | undefined {
    const { sectionGradeList: sections } = this;
    return sections.find(({ id }) => id === this.selectedSection) ?? sections[0];
  }

  showSection({ id, gradeList }: SectionGrade): void {
    this.selectedSection = id;
    const grade = gradeList.find((each) => each.id === this.selectedGrade) ?? gradeList[0];
    this.selectedGrade = grade?.id ?? 0;
    void this.bookList.start();
  }

  showGrade({ id }: Grade): void {
    this.selectedGrade = id;
    void this.bookList.start();
  }
}
