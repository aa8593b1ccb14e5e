/** What the coaches say, as sound files. What was spoken once is kept. */
import { existsSync, statSync } from 'node:fs';
import { join } from 'node:path';
import type { Coach } from '../content/coaches/index.ts';
import { md5 } from '../md5.ts';
import { ownProcess } from '../ownProcess/index.ts';
import { writeFile } from '../writeFile.ts';

export interface Speech {
  file: string;
  seconds: number;
}

const { speak } = ownProcess<typeof import('../language/voice.ts')>(
  new URL('../language/voice.ts', import.meta.url),
);

export class Voices {
  readonly folder: string;
  /** What is being spoken at the moment, by file. */
  private readonly running = new Map<string, Promise<Speech>>();

  constructor(data: string) {
    this.folder = join(data, 'voices');
  }

  /** The file, if the text was spoken before. */
  find(coach: Coach, text: string): Speech | undefined {
    const file = fileOf(coach, text);
    const path = join(this.folder, file);
    // A second of MP3 has 4000 bytes.
    return existsSync(path) ? { file, seconds: Math.ceil(statSync(path).size / 4000) } : undefined;
  }

  async say(coach: Coach, text: string): Promise<Speech> {
    const known = this.find(coach, text);
    if (known) return known;
    const file = fileOf(coach, text);
    const job = this.running.get(file) ?? this.make(coach, text);
    this.running.set(file, job);
    return job.finally(() => this.running.delete(file));
  }

  private async make(coach: Coach, text: string): Promise<Speech> {
    const sound = await speak(text, coach.voice);
    writeFile(join(this.folder, fileOf(coach, text)), sound);
    return this.find(coach, text) as Speech;
  }
}

const fileOf = ({ voice }: Coach, text: string) => `${md5(JSON.stringify([voice, text]))}.mp3`;
