/** Gives a runner whose operations each start once the one before has ended, however it ended. */
export function oneAtATime() {
  let last: Promise<unknown> = Promise.resolve();
  return <T>(operation: () => Promise<T>) => {
    const result = last.then(operation, operation);
    last = result;
    return result;
  };
}
