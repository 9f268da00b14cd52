import { config } from '@/config/config';
import { settings } from '@/config/settings';
import { crashReporter } from '@/platform/crashReporter/crashReporter';

export function startCrashReporter() {
  crashReporter.start({
    apiKey: settings.bugsnagApiKey,
    codeBundleId: config.app.codeBundleId,
    // Empty on purpose: the device token is a credential, and is never attached to a report.
    onError: () => ({ extra_info: {} }),
  });
}
