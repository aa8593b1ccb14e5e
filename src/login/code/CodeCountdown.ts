import { observable } from 'mobx';
import { sleep } from '@/platform/abort';

/** The wait between two text messages. It runs to a point in time, as a phone may sleep meanwhile. */
export class CodeCountdown {
  /** Seconds left; nothing while no code was asked for. */
  @observable accessor left: number | undefined;

  get label(): string {
    if (this.left === undefined) return '获取验证码';
    return this.left ? `重新获取(${this.left}s)` : '重新获取';
  }

  async start(signal: AbortSignal): Promise<void> {
    const end = Date.now() + 60_000;
    for (;;) {
      this.left = Math.max(0, Math.ceil((end - Date.now()) / 1000));
      if (this.left === 0) return;
      await sleep(end - Date.now() - (this.left - 1) * 1000, signal);
    }
  }
}
