import { eventBus } from '@/base/EventBus';
import type { Reply } from '@/base/http/api';
import { userAppConfigManager, userDataManager } from '@/base/stores';
import type { Route } from '@/platform/nav';
import { Load } from '@/ui/Load';
import { dialogManager } from '@/ui/popups/DialogManager';
import {
  type BannerInfo,
  getBannerResult,
  getMentorList,
  getPhoneticList,
  getQualityTextBookList,
  getRecommendedList,
  type HomePhoneticsItem,
  type MentorInfo,
  type QualityTextBookItem,
  type Recommended,
} from './api';
import { FunnyDubbing } from './dubbing/FunnyDubbing';
import { SyncAI } from './syncAI/SyncAI';

/** What the study tab shows, and when it is asked for again. */
export class StudyTabController {
  /** The sections that the student's configuration puts on the tab. */
  readonly mainModule = userAppConfigManager.value?.module?.mainModule ?? [];
  readonly banner: Load<BannerInfo[]>;
  readonly mentor: Load<MentorInfo>;
  readonly syncAI: SyncAI;
  readonly recommended: Load<Recommended[]>;
  readonly phonetics: Load<HomePhoneticsItem[]>;
  readonly funnyDubbing: FunnyDubbing;
  readonly qualityTextBook: Load<QualityTextBookItem[]>;
  private isSelectingBook = false;

  constructor(route: Route) {
    const { signal } = route;
    const load = <T>(fetch: (loading: AbortSignal) => Promise<Reply<T>>) =>
      new Load(fetch, signal, { tellsFailures: true });
    this.banner = load(getBannerResult);
    this.mentor = load(getMentorList);
    this.recommended = load(getRecommendedList);
    this.phonetics = load(getPhoneticList);
    this.qualityTextBook = load(getQualityTextBookList);
    this.syncAI = new SyncAI(signal);
    this.funnyDubbing = new FunnyDubbing(signal);
    eventBus.subscribe('event_tab_push_to_home', () => void this.renew(), signal);
    // A practice or a homework may have been done meanwhile, or a class joined.
    route.onUncover(() => {
      if (!this.isSelectingBook) void this.update();
    });
    void dialogManager.reqDialogPopup(route);
    void this.refresh();
  }

  /** Everything anew, as when the student pulls the page down. */
  async refresh(): Promise<void> {
    await Promise.all([this.banner.refresh(), this.renew()]);
  }

  async changeTeachMaterial(): Promise<void> {
    this.isSelectingBook = true;
    await this.syncAI.changeTeachMaterial();
    this.isSelectingBook = false;
  }

  /** Brings other clips too: those stay as they are for a student who comes back from one. */
  private async renew(): Promise<void> {
    await Promise.all([
      this.update(),
      this.mainModule.includes('dub') && this.funnyDubbing.change(),
      this.mainModule.includes('teach_aterials') && this.qualityTextBook.refresh(),
    ]);
  }

  private async update(): Promise<void> {
    await Promise.all([
      userDataManager.update(),
      this.mainModule.includes('mentor') && this.mentor.refresh(),
      this.mainModule.includes('sync_ai') && this.syncAI.refresh(),
      this.mainModule.includes('hot_recommend') && this.recommended.refresh(),
      this.mainModule.includes('phonetic') && this.phonetics.refresh(),
    ]);
  }
}
