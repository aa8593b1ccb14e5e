import { isSuccess, type Reply, wordsOf } from '@/base/http/api';
import type { Route } from '@/platform/nav';
import { dictator } from '@/speech/dictation/Dictator';
import { Load } from '@/ui/Load';
import {
  getSpokenStatsData,
  getSpokenTopicListData,
  getSpokenUnitListData,
  type SpokenStats,
  type Topics,
  type Units,
} from './api';

interface SpokenHomeData {
  stats: SpokenStats;
  /** What there is to talk about; nothing as long as the student has no coach. */
  talks?: { units: Units; topics: Topics };
}

export class SpokenHomeController {
  readonly load: Load<SpokenHomeData>;

  constructor(route: Route) {
    this.load = new Load((signal) => this.renew(signal), route.signal);
    // Something was said meanwhile, or another coach or book chosen.
    route.onUncover(() => void this.load.refresh());
    void this.load.start().then(() => dictator.prepare());
  }

  /** What can't be read takes the place of what the tab shows; a refusal leaves it as it is. */
  private async renew(signal: AbortSignal): Promise<Reply<SpokenHomeData>> {
    const reply = await requestHome(signal);
    if (isSuccess(reply) || signal.aborted) return reply;
    const msg = wordsOf(reply) || '加载失败';
    if (reply.isWordless) this.load.state = { kind: 'failed', msg };
    return { code: reply.code, msg };
  }
}

async function requestHome(signal: AbortSignal): Promise<Reply<SpokenHomeData>> {
  const stats = await getSpokenStatsData(signal);
  if (!isSuccess(stats)) return { ...stats, data: undefined };
  if (stats.data.currentCoach.id <= 0) return { ...stats, data: { stats: stats.data } };
  const units = await getSpokenUnitListData(signal);
  if (!isSuccess(units)) return { ...units, data: undefined };
  const topics = await getSpokenTopicListData(signal);
  if (!isSuccess(topics)) return { ...topics, data: undefined };
  const talks = { units: units.data, topics: topics.data };
  return { ...topics, data: { stats: stats.data, talks } };
}
