import { downloadMedia } from '@/answering/downloadMedia';
import { isSuccess, wordsOf } from '@/base/http/api';
import { busy } from '@/ui/busy';
import { toast } from '@/ui/toast';
import { getExerciseDetailInfo } from '../api';
import { ExerciseDelver, type Practice } from '../model/ExerciseDelver';
import { soundFile } from '../model/paths';
import { typeOf } from '../types';
import { parsePractice } from './parsePractice';

/**
 * Fetches a practice with all its sounds, so that answering needs no network. When that fails, the
 * student reads why; whoever leaves meanwhile ends it.
 */
export async function loadPractice(practice: Practice): Promise<ExerciseDelver | undefined> {
  const reply = await busy('加载中', async (_, signal) => {
    const detail = await getExerciseDetailInfo(practice);
    signal.throwIfAborted();
    return detail;
  });
  if (!isSuccess(reply)) {
    toast(wordsOf(reply) || '题目资源获取失败');
    return undefined;
  }
  const items = parsePractice(reply.data);
  if (!items.length) {
    toast('题目资源获取失败');
    return undefined;
  }
  const sounds = items.flatMap((item) => typeOf(item.biz).sounds(item));
  const tasks = [...new Set(sounds)].map((url) => ({ url, path: soundFile(url) }));
  const end = await downloadMedia(tasks, '资源下载中', '资源加载失败');
  return end === 'done' ? new ExerciseDelver(practice, items) : undefined;
}
