/** Returns a function that runs one thing after another, each when the former has ended. */
export function createTurns() {
  let latest: Promise<unknown> = Promise.resolve();
  return function inTurn<T>(run: () => Promise<T>): Promise<T> {
    const turn = latest.then(run, run);
    latest = turn;
    return turn;
  };
}
