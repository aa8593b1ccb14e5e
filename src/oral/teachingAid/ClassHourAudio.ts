import { observableRef } from 'mobx';
import { downloadMedia } from '@/answering/downloadMedia';
import { AudioProgress } from '@/answering/widgets/AudioProgress';
import { downloadList } from '@/base/http/download';
import { soundFile } from '@/exercise';
import { sleep } from '@/platform/abort';
import { files } from '@/platform/files';
import { lifeCycle } from '@/platform/lifeCycle';
import { mayDownload } from '@/ui/mayDownload';
import { toast } from '@/ui/toast';
import type { Item } from './api';

/** How long the list waits for its recordings. What is still missing then arrives behind it. */
const patience = 10_000;

/** The recordings of a unit. Each is fetched once; the one that was played last keeps its place. */
export class ClassHourAudio {
  /** Whether a question about mobile data lies over the page. */
  isAsking = false;
  @observableRef private accessor track: { item: Item; progress: AudioProgress } | undefined;
  private isRefused = false;

  constructor(private readonly signal: AbortSignal) {
    lifeCycle.listen((front) => {
      if (!front) this.track?.progress.pause();
    }, signal);
  }

  /** Fetches what isn't on the device yet, and gives whether that went well as far as it is known. */
  async download(items: readonly Item[], signal: AbortSignal): Promise<boolean> {
    const tasks = items.filter(({ sourceUrl }) => sourceUrl).map(taskOf);
    const missing = tasks.filter(({ path }) => !files.isFile(path));
    if (!missing.length || this.isRefused) return true;
    this.isRefused = !(await this.asking(mayDownload));
    if (this.isRefused || signal.aborted) return true;
    const isLate = sleep(patience).then(() => true);
    return Promise.race([downloadList(missing, { signal }), isLate]);
  }

  /** Where a recording stands; nothing unless it was played last. */
  progressOf(item: Item): AudioProgress | undefined {
    // After a refresh, the same recording is another object.
    const { id, sourceUrl } = this.track?.item ?? {};
    return id === item.id && sourceUrl === item.sourceUrl ? this.track?.progress : undefined;
  }

  /** Plays a recording from its beginning, or pauses the one that plays, or goes on with it. */
  async handlePlayAudio(item: Item): Promise<void> {
    const task = taskOf(item);
    const progress = this.progressOf(item) ?? this.select(item, task.path);
    if (progress.isPlaying) {
      progress.pause();
      return;
    }
    if (!item.sourceUrl) {
      toast('音频为空');
      return;
    }
    const end = await this.asking(() => downloadMedia([task], '加载中'));
    if (end === 'failed') toast('播放失败');
    if (end !== 'done' || this.signal.aborted) return;
    // What can't be played came broken: the next tap fetches it again.
    if ((await progress.play()) === 'unplayable') await files.delete(task.path);
  }

  stop(): void {
    this.track?.progress.pause();
    this.track = undefined;
  }

  private select(item: Item, path: string): AudioProgress {
    this.stop();
    const progress = new AudioProgress(path, item.duration, this.signal);
    this.track = { item, progress };
    return progress;
  }

  private async asking<T>(work: () => Promise<T>): Promise<T> {
    this.isAsking = true;
    try {
      return await work();
    } finally {
      this.isAsking = false;
    }
  }
}

const taskOf = ({ sourceUrl: url }: Item) => ({ url, path: soundFile(url) });
