import { crashReporter } from '@/platform/crashReporter/crashReporter';
import { redact } from '@/utils/secrets/redact';

/** Sends a handled error to the crash reporter. */
export function report(error: unknown, extra: Record<string, unknown> = {}) {
  crashReporter.notify(error, { severity: 'warning', metadata: { extra_data: redact(extra) } });
}
