import { downloadMedia } from '@/answering/downloadMedia';
import { debugLog } from '@/base/debugLog';
import { isSuccess } from '@/base/http/api';
import { md5Hex } from '@/base/md5';
import type { QuestionModule } from '@/base/modules';
import { isAbort } from '@/platform/abort';
import { files } from '@/platform/files';
import { busy } from '@/ui/busy';
import { toast } from '@/ui/toast';
import { getTopicDetailInfo } from '../api';
import type { AnswerMode } from '../model/answerMode';
import { PaperSession } from '../model/PaperSession';
import { topicFolders } from '../model/paths';
import type { TopicBaseItem } from '../model/records';
import { NotLoaded } from './NotLoaded';
import { openPack } from './openPack';
import type { PaperDetail } from './paperDetail';
import { parsePaper } from './parsePaper';

interface Paper {
  module: QuestionModule;
  id: number;
  title: string;
  answerMode: AnswerMode;
  uniqueIdentify: string;
  /** What the server says of the paper, when that is known already. */
  detail?: PaperDetail;
}

/**
 * The one way into the engine: fetches, checks, unpacks and parses a paper. When that fails, the
 * student reads why, once, and nothing half-done stays. Nothing is said of what they broke off.
 */
export async function loadPaper(paper: Paper): Promise<PaperSession | undefined> {
  try {
    const detail = paper.detail ?? (await fetchDetail(paper));
    if (!detail.orderDetail.length) throw new NotLoaded('资源加载失败(order_detail为空)');
    const loaded = await (paper.module === 'stuSpecial' ? loadDrill : loadPack)(paper, detail);
    return new PaperSession({
      ...loaded,
      uniqueIdentify: paper.uniqueIdentify,
      moduleType: paper.module,
      answerMode: paper.answerMode,
      moduleId: paper.id,
      title: paper.title,
    });
  } catch (error) {
    if (isAbort(error)) return undefined;
    debugLog(error, 'error');
    toast(error instanceof NotLoaded ? error.message : '答题数据解析有误');
    return undefined;
  }
}

interface Loaded {
  itemList: TopicBaseItem[];
  originDirName: string;
}

async function fetchDetail({ module, id }: Paper): Promise<PaperDetail> {
  const reply = await busy((_, signal) => getTopicDetailInfo(module, id, signal), {
    cancelable: true,
  });
  if (!isSuccess(reply)) throw new NotLoaded('题目详情获取失败');
  return reply.data;
}

async function loadPack({ module }: Paper, detail: PaperDetail): Promise<Loaded> {
  const { exam } = detail;
  if (!exam?.packUrl) throw new NotLoaded('资源加载失败(exam为空)');
  await openPack(exam);
  const folder = `${topicFolders.file}/${exam.packUrlMd5}`;
  // Papers for the computer room name their question files.
  const nameOf = (order: PaperDetail['orderDetail'][number]) =>
    module === 'mentorSchoolExam' ? order.file : `${order.id}.json`;
  try {
    const itemList = await parsePaper(detail, module, async (order) =>
      JSON.parse((await files.text(`${folder}/${nameOf(order)}`)) ?? ''),
    );
    return { itemList, originDirName: exam.packUrlMd5 };
  } catch (error) {
    // The next try fetches the pack anew; after that, it is clear that the server has no better one.
    if (!unreadable.has(folder)) await files.deleteFolder(folder);
    unreadable.add(folder);
    throw error;
  }
}

/** Packs whose questions could not be read. */
const unreadable = new Set<string>();

/** A drill brings its question along; its media are fetched one by one. */
async function loadDrill({ id }: Paper, detail: PaperDetail): Promise<Loaded> {
  const { quesDetail } = detail;
  if (!quesDetail) throw new NotLoaded('资源加载失败(quesDetail为空)');
  const itemList = await parsePaper(detail, 'stuSpecial', async (order) => quesDetail[order.id]);
  const originDirName = String(id);
  const folder = `${topicFolders.file}/${originDirName}`;
  const urls = itemList[0]?.resourcesList ?? [];
  if (!urls.every((url) => URL.canParse(url))) throw new NotLoaded('资源加载失败(资源地址异常)');
  const tasks = urls.map((url) => ({ url, path: `${folder}/${nameOfMedia(url)}` }));
  const end = await downloadMedia(tasks, '资源加载中');
  if (end === 'refused') throw new NotLoaded('资源加载失败(网络不允许)');
  if (end === 'failed') throw new NotLoaded('资源加载失败(资源地址异常)');
  return { itemList, originDirName };
}

/** Question files name media by the last part of their address. */
const nameOfMedia = (url: string) => new URL(url).pathname.split('/').pop() || md5Hex(url);
