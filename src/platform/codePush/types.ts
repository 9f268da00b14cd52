export const SYNC_STATUSES = [
  'UP_TO_DATE',
  'UPDATE_INSTALLED',
  'UPDATE_IGNORED',
  'UNKNOWN_ERROR',
  'SYNC_IN_PROGRESS',
  'CHECKING_FOR_UPDATE',
  'AWAITING_USER_ACTION',
  'DOWNLOADING_PACKAGE',
  'INSTALLING_UPDATE',
] as const;

/** A status's number is its place in this list. */
export type SyncStatus = (typeof SYNC_STATUSES)[number];

export type SyncRequest = {
  /** Without one there is nothing to ask, and the app is up to date. */
  deploymentKey: string;
  /** For developers: asks in the service's own dialog, and restarts at once. */
  askAndInstallNow?: boolean;
  onStatus(status: number): void;
  onProgress(progress: { receivedBytes: number; totalBytes: number }): void;
};

export type RunningUpdate = {
  label: string;
  description?: string;
  deploymentKey: string;
  isFirstRun: boolean;
};

/** Over-the-air updates of the app's code. */
export type CodePush = {
  /** Comes first of all. On an iPhone an update that fails before this call is never taken for broken. */
  watchStart(): void;
  /** Gives the final status. An update, mandatory or not, takes effect at the next start. */
  sync(request: SyncRequest): Promise<number>;
  /** An update whose first run ends without this call is taken for broken, and never installed again. */
  confirmUpdate(): Promise<void>;
  clearUpdates(): Promise<void>;
  /** Null while the app runs the code it was installed with. */
  getUpdateMetadata(deploymentKey: string): Promise<RunningUpdate | null>;
};
