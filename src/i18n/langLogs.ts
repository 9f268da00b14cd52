import { pushBounded } from '@/utils/log/buffer';

/** Language events, for the developer screens. */
export const lang_logs: unknown[] = [];

export function langLog(...args: unknown[]) {
  pushBounded(lang_logs, args.length === 1 ? args[0] : args);
}
