/**
 * Dubbing: the student gives the people of a clip a voice, line by line. The device lays the recordings
 * over the clip, and the finished film goes to the server with the answers.
 */
import { lazyView } from '@/platform/nav';
import { spokenUnit } from '../common/units/spokenUnit';
import { exerciseType } from '../exerciseType';
import { type ExerciseDubbing, exerciseDubbing } from './item';
import { parseDubbing } from './parse';

export const dubbing = exerciseType<ExerciseDubbing>({
  type: 'dubbing',
  codes: ['2023'],
  item: exerciseDubbing,
  parse: parseDubbing,
  sounds: ({ videoInfo, wordList }) =>
    [videoInfo.videoAudio, ...wordList.map((word) => word.originalAudioUrl)].filter(Boolean),
  videos: ({ videoInfo }) => [videoInfo.video].filter(Boolean),
  slots: ({ recordList }) => recordList.map(spokenUnit),
  details: ({ composeVideoUrl }) => ({ dub_video: composeVideoUrl }),
  Page: lazyView(() => import('./DubbingPreviewPage')),
  Analysis: lazyView(() => import('../common/units/UnitAnalysis')),
});
