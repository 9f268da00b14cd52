/*
 * Loads the history of the points in two runs that share one request state. The first fetches the
 * latest events, both lists of operations and the donated total, one after another; only if it
 * yields a history does a silent second run ask for the full list of events. A change of
 * membership starts it all again.
 */
import { noop } from 'es-toolkit';
import { useEffect, useEffectEvent } from 'react';
import type { WireClubEvent, WireClubOperation } from '@/api/wire/club';
import { flushCache } from '@/store/call/flushCache';
import { useAppDispatch } from '@/store/hooks';
import { ostrelClubActions } from '@/store/ostrelClub/actions';
import { throws } from '@/utils/async/callbacks';
import { useRequest } from '@/utils/react/useRequest';

export type Operations = { expiring: WireClubOperation[]; frozen: WireClubOperation[] };
type History = { events: WireClubEvent[]; operations: Operations };

const ALL_EVENTS = { page: 1, perPage: 9999 };

/** The history of a member's points. It shows with the latest events, and the rest follow quietly. */
export function usePoints(isParticipated: boolean | null) {
  const dispatch = useAppDispatch();
  const { run, ...request } = useRequest<History>();

  async function fetchHistory(): Promise<History> {
    const events = await dispatch(ostrelClubActions.getEvents({}, throws));
    const expiring = await dispatch(ostrelClubActions.getOperations({ state: 'released' }, throws));
    const frozen = await dispatch(ostrelClubActions.getOperations({ state: 'frozen' }, throws));
    // The result is not returned, because PointsTab reads the total from the store.
    await dispatch(ostrelClubActions.getDonatedPoints(noop));
    return { events, operations: { expiring, frozen } };
  }

  async function withAllEvents(history: History) {
    const events = await dispatch(ostrelClubActions.getEvents(ALL_EVENTS, noop));
    // Hands back the same history when nothing came or the count is equal, so 20 events against 20
    // change nothing.
    return events && events.length !== history.events.length ? { ...history, events } : history;
  }

  async function load() {
    const history = await run(fetchHistory);
    if (history) await run(() => withAllEvents(history), { silent: true });
  }

  function refresh(done: () => void) {
    // Must come before load, which could otherwise be answered from the cache.
    flushCache(['partnerProgramEvents', 'partnerProgramOperations']);
    return load().then(done);
  }

  // The argument goes unused; it ties the effect to the membership that it depends on.
  const loadFor = useEffectEvent((_membership: unknown) => load());
  useEffect(() => void loadFor(isParticipated), [isParticipated]);

  return { ...request, load, refresh };
}
