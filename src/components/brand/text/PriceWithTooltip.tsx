/*
 * Formats an amount of money as text and shows it beside a tooltip button, aligned to the end of
 * its row. The header variant wraps the same component and adds side padding on Android only.
 */
import { View } from 'react-native';
import { getFormattedPrice } from '@/i18n/prices';
import { os } from '@/platform/os/os';
import { css } from '@/styles/css';
import { TextWithTooltip } from './TextWithTooltip';

export type PriceWithTooltipProps = {
  balance: number | string;
  currency?: string | null;
  /** Whole amounts show no fraction. */
  withoutDecimals?: boolean;
  /** The tooltip's content. */
  text?: string;
};

export function PriceWithTooltip({ balance, currency, withoutDecimals, text }: PriceWithTooltipProps) {
  // The balance may arrive as a string. `Number` turns an empty one into 0 and one that is no
  // number into NaN before it is formatted.
  const price = getFormattedPrice(Number(balance), currency, false, withoutDecimals);
  // Without `text` the tooltip is undefined, so the default content of `TextWithTooltip` appears.
  return <TextWithTooltip h3 pad0 translated justifyContent="flex-end" text={price} tooltip={text} />;
}

/** The same, as a widget of the top bar. */
export function HeaderPriceWithTooltip(props: PriceWithTooltipProps) {
  return (
    <View style={os.isAndroid && css.custom.padh_em}>
      <PriceWithTooltip {...props} />
    </View>
  );
}
