/** What the coaches say, as sound files. What was spoken once is kept. */
import { existsSync, mkdirSync, renameSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Coach } from '../content/coaches/index.ts';
import { md5 } from '../md5.ts';
import { ownProcess } from '../ownProcess/index.ts';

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
    mkdirSync(this.folder, { recursive: true });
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
    const path = join(this.folder, fileOf(coach, text));
    writeFileSync(`${path}.new`, sound);
    renameSync(`${path}.new`, path);
    return this.find(coach, text) as Speech;
  }
}

const fileOf = ({ voice }: Coach, text: string) => `${md5(JSON.stringify([voice, text]))}.mp3`;
