import { getSectionGradeList, type SectionGrade } from '@/base/grades';
import { isSuccess } from '@/base/http/api';
import { openSheet } from '@/ui/BottomSheet';
import { busy } from '@/ui/busy';
import { toast } from '@/ui/toast';
import { SelectBookBottomSheet } from './SelectBookBottomSheet';
import type { BookChoice, SelectBookArguments } from './SelectBookController';

/** Lets the student choose a textbook. The sections are fetched only once. */
export class BookChooser {
  private sectionGradeList: SectionGrade[] = [];

  /** Nothing when the sheet was closed without a choice, or couldn't open. */
  async choose(current: SelectBookArguments['current']): Promise<BookChoice | undefined> {
    if (!this.sectionGradeList.length) await this.load();
    const { sectionGradeList: sections } = this;
    if (!sections.length) return undefined;
    const args: SelectBookArguments = { sections, current };
    return openSheet<BookChoice>(<SelectBookBottomSheet />, args).result;
  }

  private async load(): Promise<void> {
    const reply = await busy('加载中', () => getSectionGradeList('practice'));
    this.sectionGradeList = reply.data ?? [];
    if (!this.sectionGradeList.length) toast(isSuccess(reply) ? '暂无可用教材～' : reply.msg);
  }
}
