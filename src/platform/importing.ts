/**
 * How the built app loads code on demand: each `import()` passes here, in the place of the bundler's
 * own helper. Web views up to Chromium 121 at least never ask again for a module that once failed to
 * load, nor for one that it imports. So the files are fetched first, and the module is imported once
 * all of them lie in the browser's cache.
 */
import { sleep } from './abort';

export async function __vitePreload<Code>(load: () => Promise<Code>, files: string[] = []) {
  await Promise.all(files.map(fetchFile));
  // In this order, which decides between rules of the same weight.
  await Promise.all(files.filter((file) => file.endsWith('.css')).map(applyStyles));
  return load().catch((error) => {
    // The network was cut at this moment, and the browser keeps no cache.
    throw navigator.onLine ? error : new UnreachableError(error.message);
  });
}

/** The network or the server is missing: the same code may load later. */
export class UnreachableError extends Error {}

/** For code that nobody stands waiting for: asks again until the network brings it. */
export async function untilLoaded<Code>(load: () => Promise<Code>): Promise<Code> {
  try {
    return await load();
  } catch (error) {
    if (!(error instanceof UnreachableError)) throw error;
    await sleep(5000);
    return untilLoaded(load);
  }
}

/** In ms. The files are small, but a browser would wait for minutes for one that never comes. */
const patience = 60_000;

const fetchFile = once(async (address) => {
  const waiting = new AbortController();
  void sleep(patience).then(() => waiting.abort());
  const status = await fetch(address, { signal: waiting.signal })
    .then((reply) => reply.arrayBuffer().then(() => reply.status))
    .catch(() => 503);
  if (status >= 500) throw new UnreachableError(address);
  // A newer version of the app has taken its place on the server.
  if (status >= 400) throw new Error(`${address} is gone`);
});

const applyStyles = once(
  (address) =>
    new Promise((resolve, reject) => {
      const link = document.createElement('link');
      link.rel = 'stylesheet';
      link.href = address;
      link.onload = resolve;
      link.onerror = () => {
        link.remove();
        reject(new UnreachableError(address));
      };
      // After the first page's own styles, which stand there, too.
      document.body.append(link);
    }),
);

/** Does something for each file once; what failed is done again. */
function once(work: (address: string) => Promise<unknown>) {
  const works = new Map<string, Promise<unknown>>();
  return (file: string): Promise<unknown> => {
    const address = import.meta.env.BASE_URL + file;
    const running = works.get(file) ?? (isInPage(address) ? Promise.resolve() : work(address));
    works.set(file, running);
    running.catch(() => works.delete(file));
    return running;
  };
}

/** Some of the files came with the first page. */
const isInPage = (address: string) =>
  document.querySelector(`[src="${address}"], [href="${address}"]`) !== null;
