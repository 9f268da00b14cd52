/*
 * Shows the gift wrap card of an order: what the wrap is or the shopper's own note, and beneath it
 * the price and the actions. The gift conditions and the gift come from the cart in the store, the
 * latter through `useGiftWrap`. A gift counts as chosen once it has an `addr_to`, and both the
 * content and the footer go by that same test.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GiftWrapRecord } from '@/api/records/cart';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { getFormattedPrice } from '@/i18n/prices';
import { _ } from '@/i18n/translate';
import { useAppSelector } from '@/store/hooks';
import { css } from '@/styles/css';
import { centeredRow, square } from '@/styles/fragments';
import { imageAssets } from '@/styles/imageAssets';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { GiftDetails } from './GiftDetails';
import { giftWrapPrice } from './giftWrapPrice';
import { useGiftWrap } from './useGiftWrap';

export type GiftViewProps = {
  /** The sum that decides the price. Until it is above 0 a loader stands for the price. */
  cartSummary: number;
  currency?: string | null;
  countryId?: string;
  editing?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * A chosen gift shows its note, and with an empty note no description at all. The general
 * description appears only while nothing is chosen.
 */
function GiftContent({ gift }: { gift: GiftWrapRecord | null }) {
  const description = gift?.addr_to ? gift.gift_note : _('cart.as_gift.desc');
  return (
    <View style={styles.content}>
      <Image source={imageAssets.gift.src} resizeMode="contain" style={styles.picture} />
      <View style={css.cart.gift.desc}>
        <OstrelText role="heading" h3 upper left>
          cart.as_gift.title
        </OstrelText>
        {gift?.addr_to ? (
          <OstrelText p4 pad0 grey left>
            cart.as_gift.subtitle
          </OstrelText>
        ) : null}
        {description ? (
          <OstrelTextTranslated p3 left>
            {description}
          </OstrelTextTranslated>
        ) : null}
      </View>
    </View>
  );
}

/** The card through which the whole order is gift-wrapped, where the country offers that. */
export function GiftView({ cartSummary, currency, countryId, editing, style }: GiftViewProps) {
  const info = useAppSelector(({ cart }) => cart.gift_info);
  const { gift, ...actions } = useGiftWrap(countryId);
  // Stands after the hooks, because React needs them to run in the same order on every render.
  if (editing || !info.is_available) return null;

  // With a price of 10, a threshold of 200, a `free_cost` of 0 and no `price_for_user`, a sum of
  // 150 formats 10 and a sum of 250 formats 0.
  const price = cartSummary > 0 ? getFormattedPrice(giftWrapPrice(info, cartSummary), currency) : undefined;
  return (
    <View style={[styles.card, style]}>
      <GiftContent gift={gift} />
      <GiftDetails {...actions} isChosen={Boolean(gift?.addr_to)} price={price} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: palette.white, padding: em(1), gap: em(1) },
  content: { ...centeredRow, gap: em(0.5) },
  picture: square(em(4.5)),
});
