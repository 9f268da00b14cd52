/*
 * Draws the member's spending as a coloured bar with the amounts in rows beneath it. The
 * thresholds and segments come from levelProgress, while the rows read the wallet directly and are
 * tied to the bar by shared colours. At the highest level there is nothing left to reach, so the
 * bar, the marks and the row about the next level are left out.
 */
import { View } from 'react-native';
import type { WireClubWallet } from '@/api/wire/club';
import { WithCurrencySign } from '@/components/product/price/WithCurrencySign';
import { css } from '@/styles/css';
import { row, spreadRow } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { LevelStatusRow } from './LevelStatusRow';
import { levelProgress, type Segment } from './progress';

const { box, status } = css.ostrel_club.levels;

/**
 * minDiff is the least width of a segment, there so that a tiny amount can still be seen. If it is
 * not given, the bar's height is used.
 */
type BarProps = { values: Segment[]; height?: number; minDiff?: number };

/** Each segment overlaps the one before it, so that rounding leaves no gap between them. */
function LevelStatusBar({ values, height = em(0.5), minDiff = height }: BarProps) {
  // Width is shared in proportion to the values: 1500, 200.1 and 300.2 take about 75, 10 and 15
  // per cent. The second segment moves 1 over its neighbour and the third 2, and their least
  // widths grow by the same amount to make up for it. Colours are the keys, so they must differ
  // within one bar.
  return (
    <View style={row}>
      {values.map(({ color, value }, place) => (
        <View
          key={color}
          style={{
            flex: value,
            height,
            minWidth: minDiff + place,
            marginLeft: -place,
            backgroundColor: color,
          }}
        />
      ))}
    </View>
  );
}

/** The member's spending on the way to the next level. */
export function LevelStatus({ wallet, currency }: { wallet: WireClubWallet; currency: string | null }) {
  const { from, to, isHighest, segments } = levelProgress(wallet);
  // Without colours the rows draw no mark, as there is no bar for a mark to point to.
  const colors = isHighest ? undefined : status.colors;

  return (
    <View style={[box, { rowGap: em(1.5) }]}>
      {!isHighest && (
        <View style={status.bar}>
          <View style={spreadRow}>
            <WithCurrencySign price={from} currency={currency} textProps={{ p3: true }} />
            <WithCurrencySign price={to} currency={currency} textProps={{ p3: true }} />
          </View>
          <LevelStatusBar values={segments} minDiff={em(0.25)} />
        </View>
      )}
      <LevelStatusRow
        color={colors?.active}
        title="loyalty.level_status.active"
        price={wallet.ordered_value}
        priceColor={palette.success}
        currency={currency}
        toolTipDescription="loyalty.level_status.tooltip.first"
      />
      <LevelStatusRow
        color={colors?.frozen}
        title="loyalty.level_status.frozen"
        price={wallet.frozen_amount}
        currency={currency}
        toolTipDescription="loyalty.level_status.tooltip.second"
      />
      {!isHighest && (
        <LevelStatusRow
          color={colors?.next_level}
          title="loyalty.level_status.get_higher"
          price={wallet.amount_to_next_level}
          currency={currency}
          toolTipDescription="loyalty.level_status.tooltip.third"
        />
      )}
    </View>
  );
}
