/*
 * Keeps a counter and an ignore flag for each caller name. The operations reach records through
 * `getCallerFromList`, which creates a missing one, so even a reset or an ignore registers the
 * name. Each `createCallers` call has its own list.
 */
import { md5 } from '@/utils/secrets/tokens';

export type CallerRecord = { name: string; hash: string; val: number; ignore: boolean };

/** Counts calls per caller name. */
export function createCallers() {
  const _callers_list: Record<string, CallerRecord> = {};
  // Names come from the records because the list's keys are hashes.
  const names = () => Object.values(_callers_list).map(({ name }) => name);

  // Returns the live record, not a copy: changes to it change the list.
  function getCallerFromList(name: string): CallerRecord {
    const hash = md5(name);
    const caller = _callers_list[hash] ?? { name, hash, val: 0, ignore: false };
    _callers_list[hash] = caller;
    return caller;
  }

  function resetCaller(name: string, clearIgnore = false) {
    const caller = getCallerFromList(name);
    caller.val = 0;
    if (clearIgnore) caller.ignore = false;
  }

  function ignoreCaller(nameOrNames: string | string[], undo = false) {
    for (const name of [nameOrNames].flat()) getCallerFromList(name).ignore = !undo;
  }

  return {
    _callers_list,
    max_caller_count: 50,
    getCallerFromList,
    // Returns the count after adding, so the first call gives 1. Ignored callers are counted too.
    incrementCaller: (name: string) => ++getCallerFromList(name).val,
    resetCaller,
    resetCallers(clearIgnore = false) {
      for (const name of names()) resetCaller(name, clearIgnore);
    },
    ignoreCaller,
    // Covers the names known at this moment; callers added later start with `ignore` false.
    ignoreAllCurrentCallers: (undo = false) => ignoreCaller(names(), undo),
  };
}
