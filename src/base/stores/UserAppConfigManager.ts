import { observableRef } from 'mobx';
import type { UserAppConfig } from './records';

/** What the server lets the signed-in student see. The app asks for it at every start. */
class UserAppConfigManager {
  @observableRef accessor value: UserAppConfig | undefined;
}

export const userAppConfigManager = new UserAppConfigManager();
