/**
 * Runs a module's functions in a thread of its own, so that slow work never holds up the server. The
 * thread starts with the first call, and ends after a while without any, which gives its memory back.
 */
import { Worker } from 'node:worker_threads';

type Calls<Module> = {
  [Name in keyof Module]: Module[Name] extends (...args: infer Args) => infer Result
    ? (...args: Args) => Promise<Awaited<Result>>
    : never;
};

interface Job {
  resolve(value: unknown): void;
  reject(error: Error): void;
}

const fiveMinutes = 300_000;

export function offThread<Module>(file: URL, rest = fiveMinutes): Calls<Module> {
  let thread: ReturnType<typeof startThread> | undefined;
  let idle: NodeJS.Timeout | undefined;
  const end = () => {
    thread?.end();
    thread = undefined;
  };
  const call = async (name: string, args: unknown[]) => {
    clearTimeout(idle);
    if (!thread || thread.hasEnded()) thread = startThread(file);
    const { run, isIdle } = thread;
    try {
      return await run(name, args);
    } finally {
      clearTimeout(idle);
      if (isIdle()) idle = setTimeout(end, rest).unref();
    }
  };
  return new Proxy({} as Calls<Module>, {
    get:
      (_, name: string) =>
      (...args: unknown[]) =>
        call(name, args),
  });
}

function startThread(file: URL) {
  const jobs = new Map<number, Job>();
  let last = 0;
  let hasEnded = false;
  const worker = new Worker(programFor(file), { eval: true });
  // Nobody has to wait for a thread without work.
  worker.unref();
  worker.on('message', ({ id, value, error }) => {
    const job = jobs.get(id);
    jobs.delete(id);
    if (!jobs.size) worker.unref();
    if (error) job?.reject(new Error(error));
    else job?.resolve(value);
  });
  worker.on('error', console.error);
  worker.on('exit', () => {
    hasEnded = true;
    for (const { reject } of jobs.values()) reject(new Error(`${file.pathname} stopped`));
  });
  return {
    run: (name: string, args: unknown[]) =>
      new Promise<unknown>((resolve, reject) => {
        last += 1;
        jobs.set(last, { resolve, reject });
        worker.ref();
        worker.postMessage({ id: last, name, args });
      }),
    isIdle: () => !jobs.size,
    hasEnded: () => hasEnded,
    end: () => worker.terminate(),
  };
}

// A thread doesn't take over the loader that reads TypeScript, so it starts with it.
const loader = import.meta.resolve('tsx/esm/api');
const programFor = ({ href }: URL) => `
  const { parentPort } = require('node:worker_threads');
  const ready = import(${JSON.stringify(loader)}).then(({ tsImport }) =>
    tsImport(${JSON.stringify(href)}, ${JSON.stringify(href)}));
  parentPort.on('message', async ({ id, name, args }) => {
    try { parentPort.postMessage({ id, value: await (await ready)[name](...args) }); }
    catch (error) { parentPort.postMessage({ id, error: String(error?.stack ?? error) }); }
  });`;
