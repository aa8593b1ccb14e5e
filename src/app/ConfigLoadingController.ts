/*
 * Loads the student's configuration and, once it is there, stores it, registers the tabs and
 * leaves for the main page. The constructor sets up the load and a reaction to its state, then
 * starts it. A later start after a failure goes through the same reaction. Request and reaction
 * both hang on the signal of the route.
 */
import { reaction } from 'mobx';
import { edition } from '@/base/edition';
import { api } from '@/base/http/api';
import { pushTool } from '@/base/push';
import { Statistics } from '@/base/Statistics';
import { settings } from '@/base/settings';
import { spokenTool } from '@/base/spokenTool';
import {
  loginDataManager,
  paperSelection,
  type UserAppConfig,
  userAppConfig,
  userAppConfigManager,
} from '@/base/stores';
import { untilLoaded } from '@/platform/importing';
import { nav, type Route } from '@/platform/nav';
import { goToChat } from '@/spoken';
import { Load } from '@/ui/Load';
import { registerTabPages } from './pages';

/** Fetches what the student may see, wires it in and opens the tabs. */
export class ConfigLoadingController {
  readonly load: Load<UserAppConfig>;

  constructor(route: Route) {
    this.load = new Load(
      (signal) =>
        api.post('/stu/appConfig/module', { product: edition.productWord }, userAppConfig, {
          signal,
        }),
      route.signal,
    );
    // A reaction answers to changes only, so it is set up before the load starts.
    reaction(
      () => this.load.state,
      (state) => {
        if (state.kind === 'loaded') this.jumpToMainPage(state.data);
      },
      { signal: route.signal },
    );
    Statistics.onProfileSignIn(loginDataManager.uid);
    void pushTool.setAlias(loginDataManager.uid);
    void this.load.start();
  }

  private jumpToMainPage(config: UserAppConfig): void {
    userAppConfigManager.value = config;
    // Without a module the list is empty: the main page still opens, but neither the paper
    // selection nor the speech engine is started.
    const tabs = config.module?.tabModule ?? [];
    registerTabPages(tabs);
    if (tabs.includes('paper')) void paperSelection.init();
    spokenTool.provide(goToChat);
    if (tabs.length) void startSpeechEngine(config);
    // Comes last, so that the configuration and the tabs are in place when the main page opens.
    // The speech engine isn't waited for.
    nav.reset('/app/main');
  }
}

async function startSpeechEngine(config: UserAppConfig): Promise<void> {
  const { speechEngine } = await untilLoaded(() => import('@/speech'));
  speechEngine.initNativeChannel({
    whichSDK: config.whickSDK,
    keySecret: { singsound: settings.singSound, zhiyan: edition.zhiYan },
    parameter: { uid: loginDataManager.uid },
  });
}
