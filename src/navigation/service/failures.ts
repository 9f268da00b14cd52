import { crashReporter } from '@/platform/crashReporter/crashReporter';
import { Logger } from '@/utils/log/logger';
import { redactText } from '@/utils/secrets/redact';

export function onNavError(error: unknown) {
  Logger.warn('Navigation error', error);
  crashReporter.leaveBreadcrumb('NavigationError', { error: redactText(String(error)) }, 'error');
}

/** For failures that callers expect, such as going back from a first screen. */
export function traceAsFalse(error: unknown): false {
  Logger.warn('Navigation failed', error);
  return false;
}
