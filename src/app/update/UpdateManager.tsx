/*
 * Asks the server for a newer version and leads the student from the dialog to the installer.
 * checkUpdate shows the dialog, whose button runs upgrade: download if needed, ask for permission,
 * install. The dialog reads progress and isDownloading live from the one manager, so it shows the
 * current state also when it is opened anew. A failed download ends in a toast, and the button can
 * be tapped again.
 */
import { observable, reaction } from 'mobx';
import { int, type RecordOf, record, text } from '@/base/codec';
import { debugLog } from '@/base/debugLog';
import { edition } from '@/base/edition';
import { api, isSuccess } from '@/base/http/api';
import { downloadLarge } from '@/base/http/download';
import { ResultException, toResultException } from '@/base/http/failures';
import { md5OfFile } from '@/base/md5';
import { channel } from '@/platform/channel';
import { deviceInfo } from '@/platform/device';
import { largeFiles } from '@/platform/files';
import { lifeCycle } from '@/platform/lifeCycle';
import { nav, type Route } from '@/platform/nav';
import { showPermissionDialog } from '@/ui/permissions';
import { dialogManager } from '@/ui/popups/DialogManager';
import { toast } from '@/ui/toast';
import { UpdateDialog } from './UpdateDialog';

const updateData = record({
  isUpdate: int('is_update'),
  isForce: int('is_force', 0),
  version: text('version', ''),
  desc: text('desc', ''),
  packageUrl: text('package_url', ''),
  packageMd5: text('package_md5', ''),
});
type UpdateData = RecordOf<typeof updateData>;

const apkName = 'tovrel.apk';

/** Asks for a newer version of the app, and brings its package onto the device. */
class UpdateManager {
  /** Per cent of the download; -1 before it. */
  @observable accessor progress = -1;
  @observable accessor isDownloading = false;
  /**
   * Does nothing until a dialog has been shown, so showDialog can call it the first time too.
   */
  private closeDialog = () => {};

  async checkUpdate(): Promise<void> {
    const reply = await api.get('/common/version/getversion', await updateParams(), updateData);
    if (!isSuccess(reply)) {
      toast(reply.msg);
      return;
    }
    dialogManager.isForceUpdate = reply.data.isForce === 1;
    if (reply.data.isUpdate === 1) this.showDialog(reply.data);
  }

  private showDialog(update: UpdateData): void {
    // Each dialog has its own reaction that reopens it; without this call, a second check would
    // leave two of them rising.
    this.closeDialog();
    const isOptional = update.isForce !== 1;
    const dialog = (
      <UpdateDialog
        isForce={!isOptional}
        version={update.version}
        contentList={contentListOf(update.desc)}
        download={this}
        onConfirm={() => void this.upgrade(update)}
      />
    );
    lifeCycle.cover(!isOptional);
    const open = () =>
      nav.open(dialog, {
        layer: 'dialog',
        barrier: 'var(--barrier)',
        cancelable: isOptional,
        barrierCloses: isOptional,
      });
    this.closeDialog = keepOnTop(open, isOptional);
  }

  private async upgrade(update: UpdateData): Promise<void> {
    // The flag is set before the first await, so a second tap can't start another download into
    // the same file.
    if (this.isDownloading) return;
    this.isDownloading = true;
    try {
      if ((await packageMd5()) !== update.packageMd5) await this.download(update);
    } catch (error) {
      toast(toResultException(error).errorMsg);
      return;
    } finally {
      this.isDownloading = false;
    }
    if (await showPermissionDialog('installPackages')) await installPackage();
  }

  /** What has another checksum than the server named is never kept. */
  private async download({ packageUrl, packageMd5: md5, isForce }: UpdateData): Promise<void> {
    // Without a checksum the package couldn't be verified, so nothing is loaded; upgrade catches
    // this and shows a toast.
    if (!packageUrl || !md5) throw new ResultException(-1, '安装包暂时无法下载，请稍后再试');
    await largeFiles.delete(apkName);
    try {
      await downloadLarge(packageUrl, apkName, (progress = 0) => {
        // -1 becomes 0 with a first report of nothing, 0.567 gives 56, and a lower report never
        // moves the number back.
        this.progress = Math.max(this.progress, Math.floor(progress * 100));
      });
    } catch (error) {
      if (isForce === 1) this.progress = -1;
      throw error;
    }
    if ((await packageMd5()) === md5.toLowerCase()) return;
    await largeFiles.delete(apkName);
    this.progress = -1;
    throw new ResultException(-1, '安装包校验失败，请重新下载');
  }
}

export const updateManager = new UpdateManager();

/**
 * Pages may still open by themselves: a dialog that is kept on top opens again above each of them, until
 * somebody closes it. One that can wait stays away from sessions. Gives the way to close it.
 */
function keepOnTop(open: () => Route, canWait: boolean): () => void {
  let shown: Route | undefined;
  const show = () => {
    // The new dialog opens and becomes `shown` before the covered one closes. The end of the
    // covered route then no longer matches `shown`, and the rising goes on; only the end of the
    // current one stops it.
    const covered = shown;
    const route = canWait && nav.isInSession ? undefined : open();
    shown = route;
    covered?.close();
    void route?.result.then(() => {
      if (route === shown) stopRising();
    });
  };
  const stopRising = reaction(() => nav.page, show, { fireImmediately: true });
  return () => {
    stopRising();
    shown?.close();
  };
}

async function updateParams() {
  const device = await deviceInfo();
  // A failed call and an empty name both end at the edition's default channel.
  const appChannel = await channel('update')
    .invoke<string>('getAppChannelName')
    .catch(() => '');
  return {
    client_version: edition.versionName,
    os_version: device?.device_osv ?? '',
    os: 'android',
    os_type: '2',
    device: device?.device_type ?? '',
    channel: appChannel || edition.defaultUpdateChannel,
  };
}

async function packageMd5(): Promise<string | undefined> {
  const file = await largeFiles.read(apkName);
  return file && md5OfFile(file);
}

async function installPackage(): Promise<void> {
  debugLog(`---installApkResultStart---${apkName}`);
  const answer = await channel('update').invoke('installApk', { apkPath: apkName });
  debugLog(`installApkResult====>${answer}`);
}

/** The release notes line by line, or sentence by sentence. */
export function contentListOf(desc: string): string[] {
  // \r\n is tried first: it contains \n, and a split at \n alone would leave a \r at the line
  // ends.
  const separator = ['\r\n', '\n'].find((each) => desc.includes(each)) ?? '。';
  const lines = desc.split(separator);
  // '更快了。更稳了。' splits into three pieces, the last one empty and dropped; an empty text gives ['']
  // and so no lines.
  return lines.at(-1) ? lines : lines.slice(0, -1);
}
