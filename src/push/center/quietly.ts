/** Push code never fails towards its caller: a failure, thrown or rejected, gives the fallback. */
export async function quietly<T, Fallback = undefined>(work: () => T | Promise<T>, fallback?: Fallback) {
  try {
    return await work();
  } catch {
    return fallback as Fallback;
  }
}
