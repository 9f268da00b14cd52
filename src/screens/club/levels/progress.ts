/*
 * Turns a wallet, whose amounts may be strings, into the thresholds and coloured segments of the
 * progress bar.
 */
import type { WireClubWallet } from '@/api/wire/club';
import { css } from '@/styles/css';
import { sameId } from '@/utils/data/ids';
import { subtractMoney } from '@/utils/numbers/money';

export type Segment = { color: string; value: number };

/** Where a member stands between the threshold of her level and that of the next. */
export function levelProgress(wallet: WireClubWallet) {
  const { active, frozen, next_level } = css.ostrel_club.levels.status.colors;
  // A level without a step starts at 0, so spending of 900 is not below it and gets the full set
  // of segments.
  const from = Number(wallet.steps?.find(({ id }) => sameId(id, wallet.current_user_lvl))?.start_value) || 0;
  const to = Number(wallet.next_level_value) || 0;
  const ordered = Number(wallet.ordered_value) || 0;
  // Spending of 900 under a threshold of 1000 gives one segment, in the next level's colour.
  const segments: Segment[] =
    ordered < from
      ? [{ color: next_level, value: ordered }]
      : [
          { color: active, value: ordered },
          { color: frozen, value: Number(wallet.frozen_amount) || 0 },
          { color: next_level, value: subtractMoney(wallet.amount_to_next_level, wallet.frozen_amount) },
        ];
  // Dropping what is not above 0 keeps the bar's least width from drawing an empty segment.
  return { from, to, isHighest: to === 0, segments: segments.filter(({ value }) => value > 0) };
}
