/** The other side of `ownProcess`: it loads a module and calls what it is told to. */
const loading = import(process.argv[2] as string);

process.on('message', async ({ id, name, args }: { id: number; name: string; args: unknown[] }) => {
  try {
    answer({ id, value: await (await loading)[name](...args) });
  } catch (error) {
    // A trap leaves the module's memory half changed: whatever came next would fail, too.
    const isSpoilt = error instanceof WebAssembly.RuntimeError;
    answer(
      { id, error: String((error as Error).stack ?? error) },
      () => isSpoilt && process.exit(),
    );
  }
});

/** The server may have ended before the work: then nobody wants to know. */
const answer = (reply: object, then = () => {}) => process.send?.(reply, then);
