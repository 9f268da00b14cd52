import { _alert } from '@/runtime/toast';
import { cloneWithout } from '@/utils/data/clone';
import { pushBounded } from '@/utils/log/buffer';
import { DEBUG, debugRegistry } from '@/utils/log/debug';

export const debugSnapshots: unknown[] = [];

/** In a debug build, keeps a copy of the debug registry without its bulky translation entries. */
export function logErrorSnapshot() {
  if (!DEBUG) return;
  _alert.alert('logErrorSnapshot()');
  pushBounded(debugSnapshots, cloneWithout(debugRegistry, ['i18n', 'trans'], true));
}
