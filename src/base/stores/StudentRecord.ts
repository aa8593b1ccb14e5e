import { observableRef } from 'mobx';
import { type Codec, isMap } from '../codec';
import { isSuccess, type Reply } from '../http/api';
import { jsonFiles } from '../jsonFiles';
import { loginDataManager } from './LoginDataManager';

/**
 * A record of the signed-in student: shown at once from the device, refreshed from the server, gone
 * at sign-out. A reply that was asked for in an earlier session is dropped.
 */
export class StudentRecord<T> {
  @observableRef accessor value: T | undefined;
  private asked = 0;
  /** Which of the requests has given the value. */
  private answered = 0;

  constructor(
    private readonly file: string,
    private readonly codec: Codec<T>,
    private readonly fetch: () => Promise<Reply<T>>,
  ) {}

  /** Takes the stored record while there is none, and asks the server. */
  async init(): Promise<void> {
    const { uid, signal } = loginDataManager;
    const refreshed = this.update();
    if (!this.value) {
      const stored = await jsonFiles.read(this.file, this.codec);
      // Another tab stores the profile of its own student under the same name.
      const isOwn = !isMap(stored) || stored.uid === undefined || String(stored.uid) === uid;
      if (isOwn && !signal.aborted) this.value ??= stored;
    }
    await refreshed;
  }

  /** A failed refresh keeps what there is, and so does one that a later one has overtaken. */
  async update(): Promise<void> {
    const { signal } = loginDataManager;
    const request = ++this.asked;
    const reply = await this.fetch();
    if (signal.aborted || !isSuccess(reply) || request < this.answered) return;
    this.answered = request;
    this.value = reply.data;
    await jsonFiles.write(this.file, this.codec, reply.data);
  }

  logout(): void {
    this.value = undefined;
    void jsonFiles.clear(this.file);
  }
}
