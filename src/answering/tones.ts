/** The tones before and after a recording. */
import bi from './sounds/bi.mp3';
import ding from './sounds/ding.mp3';
import startRecord from './sounds/startRecordDing.mp3';

export const tones = { bi, ding, startRecord };
