/*
 * Adds to a delivery row either a button for choosing a parcel locker or a summary of the chosen
 * one with a button to change it. The parent holds the choice: both buttons call
 * selectDeliveryPoint, and the point comes in as a prop.
 */
import { StyleSheet, View } from 'react-native';
import type { DeliveryPoint } from '@/api/records/delivery';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { constants } from '@/config/constants';
import { _ } from '@/i18n/translate';
import { centeredRow } from '@/styles/fragments';
import { em } from '@/styles/units';
import { type Id, sameId } from '@/utils/data/ids';
import { pointSummary } from './pointSummary';

type Props = {
  /** The delivery type of the row above. */
  delivery: { id: Id };
  /** The chosen type. */
  deliveryMethodId?: Id | null;
  deliveryPoint?: DeliveryPoint | null;
  selectDeliveryPoint: () => unknown;
  /**
   * Adds space at the sides and below. When it is unset the style is a falsy value, which React
   * Native ignores.
   */
  withPad?: boolean;
};

/** The chosen parcel locker, or the way to choose one. It shows only under the locker delivery, while chosen. */
export function OrderExtraDeliveryInfo(props: Props) {
  const { delivery, deliveryMethodId, deliveryPoint, selectDeliveryPoint, withPad } = props;
  // The row must be the locker type and also the chosen one, so a locker row shows nothing while
  // another type is chosen.
  if (!sameId(delivery.id, constants.DELIVERY_METHODS.INPOST) || !sameId(delivery.id, deliveryMethodId))
    return null;

  if (!deliveryPoint)
    return (
      <View style={withPad && styles.padded}>
        <OstrelButton fullWidth variant="grey" title="paczkomaty.btn_choose" onPress={selectDeliveryPoint} />
      </View>
    );

  // Empty address lines are filtered out before joining, so one line alone gets no stray comma,
  // while "Polna 5" and "Opole" give "Polna 5, Opole".
  const { name, address } = pointSummary(deliveryPoint);
  return (
    <View style={[styles.chosen, withPad && styles.padded]}>
      <View style={styles.point}>
        <OstrelTextTranslated left p2 book pad0>
          {_('paczkomaty.title', [name])}
        </OstrelTextTranslated>
        <OstrelTextTranslated left p4 pad0 numberOfLines={1}>
          {[address.line1, address.line2].filter(Boolean).join(', ')}
        </OstrelTextTranslated>
      </View>
      <OstrelButton halfPad variant="grey" title="paczkomaty.btn_change" onPress={selectDeliveryPoint} />
    </View>
  );
}

/**
 * The flex on point gives the text the width that the button leaves, so a long address is cut to
 * its one line and does not push the button out.
 */
const styles = StyleSheet.create({
  padded: { paddingHorizontal: em(1), paddingBottom: em(1) },
  chosen: { ...centeredRow, gap: em(1) },
  point: { flex: 1, marginLeft: em(2.5) },
});
