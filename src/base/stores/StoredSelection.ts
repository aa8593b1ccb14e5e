import { observable } from 'mobx';
import { int, record, text } from '../codec';
import { type Directory, jsonFiles } from '../jsonFiles';
import { loginDataManager } from './LoginDataManager';

const selectedInfo = record({ uid: text('uid'), selectId: int('selectId') });

/**
 * The item that a student has selected on one side of the app. It comes back for that student only.
 * No page selects or shows one at present: what is stored is read, and goes when the student signs out.
 */
class StoredSelection {
  @observable accessor id: number | undefined;

  constructor(
    private readonly file: string,
    private readonly directory: Directory,
  ) {}

  async init(): Promise<void> {
    if (this.id !== undefined) return;
    const { uid, signal } = loginDataManager;
    const stored = await jsonFiles.read(this.file, selectedInfo, this.directory);
    if (stored?.uid === uid && !signal.aborted) this.id = stored.selectId;
  }

  clear(): void {
    this.id = undefined;
    void jsonFiles.clear(this.file, this.directory);
  }
}

export const paperSelection = new StoredSelection('paperselectedInfo', 'private');
export const trainSelection = new StoredSelection('trainselectedInfo', 'visible');
