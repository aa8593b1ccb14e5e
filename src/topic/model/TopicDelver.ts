/*
 * Holds a paper while a student works through it, and defines how its progress is written to a
 * file and read back. Storing and resuming are driven by `Session`, which gets the items and the
 * progress file from the constructor and the conversion from `save` and `load`.
 */
import { ProgressFile } from '@/answering/ProgressFile';
import { Session } from '@/answering/Session';
import { type Codec, fail, field, int, isMap, listOf, oneOf, record, text } from '@/base/codec';
import { moduleCode, type QuestionModule } from '@/base/modules';
import { typeOf } from '../types';
import { topicFolders } from './paths';
import type { TopicBaseItem } from './records';
import type { TopicPara } from './TopicPara';

export const answerMode = oneOf({ practice: 1, examination: 2 });
export type AnswerMode = ReturnType<typeof answerMode.read>;

/**
 * An item's shape depends on its question type, so `biz` is looked at first and picks the codec
 * for the rest. A value that is no map fails with its path.
 */
const anyItem: Codec<TopicBaseItem> = {
  read: (value, path = '') =>
    isMap(value) ? typeOf(String(value.biz)).item.read(value, path) : fail(path, 'a question'),
  write: (item) => typeOf(item.biz).item.write(item),
};

/**
 * The folder name and `showAnswerSheet` are not among the saved fields; they have to be set anew
 * for a session that is resumed.
 */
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

export class TopicDelver extends Session<TopicBaseItem> {
  readonly uniqueIdentify: string;
  readonly moduleType: QuestionModule;
  readonly answerMode: AnswerMode;
  readonly moduleId: number;
  readonly delverTitle: string;
  readonly originDirName: string;
  topicPara: TopicPara | undefined;
  /** Whether the answer sheet comes after the last question. */
  showAnswerSheet = false;

  constructor(paper: NewDelver) {
    // The progress file is named by `uniqueIdentify`, so a paper opened again has to carry the
    // same one to find its progress.
    super(paper.itemList, new ProgressFile(topicFolders.cache, paper.uniqueIdentify));
    this.uniqueIdentify = paper.uniqueIdentify;
    this.moduleType = paper.moduleType;
    this.answerMode = paper.answerMode;
    this.moduleId = paper.moduleId;
    this.delverTitle = paper.delverTitle;
    this.originDirName = paper.originDirName;
  }

  /** The folder of the paper's media. */
  get folder(): string {
    // Has to be the same path under which loading put the files: the pack's MD5 or, for a drill,
    // its id as the last part.
    return `${topicFolders.file}/${this.originDirName}`;
  }

  /**
   * The session itself is what gets written, so the keys of `progress` must match its property
   * names, inherited ones included.
   */
  protected save() {
    return progress.write(this);
  }

  protected load(saved: unknown) {
    return progress.read(saved);
  }
}
