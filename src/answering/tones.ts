/** The tones before and after a recording. They come with the code: no network is needed to speak. */
import bi from './sounds/bi.mp3?inline';
import ding from './sounds/ding.mp3?inline';
import startRecord from './sounds/startRecordDing.mp3?inline';

export const tones = { bi, ding, startRecord };
