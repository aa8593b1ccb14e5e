/**
 * Named message channels to the device's plug-ins. A native host answers where there is one;
 * otherwise the browser side that is registered under the channel's name does.
 */

/** What an Android host puts at `window.nativeHost` before the app starts. */
interface NativeHost {
  channels: string[];
  invoke(channel: string, method: string, argument: unknown): Promise<unknown>;
  /** Set by the app: the host's way to call into it. */
  deliver?: (channel: string, method: string, argument: unknown) => Promise<unknown>;
}

declare global {
  interface Window {
    nativeHost?: NativeHost;
  }
}

type Handler = (method: string, argument: unknown) => unknown;
/** A browser side: one function a method. */
export type ChannelSide = Record<string, (argument: never) => unknown>;
type SideSource = (emit: Handler) => ChannelSide | Promise<ChannelSide>;

class Channel {
  private side?: Promise<ChannelSide>;
  private source?: SideSource;
  private handler?: Handler;

  constructor(readonly name: string) {}

  /** Whether the device itself answers. */
  get isNative(): boolean {
    return this.host !== undefined;
  }

  private get host(): NativeHost | undefined {
    const host = globalThis.window?.nativeHost;
    return host?.channels.includes(this.name) ? host : undefined;
  }

  /** Registers the browser side; it is made on the first call. */
  provide(source: SideSource): void {
    this.source = source;
    this.side = undefined;
  }

  async invoke<T = unknown>(method: string, argument?: unknown): Promise<T> {
    const { host } = this;
    if (host) return (await host.invoke(this.name, method, argument)) as T;
    if (!this.source) throw new Error(`no side answers the channel ${this.name}`);
    this.side ??= Promise.resolve(this.source((name, value) => this.deliver(name, value))).catch(
      (error) => {
        // Its code may be out of reach for now: the next call asks again.
        this.side = undefined;
        throw error;
      },
    );
    const answer = (await this.side)[method];
    if (!answer) throw new Error(`${this.name} has no method ${method}`);
    return (await answer(argument as never)) as T;
  }

  /** Takes over the calls that come in; an earlier handler gets no more. */
  handle(handler: Handler): void {
    this.handler = handler;
  }

  deliver(method: string, argument: unknown): unknown {
    return this.handler?.(method, argument);
  }
}

const channels = new Map<string, Channel>();

export function channel(name: string): Channel {
  let found = channels.get(name);
  if (!found) {
    found = new Channel(name);
    channels.set(name, found);
  }
  return found;
}

/** Lets a native host reach the handlers. */
export function connectNativeHost(): void {
  if (window.nativeHost) {
    window.nativeHost.deliver = async (name, method, argument) =>
      channel(name).deliver(method, argument);
  }
}
