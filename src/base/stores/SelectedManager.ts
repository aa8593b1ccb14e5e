/*
 * Holds a selected id in memory for observers and reads it from a file that names its student. Two
 * instances keep separate files in separate directories.
 */
import { observable } from 'mobx';
import { int, record, text } from '../codec';
import { type Directory, FileUtils } from '../FileUtils';
import { loginDataManager } from './LoginDataManager';

const selectedInfo = record({ uid: text('uid'), selectId: int('selectId') });

/** The item that a student has selected on one side of the app. It comes back for that student only. */
class SelectedManager {
  @observable accessor selectInfo: number | undefined;

  constructor(
    private readonly file: string,
    private readonly directory: Directory,
  ) {}

  async init(): Promise<void> {
    // Compared with undefined, so an id of 0 also counts as a selection and isn't read again.
    if (this.selectInfo !== undefined) return;
    const { uid, signal } = loginDataManager;
    const stored = await FileUtils.readJson(this.file, selectedInfo, this.directory);
    // Uid and signal were taken before the read: a sign-out meanwhile aborts that signal, and the
    // id is dropped.
    if (stored?.uid === uid && !signal.aborted) this.selectInfo = stored.selectId;
  }

  clearSelectedInfo(): void {
    this.selectInfo = undefined;
    void FileUtils.clear(this.file, this.directory);
  }
}

export const paperSelelctedManager = new SelectedManager('paperselectedInfo', 'private');
export const trainSelectedManager = new SelectedManager('trainselectedInfo', 'visible');
