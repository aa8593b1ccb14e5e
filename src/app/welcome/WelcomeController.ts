/*
 * Runs the start of the app as one sequence: consent, outside services, then a race that decides
 * between the splash page and `toMain`. The race is between the splash request, a two-second limit
 * and a link that `openLink` recognises. The route may close during each wait, so it is checked
 * again before anything navigates.
 */
import { int, type RecordOf, record, text } from '@/base/codec';
import { edition } from '@/base/edition';
import { api, isSuccess } from '@/base/http/api';
import { pushTool } from '@/base/push';
import { Share } from '@/base/Share';
import { Statistics } from '@/base/Statistics';
import { sleep } from '@/platform/abort';
import { getPreference, savePreference } from '@/platform/files';
import { lifeCycle } from '@/platform/lifeCycle';
import { nav, type Route } from '@/platform/nav';
import { startCrashReports } from '../crashReports';
import { openLink } from './openLink';
import { askForConsent } from './PrivacyDialog';
import { toMain } from './toMain';

const splashConfig = record({ time: int('time', 3), url: text('url', '') });
export type SplashConfig = RecordOf<typeof splashConfig>;

/** Asks for consent once; only then starts the outside services and goes on. */
export class WelcomeController {
  constructor(private readonly route: Route) {
    void this.start();
  }

  private async start(): Promise<void> {
    if (!getPreference('privacy_agree', false)) {
      if (!(await askForConsent(this.route.signal))) {
        // A false answer also comes when the route's signal aborts the question. Only a page that
        // is still open means a refusal, and only that ends the app.
        if (this.route.isOpen) await lifeCycle.exit();
        return;
      }
      void savePreference('privacy_agree', true);
    }
    startServices();
    // Stays pending until a link is recognised; an unknown path makes `openLink` give false and
    // the race goes on.
    const linked = new Promise<undefined>((resolve) => {
      Share.initNativeChannel((scene) => openLink(scene) && resolve(undefined));
    });
    const late = sleep(2000).then(() => undefined);
    const splash = await Promise.race([this.fetchSplash(), late, linked]);
    // Whatever closed this route has already moved on, and navigating now would override it.
    if (!this.route.isOpen) return;
    if (splash) nav.reset('/app/splash', splash);
    else toMain(this.route);
  }

  private async fetchSplash(): Promise<SplashConfig | undefined> {
    const product = edition.productWord;
    const reply = await api.post('/stu/index/flash', { product }, splashConfig);
    // An empty `url` is the default and means no splash.
    return isSuccess(reply) && reply.data.url ? reply.data : undefined;
  }
}

/** What collects data about the device starts only after the student has agreed. */
function startServices(): void {
  startCrashReports();
  void Share.submitPolicyGrantResult();
  void pushTool.start();
  Statistics.initCommon(edition.umAppKey);
}
