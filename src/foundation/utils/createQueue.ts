/** Makes a function that runs jobs one after the other. A job that fails holds up none of those behind it. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return function inTurn<Result>(job: () => Promise<Result>): Promise<Result> {
    const done = last.then(job);
    last = done.catch(() => undefined);
    return done;
  };
}
