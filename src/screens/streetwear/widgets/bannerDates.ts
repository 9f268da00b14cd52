/*
 * Sorts out which date texts can be shown and writes them in long form.
 */
import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { getLang } from '@/i18n/language';
import { localDate } from '@/i18n/localDate';

/**
 * Returns the text itself, not a parsed date; empty and unreadable input both give undefined.
 */
export const readableDate = (text?: string) => (text && dayjs(text).isValid() ? text : undefined);

export function longDate(text: string) {
  // The plugin supplies `Do`, as in 1st. Extending again has no effect.
  dayjs.extend(advancedFormat);
  return localDate(text).format(getLang() === 'en' ? 'Do MMMM YYYY' : 'DD MMMM YYYY');
}
