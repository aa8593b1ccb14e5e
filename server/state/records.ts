/** What students made of one kind, each in a file of its own. */
import { mkdirSync, readdirSync, readFileSync, renameSync } from 'node:fs';
import { join } from 'node:path';
import { writeFile } from '../writeFile.ts';

interface Made {
  id: number;
  uid: number;
}

export class Records<T extends Made> {
  /** In the order in which they were made. */
  protected readonly all: T[];

  constructor(
    private readonly folder: string,
    private readonly firstId: number,
  ) {
    mkdirSync(folder, { recursive: true });
    this.all = readdirSync(folder)
      .filter((name) => name.endsWith('.json'))
      .flatMap((name) => this.read(join(folder, name)))
      .sort((one, other) => one.id - other.id);
  }

  /** The student's own, the latest first. */
  of(uid: number): T[] {
    return this.all.filter((each) => each.uid === uid).reverse();
  }

  add(made: Omit<T, 'id'>): T {
    const added = { id: (this.all.at(-1)?.id ?? this.firstId - 1) + 1, ...made } as T;
    this.save(added);
    this.all.push(added);
    return added;
  }

  save(changed: T): void {
    writeFile(join(this.folder, `${changed.id}.json`), JSON.stringify(changed));
  }

  /** Everybody goes on without a broken one. It lies aside, where no other one is written over it. */
  private read(file: string): T[] {
    const text = readFileSync(file, 'utf8');
    try {
      return [JSON.parse(text) as T];
    } catch (error) {
      console.error(`${file} is broken`, error);
      renameSync(file, `${file}.broken`);
      return [];
    }
  }
}
