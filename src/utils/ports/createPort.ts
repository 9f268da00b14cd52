export type Port<T> = {
  /** Called by the shell at start, and by tests. */
  provide(implementation: T): void;
  /** Throws when nothing was provided: a missing wire is a fault, not a silent no-op. */
  get(): T;
  /** For callers that may run before the shell has started. */
  peek(): T | undefined;
};

/** What a lower layer needs of a higher one. The lower layer declares it; `shell/ports` supplies it. */
export function createPort<T>(name: string): Port<T> {
  let current: T | undefined;
  return {
    provide(implementation) {
      current = implementation;
    },
    get() {
      if (current === undefined) throw new Error(`The port "${name}" has not been provided`);
      return current;
    },
    peek: () => current,
  };
}
