/** The sound and pictures of tasks. In a question file each stands as the name of its file. */
import { md5 } from '../md5.ts';

export abstract class Media {
  constructor(readonly file: string) {}

  toJSON(): string {
    return this.file;
  }
}

/**
 * A script read aloud: `npm run sounds` makes the file. Lines may begin with who speaks them, as in
 * "W: Good morning."
 */
export class Sound extends Media {
  constructor(readonly script: string) {
    super(`${nameOf(script)}.mp3`);
  }
}

export class Picture extends Media {}

export class Film extends Media {}

export const sound = (script: string) => new Sound(script);

/** A drawing of the folder `pictures`. */
export const picture = (name: string) => new Picture(`${name}.svg`);

/** A film of the folder `films`. */
export const film = (name: string) => new Film(`${name}.mp4`);

/** The first picture of a film that waits for an answer. */
export const coverOf = (name: string) => new Film(`${name}.jpg`);

/** Who speaks a line of a script, if it says so, and what. */
export function spokenLine(line: string): { speaker?: string; text: string } {
  const [, speaker, text = ''] = /^(?:([\w ]+): )?(.*)$/.exec(line) ?? [];
  return { speaker, text };
}

/** All media that a question file names. */
export function mediaIn(value: unknown): Media[] {
  if (value instanceof Media) return [value];
  return typeof value === 'object' && value ? Object.values(value).flatMap(mediaIn) : [];
}

/** The same value with the address of each of its media. */
export function withAddresses(value: unknown, addressOf: (media: Media) => string): unknown {
  if (value instanceof Media) return addressOf(value);
  if (Array.isArray(value)) return value.map((each) => withAddresses(each, addressOf));
  if (typeof value !== 'object' || !value) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, each]) => [key, withAddresses(each, addressOf)]),
  );
}

/** Its first words, and a mark that changes with the script: an old sound never passes for a new one. */
function nameOf(script: string): string {
  const [first = ''] = script.split('\n');
  const words =
    spokenLine(first)
      .text.toLowerCase()
      .match(/[a-z]+/g) ?? [];
  const mark = md5(script).slice(0, 6);
  return [...words.slice(0, 4), mark].join('-');
}
