/*
 * Simulates over-the-air updates from a shared plan: a sync notes the key it was given, reports
 * the planned statuses in order and returns the last one's number.
 */
import { noop } from 'es-toolkit';
import { type CodePush, type RunningUpdate, SYNC_STATUSES, type SyncStatus } from './types';

type Simulation = {
  /** What the next sync goes through; the last is its result. */
  statuses: SyncStatus[];
  running: RunningUpdate | null;
  askedKeys: string[];
};

export const simulatedUpdates: Simulation = { statuses: [], running: null, askedKeys: [] };

export const codePush: CodePush = {
  watchStart: noop,
  async sync({ deploymentKey, onStatus, onProgress }) {
    simulatedUpdates.askedKeys.push(deploymentKey);
    // The splice empties the plan, so it serves one sync; the next, unless planned anew, finds the
    // app up to date.
    const planned = simulatedUpdates.statuses.splice(0);
    const statuses: SyncStatus[] = planned.length ? planned : ['CHECKING_FOR_UPDATE', 'UP_TO_DATE'];
    let code = 0;
    for (const status of statuses) {
      // The await lets other code run between statuses. 'UP_TO_DATE' gives 0, its place in the
      // list.
      code = await Promise.resolve(SYNC_STATUSES.indexOf(status));
      onStatus(code);
      if (status === 'DOWNLOADING_PACKAGE') onProgress({ receivedBytes: 1, totalBytes: 1 });
    }
    return code;
  },
  async clearUpdates() {
    simulatedUpdates.running = null;
  },
  confirmUpdate: async () => {},
  getUpdateMetadata: async () => simulatedUpdates.running,
};
