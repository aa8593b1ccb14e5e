import { observableRef } from 'mobx';
import { FileUtils } from '../FileUtils';
import { loginDataManager } from './LoginDataManager';
import { type UserAppConfig, userAppConfig } from './records';

/** What the server lets the signed-in student see. Each student has a copy on the device. */
class UserAppConfigManager {
  @observableRef accessor value: UserAppConfig | undefined;

  save(config: UserAppConfig): void {
    this.value = config;
    void FileUtils.writeJson(this.file, userAppConfig, config);
  }

  /** Called while the student is still known. */
  logout(): void {
    this.value = undefined;
    void FileUtils.clear(this.file);
  }

  private get file(): string {
    return `userAppConfig_${loginDataManager.uid}`;
  }
}

export const userAppConfigManager = new UserAppConfigManager();
