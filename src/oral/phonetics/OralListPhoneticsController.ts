/*
 * Loads the sounds of the selected status and starts the practice of a tapped one. The request
 * reads currentStatus when it is made, so select sets the status before it starts the load. Coming
 * back to the page refreshes the list unless a practice is still being started.
 */
import { observable } from 'mobx';
import { Statistics } from '@/base/Statistics';
import { type PhoneticsItem, startPhonetics } from '@/exercise';
import type { Route } from '@/platform/nav';
import { Load } from '@/ui/Load';
import { getOralPhoneticsList, type PhoneticsGroup, type PhoneticsStatus } from '../api';

/** The practices of all sounds, vowels or consonants. */
export class OralListPhoneticsController {
  @observable accessor currentStatus: PhoneticsStatus = 'yuanYin';
  readonly load: Load<PhoneticsGroup[]>;
  private isExerciseLoading = false;

  constructor(private readonly route: Route) {
    this.load = new Load(
      (signal) => getOralPhoneticsList(this.currentStatus, signal),
      route.signal,
    );
    // A practice may have been submitted. A question on the way into one changes nothing.
    route.onUncover(() => {
      if (!this.isExerciseLoading) void this.load.refresh();
    });
    void this.load.start();
  }

  select(status: PhoneticsStatus): void {
    // Tapping the selected tab again must not load the list anew.
    if (status === this.currentStatus) return;
    this.currentStatus = status;
    void this.load.start();
  }

  async onClickItem(group: PhoneticsGroup, item: PhoneticsItem): Promise<void> {
    Statistics.onEvent('stu_phonetic_item_click', { from: '全部音标列表' });
    // Set before the start, so that an uncovering during it causes no refresh. It is cleared even
    // if the start fails.
    this.isExerciseLoading = true;
    const place = { bookId: group.bookId, unitId: group.id, sectionId: 0 };
    await startPhonetics(item, place, this.route.signal).finally(() => {
      this.isExerciseLoading = false;
    });
  }
}
