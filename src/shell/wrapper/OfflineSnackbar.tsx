/*
 * Draws a warning while the store says that the network is down, unless the caller hides it or the
 * shopper has just dismissed it. Dismissal sets a local flag, which a timer clears.
 */
import { useState } from 'react';
import { os } from '@/platform/os/os';
import { useAppSelector } from '@/store/hooks';
import { selectIsOnline } from '@/store/main/selectors';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { Snackbar } from '@/ui/snackbar/Snackbar';
import { useTimeout } from '@/utils/react/hooks';

const SNOOZE_MS = 30_000;

const look = css.offline_snackbar[os.name];

/** Says that there is no network. Closed, it stays away for half a minute. */
export function OfflineSnackbar({ hidden }: { hidden?: boolean }) {
  const isOnline = useAppSelector(selectIsOnline);
  const [isSnoozed, setSnoozed] = useState(false);

  useTimeout(isSnoozed, SNOOZE_MS, () => setSnoozed(false));

  // This comes after the hooks, which must run in every render. The snooze therefore goes on while
  // nothing is drawn, even if the network returns and drops again meanwhile.
  if (hidden || isOnline || isSnoozed) return null;
  return (
    <Snackbar
      visible
      autoDismiss={false}
      label="api.error.offline"
      labelProps={{ error: true }}
      color={palette.red3}
      iconProps={{ color: palette.red3 }}
      style={look.wrapper}
      labelStyle={look.label}
      onDismiss={() => setSnoozed(true)}
    />
  );
}
