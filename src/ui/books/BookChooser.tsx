import { type Catalogue, getSectionGradeList, type SectionGrade } from '@/base/grades';
import { isSuccess } from '@/base/http/api';
import { openSheet } from '../BottomSheet';
import { busy } from '../busy';
import { toast } from '../toast';
import { SelectBookBottomSheet } from './SelectBookBottomSheet';
import type { BookChoice, SelectBookArguments } from './SelectBookController';

/** Lets the student choose a textbook of a catalogue. The sections are fetched only once. */
export class BookChooser {
  private sectionGradeList: SectionGrade[] = [];

  constructor(private readonly catalogue: Catalogue) {}

  /** Nothing when the sheet was closed without a choice, or couldn't open. */
  async choose(current: SelectBookArguments['current']): Promise<BookChoice | undefined> {
    if (!this.sectionGradeList.length) await this.load();
    const { catalogue, sectionGradeList: sections } = this;
    if (!sections.length) return undefined;
    const args: SelectBookArguments = { catalogue, sections, current };
    return openSheet<BookChoice>(<SelectBookBottomSheet />, args).result;
  }

  private async load(): Promise<void> {
    const reply = await busy(() => getSectionGradeList(this.catalogue));
    this.sectionGradeList = reply.data ?? [];
    if (!this.sectionGradeList.length) toast(isSuccess(reply) ? '暂无可用教材～' : reply.msg);
  }
}
