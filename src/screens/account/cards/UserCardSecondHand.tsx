/*
 * Checks the shopper's status in the resale programme, fetches the balance of a participant, and
 * passes both on to the shared card. Participation and the items badge are read from the store,
 * while the balance and any error live in local state. The effect depends on the stored
 * participation, so a change in it starts a new load.
 */
import { useEffect, useState } from 'react';
import type { WireResaleBalance } from '@/api/wire/resale';
import { useDebugName } from '@/runtime/useDebugName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectHasResale } from '@/store/main/selectors';
import { psrActions } from '@/store/psr/actions';
import { selectIsLoggedIn } from '@/store/user/selectors';
import { palette } from '@/styles/palette';
import { resaleLinks } from './links';
import { UserCardWithLinksExtended } from './UserCardWithLinksExtended';

type Account = { balance?: WireResaleBalance; hide_balance?: boolean; error?: unknown };

/** The resale programme's card. It hides where the programme does not run, and while its data cannot be had. */
export function UserCardSecondHand() {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const participated = useAppSelector(({ psr }) => Boolean(psr.isParticipated));
  const itemsBadge = useAppSelector(({ psr }) => psr.items_badge);
  const hasResale = useAppSelector(selectHasResale);
  // The empty start has neither a currency nor `hide_balance`, which makes the card show its
  // loading state.
  const [account, setAccount] = useState<Account>({});
  useDebugName('card_sh', account);

  useEffect(() => {
    async function loadData(): Promise<Account> {
      await dispatch(psrActions.checkStatus(true));
      // A guest or a non-participant gets no balance, so `hide_balance` turns true and the wait
      // ends.
      const { balance } = isLoggedIn && participated ? await dispatch(psrActions.getBalance(true)) : {};
      // The card would wait for a currency for ever.
      return { balance, hide_balance: !balance?.currency };
    }
    // The cleanup clears this flag, so an answer for an earlier login or participation cannot
    // overwrite a newer one.
    let isCurrent = true;
    // The failure becomes a value before the check, so an outdated error is dropped just like an
    // outdated balance.
    void loadData()
      .catch((error) => ({ error }))
      .then((loaded) => isCurrent && setAccount(loaded));
    return () => {
      isCurrent = false;
    };
  }, [dispatch, isLoggedIn, participated]);

  // Each load replaces the whole account, so a later success removes the error and brings the card
  // back.
  if (account.error || !hasResale) return null;
  return (
    <UserCardWithLinksExtended
      title="psr_main"
      titleProps={{ color: palette.success }}
      badge="psr.label.badge"
      links={resaleLinks({ isLoggedIn, participated, itemsBadge })}
      withoutBalance={account.hide_balance}
      balance={account.balance?.amount || '0'}
      currency={account.balance?.currency}
      tooltip="psr.balance_tooltip"
    />
  );
}
