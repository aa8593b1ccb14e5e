import { observable } from 'mobx';
import { debugLog } from '@/base/debugLog';
import type { QuestionModule } from '@/base/modules';
import { toast } from '@/ui/toast';
import type { ProgressFile } from './ProgressFile';

/** What every question keeps of the student's way through it. */
export interface SessionItem {
  /** The server's code of its type. */
  biz: string;
  topicId: number;
  topicTitle: string;
  /** Seconds. */
  useDuration: number;
  curIndex: number;
  /** What the server says of the answers as a whole. It is known in the analysis only. */
  analyzeMap?: unknown;
}

/** One paper or practice in progress: its questions with the answers, and where the student is. */
export abstract class Session<Item extends SessionItem = SessionItem> {
  abstract readonly uniqueIdentify: string;
  abstract readonly moduleType: QuestionModule;
  /** The paper's or the homework's id. */
  abstract readonly moduleId: number;
  abstract readonly delverTitle: string;
  readonly itemList: Item[];
  /** The place of the current question, from 1. */
  curPageIndex = 1;
  private isStored = true;

  constructor(
    itemList: Item[],
    readonly file: ProgressFile,
  ) {
    this.itemList = observable(itemList);
  }

  get curItem(): Item | undefined {
    return this.itemList[this.curPageIndex - 1];
  }

  get useDuration(): number {
    return this.itemList.reduce((sum, item) => sum + item.useDuration, 0);
  }

  /**
   * The place of what an answer sheet or a report names, from 0. Its page number also counts
   * questions that couldn't be read and are missing here.
   */
  placeOf({ modelId, pageId }: { modelId: number; pageId: number }): number {
    const isNamed = (item?: Item) => item?.topicId === modelId;
    if (!modelId || isNamed(this.itemList[pageId])) return pageId;
    const place = this.itemList.findIndex(isNamed);
    return place < 0 ? pageId : place;
  }

  /** The session as the progress file holds it. */
  protected abstract save(): unknown;
  protected abstract load(saved: unknown): { curPageIndex: number; itemList: Item[] };

  /** Saves the progress. A student whose device is full can answer on, but has to know. */
  async store(): Promise<void> {
    try {
      await this.file.write(JSON.stringify(this.save()));
      this.isStored = true;
    } catch (error) {
      debugLog(error, 'error');
      if (this.isStored) toast('手机存储空间不足，作答进度无法保存');
      this.isStored = false;
    }
  }

  /** Takes up the saved answers. A file that can't be read counts as not started. */
  async resume(): Promise<void> {
    const saved = await this.file.read();
    if (!saved) return;
    try {
      const { curPageIndex, itemList } = this.load(JSON.parse(saved));
      if (!itemList.length) return;
      this.itemList.splice(0, this.itemList.length, ...itemList);
      this.curPageIndex = Math.min(Math.max(1, curPageIndex), itemList.length);
    } catch (error) {
      debugLog(error, 'warning');
    }
  }
}
