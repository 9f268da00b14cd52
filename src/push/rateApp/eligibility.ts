import type { Tags } from '@/platform/oneSignal/types';

/** The shop's rules, in seconds. A missing or zero value switches its rule off. */
export type RateAppRules = Partial<
  Record<
    | 'afterPurchase'
    | 'afterPurchaseMax'
    | 'afterDelivered'
    | 'afterDeliveredMax'
    | 'afterClosePopup'
    | 'afterButtonClick',
    unknown
  >
>;

/** Orders of this period are never too old. */
const ALWAYS_RECENT = {
  from: Date.parse('2021-10-01T00:00:00.000Z'),
  to: Date.parse('2022-07-31T00:00:00.000Z'),
};

const secondsSince = (time: number) => Math.round((Date.now() - time) / 1000);

/** An unreadable time or minimum compares as false, and so is outside every window. */
export function isInWindow(time: number, min: number, max: number) {
  const age = secondsSince(time);
  const isTooOld = max > min && age > max;
  return age >= min && (!isTooOld || (time >= ALWAYS_RECENT.from && time <= ALWAYS_RECENT.to));
}

export function isHeldBack(rules: RateAppRules, tags: Tags) {
  const isRecent = (stamp = '', period: unknown) =>
    Number(period) > 0 && secondsSince(Date.parse(stamp)) < Number(period);
  return (
    isRecent(tags.rate_app_closed, rules.afterClosePopup) ||
    isRecent(tags.rate_app_clicked, rules.afterButtonClick)
  );
}
