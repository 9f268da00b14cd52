import type { Breadcrumb, Client } from '@bugsnag/react-native';
import { noop } from 'es-toolkit';
import { Logger } from '@/utils/log/logger';
import { originOf } from '@/utils/web/origin';
import type { CrashReporter, CrashReporterSetup, ReportDetails } from './types';

let client: Promise<Client> | undefined;

const withClient = (use: (client: Client) => void) => void client?.then(use).catch(noop);

function addSections(event: Pick<Client, 'addMetadata'>, sections: ReportDetails['metadata'] = {}) {
  for (const [section, values] of Object.entries(sections)) event.addMetadata(section, values);
}

/** A word, such as an endpoint's name or "v2". Any other part of a path may be somebody's id, number or code. */
const PLAIN_SEGMENT = /^[a-z._-]*\d?$/i;

/** The SDK notes every request with its whole address, and a query can hold a password-reset hash or a key. */
function maskAddress({ type, metadata }: Breadcrumb) {
  if (type !== 'request') return;
  const [address = ''] = String(metadata.url).split(/[?#]/);
  const path = address.split('/').slice(3);
  metadata.url = [originOf(address), ...path.map((part) => (PLAIN_SEGMENT.test(part) ? part : '*'))].join(
    '/',
  );
}

// The native client, which this one joins, is started with the key by native/plugins/bugsnag.js.
async function startBugsnag({ codeBundleId, onError }: CrashReporterSetup) {
  const { default: Bugsnag } = await import('@bugsnag/react-native');
  return Bugsnag.start({
    codeBundleId,
    onBreadcrumb: maskAddress,
    onError: (event) => addSections(event, onError?.()),
  });
}

export const crashReporter: CrashReporter = {
  start(setup) {
    if (!setup.apiKey || client) return;
    client = startBugsnag(setup);
    client.catch((error) => Logger.error('The crash reporter did not start', error));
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
