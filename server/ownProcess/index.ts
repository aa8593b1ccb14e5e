/**
 * Runs a module's functions in a process of its own, so that slow work never holds up the server, nor
 * takes it down: WebAssembly can crash Node, threads included. The process starts with the first call,
 * and ends after a while without any, which gives its memory back.
 */
import { type ChildProcess, fork } from 'node:child_process';
import { fileURLToPath } from 'node:url';

type Calls<Module> = {
  [Name in keyof Module]: Module[Name] extends (...args: infer Args) => infer Result
    ? (...args: Args) => Promise<Awaited<Result>>
    : never;
};

interface Job {
  resolve(value: unknown): void;
  reject(error: Error): void;
}

interface Result {
  id: number;
  value?: unknown;
  error?: string;
}

const fiveMinutes = 300_000;

export function ownProcess<Module>(file: URL, rest = fiveMinutes): Calls<Module> {
  let helper: Helper | undefined;
  let idle: NodeJS.Timeout | undefined;
  const call = async (name: string, args: unknown[], isSecond = false): Promise<unknown> => {
    clearTimeout(idle);
    if (!helper?.isAlive) helper = new Helper(file);
    const own = helper;
    try {
      return await own.run(name, args);
    } catch (error) {
      // A crash is rare, and mostly not the job's fault.
      if (own.isAlive || isSecond) throw error;
      return await call(name, args, true);
    } finally {
      clearTimeout(idle);
      // After a crash the helper is another one.
      const latest = helper;
      if (latest.isIdle) idle = setTimeout(() => latest.end(), rest).unref();
    }
  };
  return new Proxy({} as Calls<Module>, {
    get:
      (_, name: string) =>
      (...args: unknown[]) =>
        call(name, args),
  });
}

class Helper {
  isAlive = true;
  private readonly jobs = new Map<number, Job>();
  private readonly process: ChildProcess;
  private last = 0;

  constructor(file: URL) {
    this.process = fork(fileURLToPath(new URL('./helper.ts', import.meta.url)), [file.href], {
      execArgv: ['--import', import.meta.resolve('tsx'), '--disable-warning=ExperimentalWarning'],
      serialization: 'advanced',
      // Freed memory goes back to the system instead of staying with one of many threads.
      env: { ...process.env, MALLOC_ARENA_MAX: '2', MALLOC_TRIM_THRESHOLD_: '131072' },
    });
    this.process.on('message', ({ id, value, error }: Result) => {
      const job = this.jobs.get(id);
      this.jobs.delete(id);
      this.hold();
      if (error) job?.reject(new Error(error));
      else job?.resolve(value);
    });
    this.process.on('exit', () => {
      this.isAlive = false;
      for (const { reject } of this.jobs.values()) reject(new Error(`${file.pathname} stopped`));
    });
  }

  get isIdle(): boolean {
    return !this.jobs.size;
  }

  run(name: string, args: unknown[]): Promise<unknown> {
    return new Promise((resolve, reject) => {
      this.last += 1;
      this.jobs.set(this.last, { resolve, reject });
      this.hold();
      // A process that has just died says so by its exit, which rejects the job.
      this.process.send({ id: this.last, name, args }, () => {});
    });
  }

  end(): void {
    this.isAlive = false;
    this.process.kill();
  }

  /** Nobody has to wait for a process without work. */
  private hold(): void {
    const change = this.isIdle ? 'unref' : 'ref';
    this.process[change]();
    this.process.channel?.[change]();
  }
}
