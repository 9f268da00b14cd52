import { StyleSheet, View } from 'react-native';
import { userAddress } from '@/api/answers/account';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { OstrelCheckbox } from '@/components/brand/choices/OstrelCheckbox';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelAddressBlock } from '@/components/order/address/OstrelAddressBlock';
import { _ } from '@/i18n/translate';
import type { SavedAddress } from '@/store/userData/state';
import { css } from '@/styles/css';
import { ostrelFont } from '@/styles/fonts';
import { em } from '@/styles/units';

type Props = {
  address: SavedAddress;
  editing: boolean;
  /** The address is being picked for an order. */
  fromOrder?: boolean;
  selected: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
  onEdit: () => void;
};

export function UserAddressItem({
  address,
  editing,
  fromOrder,
  selected,
  onPress,
  onLongPress,
  onEdit,
}: Props) {
  const hasCheckbox = editing || (fromOrder && selected);
  const choiceRole = fromOrder ? 'radio' : 'checkbox';
  const isEditable = !editing && !fromOrder;

  const row = (
    <TouchableNice
      role={onPress ? choiceRole : 'group'}
      aria-checked={onPress && selected}
      aria-label={[address.friendly_name, ...userAddress(address).addr].filter(Boolean).join(', ')}
      // As one element the row would hide its edit button from a screen reader.
      accessible={Boolean(onPress)}
      activeOpacity={editing ? undefined : 1}
      onPress={onPress}
      onLongPress={onLongPress}
      style={styles.row}
    >
      <OstrelAddressBlock
        friendly
        address={address}
        bold={Boolean(address.is_main || address.is_default)}
        editable={isEditable}
        onEdit={onEdit}
        style={!isEditable && !address.friendly_name && styles.withoutHeader}
      />
      {hasCheckbox && (
        <View style={editing ? styles.besideRow : styles.inCorner}>
          <OstrelCheckbox solid interactive={false} checked={selected} />
        </View>
      )}
    </TouchableNice>
  );

  return (
    <View>
      {row}
      {/* Beside the radio: a screen reader cannot reach a button inside it. */}
      {fromOrder && !hasCheckbox && (
        <View style={styles.inCorner}>
          <Icon icon="action.edit" aria-label={_('actions.edit')} onPress={onEdit} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...css.views.bordered.bottom, paddingVertical: em(1.2) },
  // The room of the edit icon, so that no row moves under the finger when it goes.
  withoutHeader: { paddingTop: ostrelFont('normal').lineHeight },
  besideRow: { position: 'absolute', top: 0, bottom: 0, left: -em(2.25), justifyContent: 'center' },
  inCorner: { position: 'absolute', top: em(1.2), right: 0 },
});
