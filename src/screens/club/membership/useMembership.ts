/*
 * Loads the club wallet and lets the user join, keeping one request state for both. On mount it
 * looks at what the route asked for: with autoParticipate and accepted regulations it asks for
 * confirmation and loads nothing yet, otherwise it loads the wallet at once. join fetches the new
 * wallet in place, while the confirmed prompt tries to replace the screen with a fresh one.
 */
import { noop } from 'es-toolkit';
import { useEffect, useEffectEvent } from 'react';
import type { WireClubWallet } from '@/api/wire/club';
import { confirm } from '@/components/modals/alertShortcuts';
import { termsText } from '@/components/participation/TermsFooter';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { toast } from '@/runtime/toast';
import { flushCache } from '@/store/call/flushCache';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ostrelClubActions } from '@/store/ostrelClub/actions';
import { selectIsLoggedIn } from '@/store/user/selectors';
import { throws } from '@/utils/async/callbacks';
import { useRequest } from '@/utils/react/useRequest';

export function useMembership({
  autoParticipate,
  regulationsAccepted,
  componentId,
}: ScreenProps<'ostrel_club'>) {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const { data: wallet, run, ...status } = useRequest<WireClubWallet | undefined>();

  async function fetchWallet() {
    if (!isLoggedIn) throw 'user.not_logged_in';
    // Drops the cached wallet before asking, so that the fetch right after joining is not answered
    // with the wallet from before.
    flushCache('partnerProgramWallet');
    return (await dispatch(ostrelClubActions.getWallet(throws))).wallet;
  }

  const load = () => run(fetchWallet);
  const loadWallet = () => run(fetchWallet, { silent: true });
  // The wallet is fetched only after participate has resolved, and a rejection skips it. Both
  // steps share one run, so the screen sees a single request.
  const join = () => run(() => dispatch(ostrelClubActions.participate(throws)).then(fetchWallet));

  /** A failure stays silent: the fresh screen shows the membership as the server holds it. */
  async function joinAndReopen() {
    await dispatch(ostrelClubActions.participate(noop));
    // A link may have opened another page above this one.
    await NavigationService.popTo(componentId);
    // Any result but a strict false, undefined included, opens the club screen again; on false
    // this screen reloads in place.
    if ((await NavigationService.pop(componentId)) !== false) NavigationService.navigate('ostrel_club');
    else await load();
  }

  const open = useEffectEvent(() => {
    if (autoParticipate && regulationsAccepted) {
      confirm(termsText('loyalty.empty'), [
        { title: 'loyalty.empty.button', onPress: joinAndReopen },
        { type: 'cancel', onPress: load },
      ]);
      return;
    }
    if (autoParticipate) toast('loyalty.empty.accept_regulations', 'short');
    void load();
  });
  // The empty list ties this to mounting, so later changes of the route's params do not ask or
  // load again.
  useEffect(() => open(), []);

  return { ...status, isLoggedIn, wallet, load, loadWallet, join };
}
