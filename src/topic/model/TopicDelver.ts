import { observable } from 'mobx';
import { ProgressFile } from '@/answering/ProgressFile';
import { type Codec, fail, field, int, isMap, listOf, oneOf, record, text } from '@/base/codec';
import { debugLog } from '@/base/debugLog';
import { type QuestionModule, questionModules } from '@/base/modules';
import { typeOf } from '../types';
import { topicFolders } from './paths';
import type { TopicBaseItem } from './records';
import type { TopicPara } from './TopicPara';

export const answerMode = oneOf({ practice: 1, examination: 2 });
export type AnswerMode = ReturnType<typeof answerMode.read>;

const anyItem: Codec<TopicBaseItem> = {
  read: (value, path = '') =>
    isMap(value) ? typeOf(String(value.biz)).item.read(value, path) : fail(path, 'a question'),
  write: (item) => typeOf(item.biz).item.write(item),
};

const moduleCode = oneOf(
  Object.fromEntries(
    Object.entries(questionModules).map(([name, { code }]) => [name, code]),
  ) as Record<QuestionModule, string>,
);

const progress = record({
  uniqueIdentify: text('uniqueIdentify'),
  moduleType: field('moduleType', moduleCode),
  answerMode: field('answerMode', answerMode, 'practice'),
  moduleId: int('moduleId'),
  useDuration: int('useDuration'),
  curPageIndex: int('curPageIndex'),
  delverTitle: text('delverTitle'),
  itemList: field('itemList', listOf(anyItem)),
});

interface NewDelver {
  uniqueIdentify: string;
  moduleType: QuestionModule;
  answerMode: AnswerMode;
  moduleId: number;
  delverTitle: string;
  itemList: TopicBaseItem[];
  /** The name of the folder with the paper's question files and media. */
  originDirName: string;
}

/** One paper in progress: its questions with the student's answers, and where the student is. */
export class TopicDelver {
  readonly uniqueIdentify: string;
  readonly moduleType: QuestionModule;
  readonly answerMode: AnswerMode;
  readonly moduleId: number;
  readonly delverTitle: string;
  readonly originDirName: string;
  readonly itemList: TopicBaseItem[];
  /** The place of the current question, from 1. */
  curPageIndex = 1;
  topicPara: TopicPara | undefined;
  /** Whether the answer sheet comes after the last question. */
  showAnswerSheet = false;
  readonly file: ProgressFile;

  constructor(paper: NewDelver) {
    this.uniqueIdentify = paper.uniqueIdentify;
    this.moduleType = paper.moduleType;
    this.answerMode = paper.answerMode;
    this.moduleId = paper.moduleId;
    this.delverTitle = paper.delverTitle;
    this.originDirName = paper.originDirName;
    this.itemList = observable(paper.itemList);
    this.file = new ProgressFile(`${topicFolders.cache}/${paper.uniqueIdentify}.txt`);
  }

  get curItem(): TopicBaseItem | undefined {
    return this.itemList[this.curPageIndex - 1];
  }

  get useDuration(): number {
    return this.itemList.reduce((sum, item) => sum + item.useDuration, 0);
  }

  /** The folder of the paper's media. */
  get folder(): string {
    return `${topicFolders.file}/${this.originDirName}`;
  }

  store(): Promise<void> {
    return this.file.write(JSON.stringify(progress.write(this)));
  }

  /**
   * Takes up the saved answers of the same paper. A file that can't be read counts as not started.
   */
  async resume(): Promise<void> {
    const saved = await this.file.read();
    if (!saved) return;
    try {
      const { curPageIndex, itemList } = progress.read(JSON.parse(saved));
      if (!itemList.length) return;
      this.itemList.splice(0, this.itemList.length, ...itemList);
      this.curPageIndex = Math.min(Math.max(1, curPageIndex), itemList.length);
    } catch (error) {
      debugLog(error, 'warning');
    }
  }
}
