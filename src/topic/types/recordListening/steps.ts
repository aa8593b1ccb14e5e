/*
 * Builds the run of a record-listening question: the passage is heard, the notes are filled in,
 * the passage is heard again, and the retelling is recorded.
 */
import { countdown, play, playsOf, type Steps } from '@/answering/steps';
import { topicHintHead } from '../../model/records';
import { recordStep } from '../common/steps/recordStep';
import type { RecordListening } from './item';

export type Show = 'task' | 'reading' | 'heard' | 'writing' | 'written' | 'again' | 'retelling';

/**
 * Stands in for each instruction that the file lacks, so the number of steps never changes. It is
 * shared, so it must not be written to.
 */
const missing = topicHintHead.create();

export const recordListeningSteps: Steps<RecordListening, Show> = (item) => {
  const { instructions, topicRecord } = item;
  const [
    task = missing,
    reading = missing,
    writing = missing,
    written = missing,
    retelling = missing,
  ] = instructions;
  const passage = topicRecord.recordQuestionUrl;
  // A time is not always stored with the sound beside it: the task holds the time to read, the
  // reading the time to write, the writing the time to prepare. The time to speak is in the fourth
  // instruction; if that is 0, the record's own time is used.
  return [
    play(task.hintAudioUrl, { show: 'task' }),
    play(reading.hintAudioUrl, { show: 'reading' }),
    countdown(task.countdownTime),
    play(passage, { plays: playsOf(reading, 'hintAudio') }),
    play(writing.hintAudioUrl, { show: 'heard' }),
    countdown(reading.countdownTime, { show: 'writing', tip: '请作答' }),
    play(written.hintAudioUrl, { show: 'written' }),
    play(retelling.hintAudioUrl, { show: 'again' }),
    play(passage, { plays: playsOf(writing, 'hintAudio') }),
    countdown(writing.countdownTime, { show: 'retelling' }),
    recordStep(topicRecord, item, 'startRecord', {
      seconds: written.countdownTime || topicRecord.countdownTime,
    }),
  ];
};
