/*
 * Wraps sending functions so that a call with the same key as the one before is dropped, and
 * builds one such sender per plain event. Each wrapper holds its own lastKey, so events do not
 * suppress one another.
 */
import type { Properties } from '@/platform/marketing/types';
import { Logger } from '@/utils/log/logger';
import { logExponeaEvent } from './exponeaHelper';

function keyOf(select: () => unknown) {
  try {
    return JSON.stringify(select());
  } catch {
    // Arguments that JSON cannot express, such as cyclic ones, have no key and are sent
    // regardless.
    return undefined;
  }
}

/** Runs `send` after the caller's own code, unless its last call had the same key. It never fails the caller. */
export function dedupedSender<Args extends unknown[]>(
  send: (...args: Args) => unknown,
  selectKey = (...args: Args): unknown => args,
) {
  let lastKey: string | undefined;
  async function run(args: Args) {
    const key = keyOf(() => selectKey(...args));
    if (key !== undefined && key === lastKey) return;
    // Stored before sending, so a repeat that arrives during a slow send is dropped too.
    lastKey = key ?? lastKey;
    await send(...args);
  }
  return (...args: Args) => void Promise.resolve(args).then(run).catch(Logger.error);
}

const sender = (name: string) => dedupedSender((properties: Properties) => logExponeaEvent(name, properties));

export const senders = {
  cart_update: sender('cart_update'),
  fav_update: sender('fav_update'),
  fav_brand: sender('fav_brand'),
  view_item: sender('view_item'),
  view_category: sender('view_category'),
  checkout: sender('checkout'),
  avail_notification: sender('avail_notification'),
  registration: sender('registration'),
};
