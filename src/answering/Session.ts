import { observable } from 'mobx';
import { type Codec, field, int, isMap, listOf, text } from '@/base/codec';
import { debugLog } from '@/base/debugLog';
import { moduleCode, type QuestionModule, questionModules } from '@/base/modules';
import { toast } from '@/ui/toast';
import { ProgressFile } from './ProgressFile';
import type { AnswerSlot } from './slots';
import { takeUp } from './takeUp';

/** What every question keeps of the student's way through it. */
export interface SessionItem {
  /** The server's code of its type. */
  biz: string;
  topicId: number;
  /** Seconds. */
  useDuration: number;
  curIndex: number;
  /** What the server says of the answers as a whole. It is known in the analysis only. */
  analyzeMap?: unknown;
}

/** What a session wants to know of the type of a question. */
interface ItemType<Item> {
  /** Reads and writes the item in the progress file. */
  item: Codec<Item>;
  slots(item: Item): AnswerSlot[];
}

/** What a session is about. */
export interface SessionFacts {
  uniqueIdentify: string;
  moduleType: QuestionModule;
  /** The paper's or the homework's id; -1 for a practice. */
  moduleId: number;
  title: string;
}

/** One paper or practice in progress: its questions with the answers, and where the student is. */
export abstract class Session<Item extends SessionItem = SessionItem> implements SessionFacts {
  readonly uniqueIdentify: string;
  readonly moduleType: QuestionModule;
  readonly moduleId: number;
  readonly title: string;
  readonly itemList: Item[];
  readonly file: ProgressFile;
  /** The place of the current question, from 1. */
  curPageIndex = 1;
  /** Milliseconds since 1970. The server knows by it what it was sent before. */
  startTime = Date.now();
  private isStored = true;

  constructor(facts: SessionFacts, itemList: Item[], cacheFolder: string) {
    this.uniqueIdentify = facts.uniqueIdentify;
    this.moduleType = facts.moduleType;
    this.moduleId = facts.moduleId;
    this.title = facts.title;
    this.itemList = observable(itemList);
    this.file = new ProgressFile(cacheFolder, facts.uniqueIdentify);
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

  /** What a student's complaint says about a question; as a rule it's the current one. */
  aboutQuestion(place = this.curPageIndex - 1): Record<string, string | number> {
    const { moduleId, moduleType, itemList } = this;
    const { code } = questionModules[moduleType];
    return {
      id: moduleId,
      moduleType: code,
      currentId: `${place + 1}_${itemList[place]?.topicId}`,
    };
  }

  /** The address or file behind a name that the questions use for a sound, a picture or a video. */
  abstract readonly mediaOf: (reference: string) => string | undefined;

  protected abstract typeOf(biz: string): ItemType<Item>;

  /** Reads and writes the session as the progress file holds it. */
  protected abstract readonly progress: {
    read(saved: unknown): {
      startTime: number;
      curPageIndex: number;
      itemList: (Item | undefined)[];
    };
    write(session: object): unknown;
  };

  /** Saves the progress. A student whose device is full can answer on, but has to know. */
  async store(): Promise<void> {
    const isStored = await this.file.write(JSON.stringify(this.progress.write(this)));
    if (this.isStored && !isStored) toast('手机存储空间不足，作答进度无法保存，请一次做完');
    this.isStored = isStored;
  }

  /**
   * Takes up the saved answers; a file that can't be read counts as not started. A teacher may have
   * changed the questions meanwhile: the student goes on with the first one that is still to come.
   */
  async resume(): Promise<void> {
    const text = await this.file.read();
    if (!text) return;
    try {
      const { startTime, curPageIndex, itemList } = this.progress.read(JSON.parse(text));
      this.startTime = startTime || this.startTime;
      const pairs = this.itemList.map((fresh) => {
        const isSame = (saved?: Item) =>
          saved?.topicId === fresh.topicId && saved.biz === fresh.biz;
        return { fresh, saved: itemList.find(isSame) };
      });
      const next = pairs.findIndex(
        ({ saved }) => !saved || itemList.indexOf(saved) >= curPageIndex - 1,
      );
      this.curPageIndex = next < 0 ? pairs.length : next + 1;
      const items = pairs.map(({ fresh, saved }) => (saved ? this.goOnWith(fresh, saved) : fresh));
      this.itemList.splice(0, items.length, ...items);
    } catch (error) {
      debugLog(error, 'warning');
    }
  }

  /** Where other answers are wanted now, the old place in the question means nothing any more. */
  private goOnWith(fresh: Item, saved: Item): Item {
    const { slots } = this.typeOf(fresh.biz);
    const wanted = (item: Item) => slots(item).map(({ id }) => id);
    const item = takeUp(fresh, saved);
    const isAsBefore = String(wanted(fresh)) === String(wanted(saved));
    return isAsBefore ? item : { ...item, curIndex: fresh.curIndex };
  }
}

/**
 * What every progress file holds. Each question is read and written as its type says; one that can't
 * be read is missing.
 */
export const progressFields = <Item extends SessionItem>(
  typeOf: (biz: string) => ItemType<Item>,
) => ({
  uniqueIdentify: text('uniqueIdentify'),
  moduleType: field('moduleType', moduleCode),
  moduleId: int('moduleId'),
  useDuration: int('useDuration'),
  curPageIndex: int('curPageIndex'),
  title: text('delverTitle'),
  startTime: int('startTime', 0),
  itemList: field(
    'itemList',
    listOf<Item | undefined>({
      read(value, path) {
        try {
          return isMap(value) ? typeOf(String(value.biz)).item.read(value, path) : undefined;
        } catch (error) {
          debugLog(error, 'warning');
          return undefined;
        }
      },
      write: (item) => item && typeOf(item.biz).item.write(item),
    }),
  ),
});
