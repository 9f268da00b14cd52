import { getTranslatedOrNot } from '@/i18n/translate';
import { notices } from '@/platform/notices/notices';
import type { AlertButton, AlertOptions, Toast } from '@/platform/notices/types';
import { quietly } from '@/utils/async/callbacks';

type Duration = Toast['duration'];
type Position = Toast['position'];

/** Shows a translation key or a text. A database error that the server let through is never shown. */
export function toast(
  message: unknown,
  duration: Duration = 'long',
  position?: Position,
  { translated = false } = {},
) {
  let text = String(message);
  if (text.startsWith('SQLSTATE')) text = getTranslatedOrNot('api.error.unknown_error');
  else if (!translated) text = getTranslatedOrNot(text);
  notices.toast({ text, duration, position });
}

// A notice that cannot be shown must not break what it reports on.
function alert(value: unknown) {
  if (value !== undefined && value !== null) void quietly(() => notices.alert('', getTranslatedOrNot(value)));
}

function dump(value: unknown) {
  if (typeof value === 'object') void quietly(() => notices.alert(JSON.stringify(value)));
  else alert(value);
}

type Choice = [buttons?: AlertButton[], options?: AlertOptions];
type WithTitle = [title: string, message: string, ...Choice];
type WithoutTitle = [message: string, ...Choice];

const hasTitle = (args: WithTitle | WithoutTitle): args is WithTitle => typeof args[1] === 'string';

/** The system's dialog with the caller's buttons. Nothing is translated. */
function confirm(...args: WithTitle | WithoutTitle) {
  if (hasTitle(args)) notices.alert(...args);
  else notices.alert('', ...args);
}

export const _alert = {
  toast,
  translated: (text: string, duration?: Duration, position?: Position) =>
    toast(text, duration, position, { translated: true }),
  info: (text: string) => toast(text),
  alert,
  dump,
  confirm,
};

export const notImplemented = (text?: string) => toast(text || 'temp.action_is_not_implemented_yet');
