import { isSuccess } from '@/base/http/api';
import { userDataManager } from '@/base/stores';
import { openSheet } from '@/ui/BottomSheet';
import { busy } from '@/ui/busy';
import { toast } from '@/ui/toast';
import { SelectBookBottomSheet } from './SelectBookBottomSheet';
import type { BookChoice, SelectBookArguments } from './SelectBookController';
import { getSectionGradeList, type SectionGrade } from './textbooks';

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
    const section = userDataManager.value?.studySection ?? -1;
    const reply = await busy('加载中', () => getSectionGradeList(section));
    this.sectionGradeList = reply.data ?? [];
    if (!this.sectionGradeList.length) toast(isSuccess(reply) ? '暂无可用教材～' : reply.msg);
  }
}
