/*
 * Converts order statuses into the entries that a timeline draws, and formats their dates.
 * Statuses without a date are dropped unless the rules keep them, then each gets its texts either
 * from its own fields or from the translations for its code. Dates stay raw in the entries and are
 * formatted when an item is drawn.
 */
import type { OrderStatusEntry } from '@/api/records/order';
import { config } from '@/config/config';
import { getFormattedDate } from '@/i18n/dateFormats';
import { translateDynamic, translateLines } from '@/i18n/translate';
import { crashReporter } from '@/platform/crashReporter/crashReporter';

export type TimelineEntry = {
  /**
   * A string, or parts that make up one moment when joined by spaces.
   */
  date?: string | readonly string[] | null;
  withTime?: boolean;
  title: string;
  /** Shown while the item is open. */
  content?: readonly string[];
  /** A name of the palette or a colour value. */
  color?: string;
};

export type TimelineRules = {
  /** The entries carry texts for display, not status codes. */
  translated?: boolean;
  noTime?: boolean;
  showWithoutDate?: boolean;
  isPaid?: boolean;
};

/**
 * Codes whose texts are filed under another name; a code that is not listed keeps its own.
 */
const SHOWN_AS = new Map([
  ['completing', 'preparing'],
  ['shipment', 'shipped'],
]);

/**
 * `CREATED` gives "paid" or "new" depending on the payment, `shipment` gives "shipped", and
 * `delivered` stays as it is.
 */
function transformKey(key: string, isPaid?: boolean) {
  const code = key.toLowerCase();
  if (code === 'created') return isPaid ? 'paid' : 'new';
  return SHOWN_AS.get(code) ?? code;
}

function textsOf({ key, desc }: OrderStatusEntry, { translated, isPaid }: TimelineRules) {
  // Here `key` is already the title. The description is split into lines without the blank ones,
  // and a missing one gives an empty list.
  if (translated) return { title: key, content: desc?.split('\n').filter(Boolean) ?? [] };
  const code = transformKey(key, isPaid);
  return {
    title: translateDynamic(`order.order_statuses.title.${code}`),
    content: translateLines(`order.order_statuses.${code}`),
  };
}

export function prepareTimeline(
  statuses: readonly OrderStatusEntry[],
  rules: TimelineRules,
): TimelineEntry[] {
  // Filtering comes first, so an index into the result counts the kept entries and not the
  // original statuses.
  return statuses
    .filter(({ date }) => date || rules.showWithoutDate)
    .map((status) => ({
      date: status.date,
      withTime: !rules.noTime,
      color: status.color,
      ...textsOf(status, rules),
    }));
}

/** The day, and under it the time. */
export function prepareDate(date: TimelineEntry['date'], withTime: boolean): string[] {
  // A string and a list of parts end up alike: "2025-03-07" and "09:05:00" join to "2025-03-07
  // 09:05:00". Null joins to an empty text, which yields no lines below.
  const moment = [date].flat().join(' ');
  const { formats } = config.app;
  const patterns = withTime ? [formats.date, formats.time] : [formats.date];
  const texts = moment ? patterns.map((pattern) => getFormattedDate(moment, 'pl', pattern)) : [];
  crashReporter.leaveBreadcrumb('TimeLineItem::prepareDate', { date, withTime, texts });
  return texts;
}
