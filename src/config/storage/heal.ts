/*
 * Runs store operations and, when the error text points to a damaged store, empties the store and
 * runs the operation again. withHeal is the entry: it sorts the failures, lets healStorage remove
 * entries, and calls retry only if that succeeded. The diagnostics given by the caller accompany
 * each step into the breadcrumbs and reports. Other failures are rethrown with nothing removed.
 */
import { config } from '@/config/config';
import { crashReporter } from '@/platform/crashReporter/crashReporter';
import { keyValue } from '@/platform/keyValue/keyValue';
import { messageOf } from '@/utils/text/errorText';

/** What breadcrumbs and reports say about an operation. It never holds a stored value. */
export type Diagnostics = {
  op: string;
  key?: string;
  add_prefix?: boolean;
  keysCount?: number;
  pairsCount?: number;
};

/**
 * The method ends up in the reports as healMethod, so they show how much was removed.
 */
type HealOutcome = { healed: boolean; method: 'clear' | 'multiRemoveOwnKeys' | 'failed' };

/** A failure is the store's own when its text holds every word of one of these. */
const STORAGE_ERROR_SIGNS = [
  ['Failed to read storage file'],
  ['NSCocoaErrorDomain', 'Code=257'],
  ['NSPOSIXErrorDomain', 'Code=1'],
  ['RCTAsyncLocalStorage'],
];

/**
 * One full group is enough, but a part of a group is not: 'NSCocoaErrorDomain' without 'Code=257'
 * is an ordinary failure. The match is case-sensitive.
 */
const isStorageError = (text: string) =>
  STORAGE_ERROR_SIGNS.some((words) => words.every((word) => text.includes(word)));

const trace = (event: string, details: Record<string, unknown>) =>
  crashReporter.leaveBreadcrumb(`LocalStorage: ${event}`, details);

const report = (failure: unknown, step: string, local_storage: Record<string, unknown>) =>
  crashReporter.notify(failure, { context: `LocalStorage.${step}`, metadata: { local_storage } });

/**
 * Healing costs data. The first attempt clears the entries of every owner; only if that fails are
 * the prefixed keys removed one group at a time. Store errors are turned into the outcome, so the
 * caller can still pass on the original failure.
 */
async function healStorage(diagnostics: Diagnostics): Promise<HealOutcome> {
  const prefix = config.app.local_storage_prefix;
  const details = { ...diagnostics, prefix };
  trace('heal start', details);

  try {
    await keyValue.clear();
    trace('heal success (clear)', details);
    return { healed: true, method: 'clear' };
  } catch (failure) {
    trace('heal clear failed', { ...details, error: messageOf(failure) });
  }

  try {
    // Filters by the prefix alone, so 'persist:' entries stay, unlike in listings that use
    // isOwnKey.
    const ownKeys = (await keyValue.getAllKeys()).filter((key) => key.startsWith(prefix));
    // Having no own keys counts as healed, and the operation is still retried.
    if (ownKeys.length > 0) await keyValue.multiRemove(ownKeys);
    trace('heal success (multiRemove own keys)', { ...details, ownKeysCount: ownKeys.length });
    return { healed: true, method: 'multiRemoveOwnKeys' };
  } catch (failure) {
    trace('heal failed', { ...details, error: messageOf(failure) });
    report(failure, 'healStorage', details);
    return { healed: false, method: 'failed' };
  }
}

/**
 * Calls the operation directly, not through withHeal, so a second failure is reported and thrown
 * instead of starting another round of healing.
 */
async function retry<T>(operation: () => Promise<T>, details: Record<string, unknown>) {
  try {
    const result = await operation();
    trace('retry after heal success', details);
    return result;
  } catch (failure) {
    trace('retry after heal failed', { ...details, error: messageOf(failure) });
    report(failure, 'retryAfterHeal', details);
    throw failure;
  }
}

/** Runs a store operation. A damaged or unreadable store is emptied, and the operation tried once more. */
export async function withHeal<T>(diagnostics: Diagnostics, operation: () => Promise<T>): Promise<T> {
  try {
    // The await is needed: returning the bare promise would let a rejection bypass the catch
    // below.
    return await operation();
  } catch (failure) {
    const error = messageOf(failure);
    if (!isStorageError(error)) throw failure;
    crashReporter.addMetadata('local_storage', { ...diagnostics, error });
    trace('permission error detected', { ...diagnostics, error });

    const { healed, method } = await healStorage(diagnostics);
    const details = { ...diagnostics, healMethod: method };
    if (healed) return retry(operation, details);
    // Reports and throws the first failure, which explains the caller's problem; the healing error
    // already has its own report.
    report(failure, 'permissionError', details);
    throw failure;
  }
}
