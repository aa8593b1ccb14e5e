import { sampleRate } from '@/platform/recorder/wav';
import { findLines, type Stretch } from './findLines';
import { readingGraph } from './graph';
import { later, listen, spokenPart } from './listen';
import { pairWords } from './pairWords';
import type { Heard, Recogniser } from './recogniser';
import { findSpeech } from './voiceActivity';

/**
 * Hears a text while it is read aloud. It follows which line the student reads, which is quickly
 * found out, and hears each line once it is over, as if it had been read alone. So little is left to
 * do at the end, and whoever leaves out a line, or reads one again, loses nothing else.
 */
export class ReadAlong {
  /** What was heard of each line every time that it was read, the latest first. */
  private readonly readings: Heard[][][];
  /** The part of the recording in which each line was heard. All times are seconds. */
  private readonly parts: { from: number; lastSound: number }[] = [];
  private clock = 0;
  /** Everything before is heard for good; the student goes on with the line. */
  private start = 0;
  private line = 0;
  private seen = { at: 0, lastSound: 0, stretches: [] as Stretch[] };

  constructor(
    private readonly recogniser: Recogniser,
    private readonly lines: string[][],
  ) {
    this.readings = lines.map(() => []);
  }

  /** Takes the recording so far, and gives the readings of each line. */
  hear(samples: Float32Array, isOver: boolean): Heard[][][] {
    // Always at the same moments, so that a running recording is heard like the finished file.
    while (this.clock + tick < samples.length / sampleRate) {
      this.clock += tick;
      this.look(samples.subarray(0, this.clock * sampleRate), false);
    }
    if (isOver) this.look(samples, true);
    return this.readings;
  }

  private look(samples: Float32Array, isOver: boolean): void {
    const end = samples.length / sampleRate;
    const rest = samples.subarray(this.start * sampleRate);
    const speech = findSpeech(rest);
    const lastSound = this.start + (speech?.end ?? 0);
    const isPause = end - lastSound > 0.3;
    const isNew = speech !== undefined && lastSound - this.seen.lastSound > shortestWord;
    const isResting = speech !== undefined && end - lastSound > longestPause;
    // The recogniser looks where the student is at every pause, and otherwise every three seconds.
    const isDue = isNew && (isPause || end - this.seen.at > 3);
    if (!isOver && !isResting && !isDue) return;
    if (isNew) this.seen = { at: end, lastSound, stretches: this.follow(rest) };

    const stretches = isOver ? this.withRest() : this.seen.stretches;
    const current = stretches.at(-1);
    const begun = current?.from ?? this.start + (speech?.start ?? 0);
    // Whoever rests, or never comes to the end of a line, is looked for at the next one.
    const isLost = isResting || (stretches.length < 2 && lastSound - begun > longestLine);
    const border = (at: number) => {
      const [before, after] = [stretches[at - 1], stretches[at]];
      if (!before) return this.start;
      return after ? (before.to + after.from) / 2 : end;
    };
    stretches.forEach((stretch, at) => {
      // Whoever pauses after a whole line has perhaps finished.
      const isWhole = stretch.words > 0.8 * Number(this.lines[stretch.first]?.length);
      if (isOver || isLost || at + 1 < stretches.length || (isPause && isWhole)) {
        this.hearLines(samples, stretch, border(at), border(at + 1));
      }
    });

    if (isLost) {
      this.start = end;
      this.line = (current?.last ?? this.line) + 1;
      this.seen.stretches = [];
    } else if (current && stretches.length > 1) {
      this.start = border(stretches.length - 1);
      this.line = current.first;
      this.seen.stretches = [current];
    }
  }

  private follow(samples: Float32Array): Stretch[] {
    const { sound, start } = spokenPart(samples);
    return findLines(this.recogniser, sound, this.lines, this.line).map((stretch) => ({
      ...stretch,
      from: this.start + start + stretch.from,
      to: this.start + start + stretch.to,
    }));
  }

  /** What belongs to no line at the end is probably the next one, badly read. */
  private withRest(): Stretch[] {
    const { stretches, lastSound } = this.seen;
    const { last, to } = stretches.at(-1) ?? { last: this.line - 1, to: this.start };
    const rest = { first: last + 1, last: last + 1, from: to, to: lastSound, words: 0 };
    const isLeft = rest.first < this.lines.length && lastSound - to > shortestWord;
    return isLeft ? [...stretches, rest] : stretches;
  }

  private hearLines(samples: Float32Array, { first, last }: Stretch, from: number, to: number) {
    const sound = samples.subarray(from * sampleRate, to * sampleRate);
    const lastSound = from + (findSpeech(sound)?.end ?? 0);
    const known = this.parts[first];
    const change = known && Math.abs(known.from - from) + Math.abs(known.lastSound - lastSound);
    if (change !== undefined && change < shortestWord) return;
    this.parts[first] = { from, lastSound };

    const lines = this.lines.slice(first, last + 1);
    const heard = later(listen(this.recogniser, sound, readingGraph(lines.flat())), from);
    if (first === last) return this.keep(first, heard);
    const pairs = pairWords(lines.flat(), heard);
    lines.forEach((words, at) => {
      const said = pairs.splice(0, words.length).flatMap((each) => each ?? []);
      this.keep(first + at, said);
    });
  }

  /** A line that goes on is heard again from its beginning. */
  private keep(line: number, heard: Heard[]): void {
    const readings = this.readings[line] ?? [];
    const same = readings.find((other) => isWithin(other, heard) || isWithin(heard, other));
    if (same && countWords(heard) < countWords(same)) return;
    this.readings[line] = [heard, ...readings.filter((other) => other !== same)];
  }
}

const tick = 0.25;
const shortestWord = 0.3;
const longestLine = 25;
const longestPause = 10;

const countWords = (heard: Heard[]) => heard.filter(({ word }) => word !== undefined).length;

/** Whether the middle of one reading lies in the time of another. */
const isWithin = (one: Heard[], other: Heard[]) => {
  const { start: middle = 0 } = one[one.length >> 1] ?? {};
  return other.some(({ start, length }) => start <= middle && middle < start + length);
};
