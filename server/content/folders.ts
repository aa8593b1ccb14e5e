/**
 * Content that lies in folders, each with a cover. One file tells about the folder, every other
 * `.ts` file is a part of it, in the order of their names: to add a part, add its file. "grade12"
 * comes after "grade7".
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';

interface Folder<About, Part> {
  about: About;
  /** An SVG drawing. */
  cover: string;
  parts: Part[];
}

const inOrder = new Intl.Collator('en', { numeric: true }).compare;

/** The folders beside a module that have a file of the given name. */
export async function foldersBeside<About, Part>(
  module: string,
  aboutFile: string,
): Promise<Folder<About, Part>[]> {
  const folders = readdirSync(new URL('./', module))
    .sort(inOrder)
    .map((name) => new URL(`./${name}/`, module))
    .filter((folder) => existsSync(new URL(aboutFile, folder)));
  return Promise.all(
    folders.map(async (folder) => {
      const parts = readdirSync(folder)
        .filter((name) => name.endsWith('.ts') && name !== aboutFile)
        .sort(inOrder);
      return {
        about: await load<About>(new URL(aboutFile, folder)),
        cover: readFileSync(new URL('cover.svg', folder), 'utf8'),
        parts: await Promise.all(parts.map((name) => load<Part>(new URL(name, folder)))),
      };
    }),
  );
}

async function load<T>({ href }: URL): Promise<T> {
  const { default: content } = await import(/* @vite-ignore */ href);
  return content as T;
}
