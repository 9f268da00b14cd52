import type { Client } from '@bugsnag/react-native';
import { noop } from 'es-toolkit';
import type { CrashReporter, CrashReporterSetup, ReportDetails } from './types';

let client: Promise<Client> | undefined;

const withClient = (use: (client: Client) => void) => void client?.then(use).catch(noop);

function addSections(event: Pick<Client, 'addMetadata'>, sections: ReportDetails['metadata'] = {}) {
  for (const [section, values] of Object.entries(sections)) event.addMetadata(section, values);
}

// The key itself reaches the SDK through the native project, which app.config.js prepares.
async function startBugsnag({ codeBundleId, onError }: CrashReporterSetup) {
  const { default: Bugsnag } = await import('@bugsnag/react-native');
  return Bugsnag.start({ codeBundleId, onError: (event) => addSections(event, onError?.()) });
}

export const crashReporter: CrashReporter = {
  start(setup) {
    if (!setup.apiKey || client) return;
    client = startBugsnag(setup);
    client.catch(noop);
  },
  notify: (error, { severity, context, metadata } = {}) =>
    withClient((bugsnag) =>
      bugsnag.notify(error instanceof Error ? error : new Error(String(error)), (event) => {
        if (severity) event.severity = severity;
        if (context) event.context = context;
        addSections(event, metadata);
      }),
    ),
  leaveBreadcrumb: (...args) => withClient((bugsnag) => bugsnag.leaveBreadcrumb(...args)),
  addMetadata: (section, metadata) => withClient((bugsnag) => bugsnag.addMetadata(section, metadata)),
  setUser: (...args) => withClient((bugsnag) => bugsnag.setUser(...args)),
};
