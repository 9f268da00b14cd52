export type Metadata = Record<string, unknown>;

export type ReportDetails = {
  severity?: 'error' | 'warning' | 'info';
  context?: string;
  /** Named sections. */
  metadata?: Record<string, Metadata>;
};

export type CrashReporterSetup = {
  /** Without a key a device reports nothing. */
  apiKey?: string;
  codeBundleId?: string;
  /** Asked for further sections before each report is sent. */
  onError?: () => Record<string, Metadata>;
};

/** No call throws, and none waits. Callers pass their data through `redact` first. */
export type CrashReporter = {
  start(setup: CrashReporterSetup): void;
  notify(error: unknown, details?: ReportDetails): void;
  leaveBreadcrumb(
    message: string,
    metadata?: Metadata,
    type?: 'navigation' | 'state' | 'error' | 'manual',
  ): void;
  addMetadata(section: string, metadata: Metadata): void;
  setUser(id?: string, email?: string, name?: string): void;
};
