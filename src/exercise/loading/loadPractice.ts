/*
 * Turns a practice into a session that is ready to answer. The questions are fetched and parsed,
 * then their media downloaded, and only when all that has worked is the session made. Any other
 * outcome gives undefined, so callers must check before they open a page.
 */
import { downloadMedia } from '@/answering/downloadMedia';
import { isSuccess, wordsOf } from '@/base/http/api';
import { busy } from '@/ui/busy';
import { toast } from '@/ui/toast';
import { getExerciseDetailInfo } from '../api';
import { exerciseFlow } from '../flow';
import { PracticeSession } from '../model/PracticeSession';
import { soundFile, videoFile } from '../model/paths';
import type { Practice } from '../model/practice';
import { typeOf } from '../types';
import { parsePractice } from './parsePractice';

/**
 * Fetches a practice with all its sounds, so that answering needs no network. When that fails, the
 * student reads why; whoever leaves meanwhile ends it.
 */
export async function loadPractice(practice: Practice): Promise<PracticeSession | undefined> {
  // The signal that `busy` provides goes into the request, so cancelling the wait reaches the
  // request as well.
  const reply = await busy((_, signal) => getExerciseDetailInfo(practice, signal), {
    cancelable: true,
  });
  if (!isSuccess(reply)) {
    toast(wordsOf(reply) || '题目资源获取失败');
    return undefined;
  }
  const items = parsePractice(reply.data);
  // A reply can succeed and still leave nothing to answer, since `parsePractice` drops what it
  // can't read.
  if (!items.length) {
    toast('题目资源获取失败');
    return undefined;
  }
  // Started before the downloads and not waited for, so both can run side by side.
  exerciseFlow.preload(items);
  // Sounds and films go to files of different kinds. `videos` is optional in a type, and then
  // counts as an empty list.
  const tasks = items.flatMap((item) => {
    const { sounds, videos } = typeOf(item.biz);
    return [
      ...sounds(item).map((url) => ({ url, path: soundFile(url) })),
      ...(videos?.(item) ?? []).map((url) => ({ url, path: videoFile(url) })),
    ];
  });
  const end = await downloadMedia(tasks, '资源下载中', '资源加载失败');
  return end === 'done' ? new PracticeSession(practice, items) : undefined;
}
