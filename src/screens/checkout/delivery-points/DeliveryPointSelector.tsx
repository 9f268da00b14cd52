/*
 * Shows one parcel point as a card with its name, address, opening hours and notes, above a button
 * that confirms it. It keeps no state: the point comes in as a prop, and what confirming or
 * closing does is up to the callbacks.
 */
import { StyleSheet, View } from 'react-native';
import type { DeliveryPoint } from '@/api/records/delivery';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { ModalHeader } from '@/components/modals/kit/ModalHeader';
import { ModalWrapper } from '@/components/modals/kit/ModalWrapper';
import { OstrelAddressBlock } from '@/components/order/address/OstrelAddressBlock';
import { _ } from '@/i18n/translate';
import { css } from '@/styles/css';
import { em, icos } from '@/styles/units';
import { getFormattedOpeningHours } from './openingHours';

type Props = { point: DeliveryPoint; buttonTitle?: string; onPress: () => unknown; onClose: () => void };

/**
 * Leaves out the label together with a missing or empty text, so the card has no bare headings.
 */
function Fact({ label, text }: { label: string; text?: string | null }) {
  if (!text) return null;
  return (
    <View>
      <OstrelText left p4 upper book pad0>
        {label}
      </OstrelText>
      <OstrelTextTranslated left p2 pad0>
        {text}
      </OstrelTextTranslated>
    </View>
  );
}

/**
 * The default title also applies when buttonTitle is passed as undefined, which LockerMap does
 * unless it was opened with fromInpostDetails.
 */
export function DeliveryPointSelector({
  point,
  buttonTitle = 'paczkomaty.selector.confirm_btn',
  onPress,
  onClose,
}: Props) {
  // The empty object lets a point without address details through, with blank address fields.
  const { street, building_number, flat_number, post_code, city } = point.address_details ?? {};
  // The numbers change names here: building 12, flat 3 becomes street_number 12 and house_number
  // 3.
  const address = {
    street: street ?? '',
    street_number: building_number ?? '',
    house_number: flat_number,
    zip_code: post_code ?? '',
    city: city ?? '',
  };

  return (
    <ModalWrapper animated={false} style={styles.card}>
      <ModalHeader translated title={_('paczkomaty.selector.title', [point.name])} />
      <View style={styles.close}>
        <Icon icon="header.x" size={icos.smaller} aria-label={_('actions.close')} onPress={onClose} />
      </View>
      <OstrelAddressBlock address={address} />
      <Fact label="paczkomaty.selector.opening_hours.title" text={getFormattedOpeningHours(point)} />
      <Fact label="paczkomaty.selector.additional_info" text={point.location_description} />
      <OstrelButton fullWidth title={buttonTitle} onPress={onPress} />
    </ModalWrapper>
  );
}

/**
 * The bottom padding includes the bar's height to keep the button above it. The close icon is
 * placed absolutely, so it takes no row of the card.
 */
const styles = StyleSheet.create({
  card: {
    gap: em(1),
    paddingBottom: css.bottom_bar_height + em(1),
    borderTopLeftRadius: em(1),
    borderTopRightRadius: em(1),
  },
  close: { position: 'absolute', top: em(1), right: em(1.5), height: em(3.5), justifyContent: 'center' },
});
