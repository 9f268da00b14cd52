/*
 * Shows the store's proposed price for an item with a button to accept it and one to decline.
 * Either button dispatches a price update carrying one flag, and the outcome goes to the caller's
 * onSuccess or onError. Nothing is kept here: the block disappears once the item passed in no
 * longer awaits a decision.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PriceDecision } from '@/api/endpoints/resale';
import type { PSRItem } from '@/api/records/resale';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OstrelTooltipButton } from '@/components/brand/tooltip/OstrelTooltipButton';
import { getFormattedPrice } from '@/i18n/prices';
import { useAppDispatch } from '@/store/hooks';
import { psrActions } from '@/store/psr/actions';
import { awaitsDecision } from '@/store/psr/selectors';
import { css } from '@/styles/css';
import { centeredRow, spreadRow } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { itemId } from './item';

type Props = {
  item: PSRItem;
  style?: StyleProp<ViewStyle>;
  onSuccess: (answer: unknown) => void;
  /**
   * Gets the failure turned into a string, whatever was thrown.
   */
  onError: (text: string) => void;
};

/** The price that the store proposes for an item, until the seller takes it or keeps their own. */
export function PSRRecommendedPrice({ item, style, onSuccess, onError }: Props) {
  const dispatch = useAppDispatch();
  const id = itemId(item);
  // This stands after the hook, which must run on every render. An item without an id is not shown
  // either, because the update needs one.
  if (!awaitsDecision(item) || !id) return null;

  // Both handlers go into a single then, so an error thrown inside onSuccess does not end up in
  // onError as if the update had failed. Accepting sends only accepted_recommended and declining
  // only declined_recommended, so the two flags never travel together.
  const decide = (decision: PriceDecision) =>
    dispatch(psrActions.updateItemPrice(id, decision, true)).then(onSuccess, (failure) =>
      onError(String(failure)),
    );

  // The caller's style comes last in the array and so wins over the block's own. The price is
  // already formatted text, which is why it uses the component for translated text, while the
  // titles are keys.
  return (
    <View style={[css.psr.recommended_price.wrapper, styles.block, style]}>
      <View style={spreadRow}>
        <View style={styles.title}>
          <OstrelText h3 left>
            psr.recommended_price.title
          </OstrelText>
          <OstrelTooltipButton content="psr.recommended_price.tooltip" />
        </View>
        <OstrelTextTranslated h3>
          {getFormattedPrice(item.recommended_price?.amount, item.currency)}
        </OstrelTextTranslated>
      </View>
      <OstrelText p3 left>
        psr.recommended_price.desc
      </OstrelText>
      <OstrelButton
        fullWidth
        variant="light"
        title="psr.recommended_price.accept"
        buttonTextStyle={styles.accept}
        onPress={() => decide({ accepted_recommended: true })}
      />
      <OstrelButton
        fullWidth
        variant="light"
        title="psr.recommended_price.decline"
        onPress={() => decide({ declined_recommended: true })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { rowGap: em(0.75) },
  title: { ...centeredRow, columnGap: em(0.5), flexShrink: 1 },
  accept: { color: palette.success },
});
