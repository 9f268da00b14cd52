/*
 * Draws the footer of the gift wrap card in one of two forms. Before a gift is chosen it offers
 * the explanation and the order button, afterwards the price with buttons to remove or edit. Both
 * forms open the same form through `openGiftForm`, and the component holds no state: what is
 * pressed goes to the callbacks of `useGiftWrap`.
 */
import { StyleSheet, View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { icons } from '@/styles/icons/icons';
import { em, icos } from '@/styles/units';
import { Loading } from '@/ui/loading/Loading';
import type { useGiftWrap } from './useGiftWrap';

/**
 * Taken from the hook's return type, so an action added there becomes a prop here as well.
 */
type Props = Omit<ReturnType<typeof useGiftWrap>, 'gift'> & {
  isChosen: boolean;
  /** Absent while it is not known. */
  price?: string;
};

/**
 * Spreads the icon into a new object, which leaves the registered one at its own size.
 */
const smallIcon = (key: 'action.trash' | 'action.edit') => ({ ...icons.get(key), size: icos.smaller });

export function GiftDetails({ isChosen, price, openGiftAbout, openGiftForm, cancelGift }: Props) {
  if (!isChosen) {
    return (
      <View style={styles.row}>
        <View style={styles.about}>
          <OstrelLink
            grey
            noPad
            title="cart.as_gift.how_it_works"
            buttonTextStyle={{ textAlign: 'left' }}
            onPress={openGiftAbout}
          />
        </View>
        <OstrelButton halfPad variant="white" title="cart.as_gift.order" onPress={openGiftForm} />
      </View>
    );
  }
  // The buttons work while the price is still loading, since only the price's place depends on it.
  return (
    <View style={styles.row}>
      <View style={styles.price}>
        {price ? (
          <OstrelTextTranslated p3 book left>
            {price}
          </OstrelTextTranslated>
        ) : (
          <Loading left />
        )}
      </View>
      <OstrelButton
        halfPad
        variant="light"
        title="actions.remove"
        icon={smallIcon('action.trash')}
        onPress={cancelGift}
      />
      <OstrelButton
        halfPad
        variant="light"
        title="actions.edit"
        icon={smallIcon('action.edit')}
        onPress={openGiftForm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...css.cart.gift.footer, flexWrap: 'wrap', gap: em(0.5) },
  about: { flex: 1, alignItems: 'flex-start' },
  price: { flexGrow: 1, alignItems: 'flex-start' },
});
