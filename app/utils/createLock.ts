/** Makes a lock: tasks given to it run one after the other, first come first served. */
export function createLock() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(task: () => Promise<Result>): Promise<Result> => {
    const run = last.then(task);
    last = run.catch(() => {});
    return run;
  };
}
