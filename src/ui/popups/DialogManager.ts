import { anything, listOf, optional } from '@/base/codec';
import { debugLog } from '@/base/debugLog';
import { api, isSuccess, type Reply } from '@/base/http/api';
import { requestApi } from '@/base/http/requestApi';
import { loginDataManager } from '@/base/stores';
import { onAbort, sleep } from '@/platform/abort';
import { nav, type Route } from '@/platform/nav';
import { showCommonDialog } from '../CommonDialog';
import { jumpToPage } from '../jumpToPage';
import { toast } from '../toast';
import {
  dialogOptionsOf,
  type Popup,
  type PopupAction,
  type PopupButton,
  type PopupRequest,
  popup,
  popupAction,
} from './popup';

/**
 * The notices that the server wants the student to see. They come one at a time over the page that
 * asked for them; their buttons open pages, call the server or show a toast.
 */
class DialogManager {
  /** The student is being told that the account was signed in on another device. */
  isSqueezedOut = false;
  /** The app must be updated before anything else. */
  isForceUpdate = false;
  private lists: Popup[] = [];
  private isShowing = false;

  /**
   * Fetches the pop-ups and shows the first one. The next one comes each time the page is on top
   * again after another one has closed.
   */
  async reqDialogPopup(page: Route): Promise<void> {
    if (this.isForceUpdate || this.isSqueezedOut) return;
    page.onUncover(() => void this.onResume(page));
    const reply = await api.post(
      '/uc/user/getPopup',
      { scene: 'index', is_mock: 0 },
      optional(listOf(anything)),
      { signal: page.signal },
    );
    if (!page.isOpen || !isSuccess(reply)) return;
    this.lists = (reply.data ?? []).flatMap(readPopup);
    onAbort(page.signal, () => {
      this.lists = [];
    });
    if (nav.top === page) this.showNext();
  }

  private async onResume(page: Route): Promise<void> {
    // A pop-up that closes uncovers the page too; that alone doesn't bring the next one.
    if (this.isShowing) return;
    // What has closed may have made room for another page.
    await sleep(0);
    if (nav.top === page) this.showNext();
  }

  private showNext(): void {
    if (this.isShowing || this.isForceUpdate || this.isSqueezedOut || nav.isInSession) return;
    const next = this.lists.shift();
    if (next) void this.show(next);
  }

  private async show(popup: Popup): Promise<void> {
    this.isShowing = true;
    const choice = await showCommonDialog(dialogOptionsOf(popup));
    this.isShowing = false;
    const button = { confirm: popup.btnList.at(-1), cancel: popup.btnList[0] }[choice as string];
    if (button) this.press(button);
  }

  private press(button: PopupButton): void {
    if (button.action) this.perform(button);
    else this.performAll(button.event);
  }

  /** One that can't be read ends the list. */
  private performAll(actions: unknown[], answer?: Reply<unknown>): void {
    try {
      for (const each of actions) this.perform(popupAction.read(each), answer);
    } catch (error) {
      debugLog(error, 'error');
    }
  }

  private perform(action: PopupAction, answer?: Reply<unknown>): void {
    const { args, apiData } = action;
    if (action.action === 'jump') jumpToPage(action.jumpData);
    if (action.action === 'toast') toast(args.msg || answer?.msg, args.duration);
    if (action.action === 'api' && apiData) void this.request(apiData);
    if (action.showNextPop) this.showNext();
  }

  private async request({ event, ...request }: PopupRequest): Promise<void> {
    const { signal } = loginDataManager;
    const reply = await requestApi(request);
    if (!signal.aborted) this.performAll(isSuccess(reply) ? event.success : event.failure, reply);
  }
}

export const dialogManager = new DialogManager();

/** Nothing for one that can't be shown: of another type, or without a button to close it. */
function readPopup(description: unknown): Popup[] {
  try {
    const read = popup.read(description);
    return read.type === 'public' && read.btnList.at(-1)?.text ? [read] : [];
  } catch (error) {
    debugLog(error, 'error');
    return [];
  }
}
