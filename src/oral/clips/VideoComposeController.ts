import { observableRef } from 'mobx';
import { eventBus } from '@/base/EventBus';
import { isSuccess, type Reply } from '@/base/http/api';
import { Statistics } from '@/base/Statistics';
import { clipPractice, isPracticeBegun, startPractice } from '@/exercise';
import type { Route } from '@/platform/nav';
import { PagedList } from '@/ui/PagedList';
import {
  type Choice,
  type ComposeFilter,
  getOralComposeFilter,
  getOralComposeList,
  type VideoCompose,
} from '../api';

/** A clip in the list. */
interface ListedClip extends VideoCompose {
  /** There are answers on the device that haven't been handed in. */
  isDoing: boolean;
}

/** What the student has chosen in each row of the filter, by its place there. */
interface Selection {
  section: number;
  grade: number;
  type: number;
}

const everything: Choice = { id: 0, name: '全部' };
const pageSize = 16;

/** The clips for dubbing, narrowed down as the student likes. */
export class VideoComposeController {
  @observableRef accessor filter: ComposeFilter | undefined;
  @observableRef accessor selection: Selection = { section: 0, grade: 0, type: 0 };
  /** Each selection has its own: clips of another one never stand under it. */
  @observableRef accessor clips: PagedList<ListedClip>;

  constructor(private readonly route: Route) {
    this.clips = this.listOf(this.selection);
    eventBus.subscribe(
      'event_oral_list_video_compose_refresh_doing',
      (quesId) => this.mark(quesId, { isDoing: true }),
      route.signal,
    );
    eventBus.subscribe(
      'event_oral_list_video_compose_refresh_submit',
      (quesId) => this.mark(quesId, { isDoing: false, isSubmit: 1 }),
      route.signal,
    );
  }

  /** The rows of the filter. */
  get rows(): Record<keyof Selection, Choice[]> {
    const { studySection = [], typeList = [] } = this.filter ?? {};
    const grades = studySection[this.selection.section]?.gradeList ?? [];
    return {
      section: studySection,
      grade: [everything, ...grades],
      type: [everything, ...typeList],
    };
  }

  select(row: keyof Selection, at: number): void {
    if (this.selection[row] === at) return;
    const others = row === 'section' ? { grade: 0, type: 0 } : undefined;
    this.selection = { ...this.selection, ...others, [row]: at };
    this.clips = this.listOf(this.selection);
  }

  async onClickItem(clip: ListedClip): Promise<void> {
    Statistics.onEvent('stu_main_dub', { from: '视频列表页' });
    await startPractice(clipPractice(clip), this.route.signal);
  }

  private listOf(selection: Selection): PagedList<ListedClip> {
    const clips = new PagedList<ListedClip>(
      {
        fetch: (page, signal, before) => this.loadPage(selection, page, signal, before),
        pageSize,
        keyOf: ({ id }) => id,
      },
      this.route.signal,
    );
    void clips.refresh();
    return clips;
  }

  /** The first one brings the filter along, which names what there is to ask for. */
  private async loadPage(
    selection: Selection,
    page: number,
    signal: AbortSignal,
    before: readonly ListedClip[],
  ): Promise<Reply<ListedClip[]>> {
    if (!this.filter) {
      const reply = await getOralComposeFilter(signal);
      if (!isSuccess(reply)) return { ...reply, data: undefined };
      this.filter = reply.data;
    }
    const { section, grade, type } = this.rows;
    const stage = section[selection.section];
    if (!stage) return { code: 0, msg: '', data: [] };
    const query = {
      sectionId: stage.id,
      gradeId: grade[selection.grade]?.id ?? 0,
      typeId: type[selection.type]?.id ?? 0,
      page,
      lastId: before.at(-1)?.id ?? 0,
    };
    const reply = await getOralComposeList(query, signal);
    return { ...reply, data: reply.data?.map((clip) => ({ ...clip, isDoing: isDoing(clip) })) };
  }

  /** A clip was begun or handed in above this page. */
  private mark(quesId: number, state: Partial<ListedClip>): void {
    const { clips } = this;
    clips.items = clips.items?.map((clip) =>
      clip.quesId === quesId ? { ...clip, ...state } : clip,
    );
  }
}

function isDoing(clip: VideoCompose): boolean {
  const { moduleType, quesSubIds } = clipPractice(clip);
  return isPracticeBegun(moduleType, quesSubIds);
}
