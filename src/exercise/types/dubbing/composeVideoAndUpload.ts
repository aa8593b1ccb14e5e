import { debugLog } from '@/base/debugLog';
import { toResultException } from '@/base/http/failures';
import { uploadFile } from '@/base/http/upload';
import { Statistics } from '@/base/Statistics';
import { files } from '@/platform/files';
import { composeVideo } from '@/platform/videoEditor';
import { busy } from '@/ui/busy';
import { showCommonDialog } from '@/ui/CommonDialog';
import { exerciseFolders, filmFolder, soundFile, videoFile } from '../../model/paths';
import type { ExerciseDubbing } from './item';

/**
 * Makes the film with the student's voice and sends it to the server. Gives whether the student goes
 * on; a film that can't be made or sent needn't keep them. Of a second try, `made` is the film that the
 * first one has left.
 */
export async function composeVideoAndUpload(
  item: ExerciseDubbing,
  signal: AbortSignal,
  made?: string,
): Promise<boolean> {
  let film = made;
  const failed = await busy(
    async (box) => {
      film ??= await compose(item, (progress) => {
        box.progress = progress;
      });
      if (!film) return '合成';
      box.text = '上传中';
      box.progress = undefined;
      try {
        item.composeVideoUrl = await uploadFile(film);
      } catch (error) {
        debugLog(error, 'error');
        await box.fail(toResultException(error).errorMsg || '上传失败');
        return '上传';
      }
      void files.delete(film);
      return undefined;
    },
    { text: '视频合成中' },
  );
  if (!failed) return true;
  const choice = await showCommonDialog(
    {
      content: `视频${failed}失败！你可以直接提交，不影响得分，但无法再次合成视频`,
      confirmContent: '直接提交',
      cancelContent: `继续${failed}`,
      showClose: true,
    },
    signal,
  );
  return choice === 'cancel' ? composeVideoAndUpload(item, signal, film) : choice === 'confirm';
}

/** Gives the path of the film; without one, the reason stands in the log. */
async function compose(
  { topicId, videoInfo, recordList }: ExerciseDubbing,
  onProgress: (progress: number) => void,
): Promise<string | undefined> {
  const outPath = `${filmFolder}/compose_${topicId}.mp4`;
  const audioList = recordList.map((line) => ({
    startTime: line.originalAudioStart,
    duration: line.originalAudioDuration,
    audioPath: `${exerciseFolders.audioCache}/${line.localAudioUrl}`,
  }));
  const [videoPath, backgroundPath] = [videoFile(videoInfo.video), soundFile(videoInfo.videoAudio)];
  try {
    // What a full device can't delete is written over.
    await files.delete(outPath).catch(() => {});
    return await composeVideo({ audioList, videoPath, backgroundPath, outPath }, onProgress);
  } catch (error) {
    debugLog(`合成失败 -- ${error}`, 'error');
    Statistics.onEvent('rd_video_compose_failed', {});
    return undefined;
  }
}
