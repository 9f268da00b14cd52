/*
 * Shows the save button, the price of a gift wrap with the threshold for a free one, and a button
 * to an explanation. Price and threshold come from the cart in the store, the currency and both
 * actions from the parent.
 */
import { StyleSheet, View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { getFormattedPrice } from '@/i18n/prices';
import { _ } from '@/i18n/translate';
import { useAppSelector } from '@/store/hooks';
import { spreadRow } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';

type Props = { currency?: string; onSave: () => void; openGiftAbout?: () => void };

/**
 * The label is a translation key, while the value arrives as finished text; hence the two
 * different text components.
 */
const Term = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.term}>
    <OstrelText left p3>
      {label}
    </OstrelText>
    <OstrelTextTranslated right p3 book style={styles.value}>
      {value}
    </OstrelTextTranslated>
  </View>
);

/** A wrap cannot be ordered until its price is known. */
export function GiftWrapFooter({ currency, onSave, openGiftAbout }: Props) {
  const { price, threshold } = useAppSelector(({ cart }) => cart.gift_info);
  // Compared with null, so that a price or threshold of 0 still counts as known. Until both
  // numbers and the currency are there, the whole footer is absent, and with it the only save
  // button.
  if (price == null || threshold == null || !currency) return null;

  return (
    <View style={styles.footer}>
      <OstrelButton fullWidth upper={false} title="actions.save" onPress={onSave} />
      <View style={styles.terms}>
        <Term label="as_gift.price" value={getFormattedPrice(price, currency)} />
        <Term
          label="as_gift.price_free"
          value={_('as_gift.free_for_vips', [getFormattedPrice(threshold, currency)])}
        />
      </View>
      <OstrelButton
        fullWidth
        upper={false}
        variant="white"
        title="as_gift.how_it_works"
        onPress={openGiftAbout}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: em(1), marginVertical: em(1.5) },
  terms: { padding: em(1), backgroundColor: palette.ultra_light },
  term: { ...spreadRow, gap: em(1) },
  value: { flexShrink: 1 },
});
