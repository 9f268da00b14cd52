/*
 * Gathers the marketing events into one object for callers. Events that end in senders pass two
 * repeat checks: one here on the arguments, before any data is fetched, and one there on the
 * finished properties.
 */
import { checkoutEvent, login, register } from './customerEvents';
import { checkCartEvent, checkFavDesignerEvent, checkFavsEvent } from './listEvents';
import { listView, productAvailNotify, productView } from './productEvents';
import { dedupedSender, senders } from './senders';

/**
 * Narrows the repeat key to the entries, so a change elsewhere in the state does not make the same
 * transition look new.
 */
const itemsOf = (before: { items: unknown }, after: { items: unknown }) => ({
  prev_items: before.items,
  items: after.items,
});

/** Fire and forget: each returns at once, never fails, and sends nothing for an immediate repeat. */
export const exponeaEvents = {
  ...senders,
  login: dedupedSender(login, ({ user, user_data }) => ({ user, user_data })),
  register: dedupedSender(register),
  checkCartEvent: dedupedSender(checkCartEvent, itemsOf),
  checkFavsEvent: dedupedSender(checkFavsEvent, itemsOf),
  checkFavDesignerEvent: dedupedSender(checkFavDesignerEvent),
  productView: dedupedSender(productView),
  productAvailNotify: dedupedSender(productAvailNotify),
  listView: dedupedSender(listView),
  checkoutEvent: dedupedSender(checkoutEvent),
};
