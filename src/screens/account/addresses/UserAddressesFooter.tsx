/*
 * Draws the actions for the selected addresses. It keeps no state: the selection and the work
 * behind each button belong to `book`, and a change there picks the buttons anew.
 */
import { View } from 'react-native';
import { ButtonWithIcon } from '@/components/brand/buttons/ButtonWithIcon';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import { css } from '@/styles/css';
import { icons } from '@/styles/icons/icons';
import type { AddressBook } from './useAddressBook';

const { wrapper, actions } = css.cart.footer;

/**
 * The name builds two keys: 'remove' gives the icon `addresses.remove` and the text
 * `actions.remove`, so a new name needs both.
 */
function Action({ name, onPress }: { name: 'set_as_default' | 'remove' | 'cancel'; onPress: () => unknown }) {
  return (
    <ButtonWithIcon
      icon={{ ...icons.get(`addresses.${name}`), color: actions.title.color }}
      title={`actions.${name}`}
      style={actions.button}
      titleStyle={actions.title}
      onPress={onPress}
    />
  );
}

export function UserAddressesFooter({ book }: { book: AddressBook }) {
  // None selected offers cancelling, one offers both default and removal, and two or more offer
  // removal alone, since the default is set from a single address.
  const count = book.selected.length;
  return (
    <View style={[wrapper, actions.wrapper]}>
      <OstrelLink
        noPad
        title={book.areAllSelected ? 'actions.deselect_all' : 'actions.select_all'}
        onPress={book.switchAll}
      />
      <View style={actions.buttonsWrapper}>
        {count === 0 && <Action name="cancel" onPress={() => book.setEditing(false)} />}
        {count === 1 && <Action name="set_as_default" onPress={book.setAsDefault} />}
        {count > 0 && <Action name="remove" onPress={book.remove} />}
      </View>
    </View>
  );
}
