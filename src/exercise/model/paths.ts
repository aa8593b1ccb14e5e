/** Where the practice engine keeps what it stores. */
import { answerRoot, type CacheType } from '@/base/answerFiles';
import { md5Hex } from '@/base/md5';
import { files } from '@/platform/files';

/** Films with the student's voice, until they are handed in. */
export const filmFolder = `${answerRoot}/exercise/videoCache`;

export const exerciseFolders = {
  /** Downloaded sounds and films, named by their addresses, so that all practices share them. */
  audio: `${answerRoot}/exercise/file/audio`,
  video: `${answerRoot}/exercise/file/video`,
  audioCache: `${answerRoot}/exercise/audioCache`,
  cache: `${answerRoot}/exercise/cache`,
};

/** The folders that the student can clean. */
export const exerciseCaches: Record<CacheType, string[]> = {
  commonCache: [exerciseFolders.audio, exerciseFolders.video, filmFolder],
  answerCache: [exerciseFolders.cache, exerciseFolders.audioCache],
};

/** The name that a downloaded file has in its folder; an empty one without an address. */
export const soundName = (url: string): string => url && `${md5Hex(url)}.mp3`;
export const videoName = (url: string): string => url && `${md5Hex(url)}.mp4`;

export const soundFile = (url: string): string => `${exerciseFolders.audio}/${soundName(url)}`;
export const videoFile = (url: string): string => `${exerciseFolders.video}/${videoName(url)}`;

/** What plays for an address: the file on the device, or the address itself. */
export function soundOf(url: string): string | undefined {
  const file = soundFile(url);
  if (files.isFile(file)) return file;
  return /^https?:\/\//.test(url) ? url : undefined;
}
