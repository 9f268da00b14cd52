/*
 * Plays Bugsnag's native module and gathers in the one `seen` object what the app tells it: bundle
 * id, email and reports. `seen` is returned beside the modules, so a walk reads the same object
 * that the methods write to.
 */
import { ignoring } from '../host/modules';
import type { Host } from '../host/types';

type Report = { errors: { errorMessage: string }[]; severity: string; metadata: object };

/** After `NativeBugsnag.ts`, for a native side that the generated project has started with the store's key. */
export function bugsnag({ settings }: Host) {
  const seen = { codeBundleId: '', email: '', reports: [] as Report[] };
  const BugsnagReactNative = {
    ...ignoring(`addListener removeListeners resumeSessionOnStartup leaveBreadcrumb addMetadata clearMetadata
      updateContext`),
    configure: () => ({ apiKey: settings.EXPO_PUBLIC_BUGSNAG_API_KEY }),
    updateCodeBundleId: (codeBundleId: string) => void Object.assign(seen, { codeBundleId }),
    updateUser: (_id: string, email: string) => void Object.assign(seen, { email }),
    getPayloadInfo: () => ({ app: {}, device: {}, threads: [], breadcrumbs: [] }),
    // `push` returns the new length, which is 1 after the first report, so the answer is true.
    dispatch: (report: Report) => seen.reports.push(report) > 0,
  };
  return {
    seen,
    modules: { BugsnagReactNative, BugsnagReactNativeEmitter: ignoring('addListener removeListeners') },
  };
}
