/*
 * Adds to the general session what a paper needs: its answer mode, the folder its media lie in,
 * and the shape in which its progress is saved. The saved shape extends the common fields, whose
 * items are read and written through `typeOf`.
 */
import { mediaOf } from '@/answering/media';
import { progressFields, Session, type SessionFacts } from '@/answering/Session';
import { field, record } from '@/base/codec';
import { typeOf } from '../types';
import { type AnswerMode, answerMode } from './answerMode';
import { topicFolders } from './paths';
import type { TopicBaseItem } from './records';
import type { TopicPara } from './TopicPara';

const progress = record({
  ...progressFields(typeOf),
  answerMode: field('answerMode', answerMode, 'practice'),
});

interface NewSession extends SessionFacts {
  answerMode: AnswerMode;
  itemList: TopicBaseItem[];
  /** The name of the folder with the paper's question files and media. */
  originDirName: string;
}

export class PaperSession extends Session<TopicBaseItem> {
  /**
   * Fields of a subclass are set after `super` returns, so the constructor of `Session` can't use
   * these two yet.
   */
  protected readonly typeOf = typeOf;
  protected readonly progress = progress;
  readonly answerMode: AnswerMode;
  readonly originDirName: string;
  topicPara: TopicPara | undefined;
  /** Whether the answer sheet comes after the last question. */
  showAnswerSheet = false;

  constructor(paper: NewSession) {
    super(paper, paper.itemList, topicFolders.cache);
    this.answerMode = paper.answerMode;
    this.originDirName = paper.originDirName;
  }

  /**
   * As an arrow function it keeps `this` when handed on by itself; the inner call goes to the
   * imported function.
   */
  readonly mediaOf = (reference: string) =>
    mediaOf(`${topicFolders.file}/${this.originDirName}`, reference);

  override aboutQuestion(place?: number) {
    return { ...super.aboutQuestion(place), pack: this.originDirName };
  }
}
