/*
 * Loads the wallet and then the benefits of a logged-in shopper, and turns the stored club state
 * into the props of the shared card. A guest causes no request and sees the card with the links
 * for joining.
 */
import { useEffect, useState } from 'react';
import { _ } from '@/i18n/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ostrelClubActions } from '@/store/ostrelClub/actions';
import { selectIsLoggedIn } from '@/store/user/selectors';
import { levelBadge } from './levelBadge';
import { clubLinks, collectsPoints } from './links';
import { UserCardWithLinksExtended } from './UserCardWithLinksExtended';

/** The loyalty club's card. It hides for good when its data cannot be had. */
export function UserCardOstrelClub() {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const club = useAppSelector((state) => state.ostrel_club);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (!isLoggedIn) return;
    // The benefits wait for the wallet, and one `catch` at the end of the chain covers both
    // requests.
    dispatch(ostrelClubActions.getWallet(true))
      .then(() => dispatch(ostrelClubActions.getBenefits(true)))
      .catch(() => setHasFailed(true));
  }, [dispatch, isLoggedIn]);

  if (hasFailed) return null;
  // Without points to collect, `balance` is false and no amount is drawn. Missing points become
  // the string '0', which is truthy and so still shows.
  return (
    <UserCardWithLinksExtended
      title="ostrel_club"
      badge={club.isParticipated && club.currentLevel ? levelBadge(club.currentLevel) : undefined}
      links={clubLinks(isLoggedIn, club)}
      balance={collectsPoints(club) && (club.points || '0')}
      withoutDecimals
      currency={_('oc_lp.shortcuts.pts')}
      tooltip="loyal.main_balance"
    />
  );
}
