/*
 * Keeps reports, breadcrumbs and the user in memory, in an exported log, and sends nothing.
 * Sections given to `addMetadata` are joined to each later report.
 */
import { messageOf } from '@/utils/text/errorText';
import type { CrashReporter, CrashReporterSetup, Metadata, ReportDetails } from './types';

const MOST_BREADCRUMBS = 100;

type CrashLog = {
  reports: (ReportDetails & { message: string })[];
  breadcrumbs: { message: string; metadata?: Metadata; type?: string }[];
  user: { id?: string; email?: string; name?: string };
};

export const crashLog: CrashLog = { reports: [], breadcrumbs: [], user: {} };

const sections: Record<string, Metadata> = {};
let setup: CrashReporterSetup = {};

export const crashReporter: CrashReporter = {
  start(given) {
    setup = given;
  },
  // Later spreads win: a section from `onError` replaces one of the same name in `details`, which
  // replaces a stored one whole.
  notify(error, details) {
    crashLog.reports.push({
      ...details,
      message: messageOf(error),
      metadata: { ...sections, ...details?.metadata, ...setup.onError?.() },
    });
  },
  // `push` returns the new length, so the 101st breadcrumb drops the oldest.
  leaveBreadcrumb(message, metadata, type) {
    if (crashLog.breadcrumbs.push({ message, metadata, type }) > MOST_BREADCRUMBS)
      crashLog.breadcrumbs.shift();
  },
  addMetadata(section, metadata) {
    // Builds a new record, so reports already logged keep their values.
    sections[section] = { ...sections[section], ...metadata };
  },
  setUser(id, email, name) {
    crashLog.user = { id, email, name };
  },
};
