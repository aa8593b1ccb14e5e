import { observableRef } from 'mobx';
import { ProgressFile } from './ProgressFile';
import type { Session } from './Session';

/** What an answering engine is busy with, and the saved progress of everything else. */
export class SessionManager<S extends Session> {
  /** What is being answered; after that, what was answered last. */
  @observableRef accessor session: S | undefined;

  constructor(private readonly cacheFolder: string) {}

  progressOf(uniqueIdentify: string): ProgressFile {
    return new ProgressFile(this.cacheFolder, uniqueIdentify);
  }
}
