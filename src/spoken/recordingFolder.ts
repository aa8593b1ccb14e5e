import { answerRoot } from '@/base/answerFiles';

/** What students said to the tutor, on this device. */
export const recordingFolder = `${answerRoot}/spoken/audioCache`;
