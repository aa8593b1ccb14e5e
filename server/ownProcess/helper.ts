/** The other side of `ownProcess`: it loads a module and calls what it is told to. */
const loading = import(process.argv[2] as string);

process.on('message', async ({ id, name, args }: { id: number; name: string; args: unknown[] }) => {
  try {
    answer({ id, value: await (await loading)[name](...args) });
  } catch (error) {
    answer({ id, error: String((error as Error).stack ?? error) });
  }
});

/** The server may have ended before the work: then nobody wants to know. */
const answer = (reply: object) => process.send?.(reply, () => {});
