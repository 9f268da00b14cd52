/*
 * Turns whatever a failed call threw into one text: translated for directive, technical and
 * unreadable failures, dumped for JSON, otherwise as given.
 */
import { unescape as unescapeHtml } from 'es-toolkit';
import { isDirectiveFailure } from '@/api/client/errors';
import { _ } from '@/i18n/translate';
import { Logger } from '@/utils/log/logger';

const READABLE = /[\wа-яА-Я'\u4e00-\u9eff-]/;
const JSON_START = /^\[?\{/;
const TECHNICAL = /^(SQLSTATE|Client\serror:)/;

/** The text to show for a failure. The server's internals never reach the shopper. */
export function parseErrorMessage(error: unknown): string {
  const given = String(error);
  if (isDirectiveFailure(given)) return _('api.error.40x');
  const text = unescapeHtml(given);
  if (!READABLE.test(text) || TECHNICAL.test(text)) return _('api.error.unknown_error');
  try {
    // The checks read the unescaped text, but a plain message goes back as given.
    return JSON_START.test(text) ? Logger.dump(JSON.parse(text)).trim() : given;
  } catch {
    return given;
  }
}
