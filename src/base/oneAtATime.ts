/** The same work, which does nothing while it already runs: a second tap begins no second one. */
export function oneAtATime<Arguments extends unknown[], Result>(
  work: (...args: Arguments) => Promise<Result>,
): (...args: Arguments) => Promise<Result | undefined> {
  let isRunning = false;
  return async (...args) => {
    if (isRunning) return undefined;
    isRunning = true;
    try {
      return await work(...args);
    } finally {
      isRunning = false;
    }
  };
}
