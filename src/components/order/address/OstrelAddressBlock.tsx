/*
 * Shows an address as lines of text, if wanted under a header with its friendly name and an edit
 * button. The lines are worked out in a store selector from the address and the lists of countries
 * and states. Those lists are requested on mount if they are empty, and the region appears once
 * they arrive.
 */
import { noop } from 'es-toolkit';
import { useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { shallowEqual } from 'react-redux';
import type { AddressFields } from '@/api/wire/account';
import { OstrelListHeader } from '@/components/brand/lists/OstrelListHeader';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { _ } from '@/i18n/translate';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { mainActions } from '@/store/main/actions';
import { textSize } from '@/styles/fonts';
import { em } from '@/styles/units';
import { FailureBoundary } from '@/ui/layout/FailureBoundary';
import { addressLines } from './addressLines';

export type OstrelAddressBlockProps = {
  /**
   * Without an address nothing is drawn, not even the header.
   */
  address?: (AddressFields & { friendly_name?: string }) | null;
  /** Heads the block with the address's friendly name. */
  friendly?: boolean;
  /**
   * The edit icon needs this, `onEdit` and `friendly` together, since it sits in the header.
   */
  editable?: boolean;
  onEdit?: () => unknown;
  bold?: boolean;
  small?: boolean;
  style?: StyleProp<ViewStyle>;
};

const HEADER = { paddingHorizontal: 0, paddingTop: 0, paddingBottom: em(0.5) };

/** Without the names an address only lacks its last line, so a failure is not worth a toast. */
function useCountryAndStateNames() {
  // The store is read once, inside the effect, so this hook causes no render when the lists
  // change; the selector in the block does that.
  const store = useAppStore();
  useEffect(() => {
    const { countries, us_states, canadian_states } = store.getState().main;
    // Each list is checked by itself, so only the empty ones are requested. The flag of
    // getUsStates chooses the Canadian states.
    if (countries.length === 0) store.dispatch(mainActions.getCountries(noop));
    if (us_states.length === 0) store.dispatch(mainActions.getUsStates(false, noop));
    if (canadian_states.length === 0) store.dispatch(mainActions.getUsStates(true, noop));
  }, [store]);
}

function Block(props: OstrelAddressBlockProps) {
  const { address, friendly, editable, onEdit, bold, small, style } = props;
  // A new array is built on each run, so the comparison has to go line by line; by identity, every
  // change in the store would draw the block again.
  const lines = useAppSelector(({ main }) => (address ? addressLines(address, main) : []), shallowEqual);
  // Called before the early return, as hooks must run in every render; the lists are therefore
  // requested even without an address.
  useCountryAndStateNames();
  if (!address) return null;

  return (
    <View style={style}>
      {friendly && (
        <OstrelListHeader
          text={address.friendly_name}
          textProps={{ translated: true }}
          icon={editable && onEdit ? 'action.edit' : undefined}
          iconProps={{ onPress: onEdit, 'aria-label': _('actions.edit') }}
          contentContainerStyle={HEADER}
        />
      )}
      {[...lines.entries()].map(([position, line]) => (
        <OstrelText key={position} translated left bold={bold} style={textSize(small ? 'normal' : 'large')}>
          {line}
        </OstrelText>
      ))}
    </View>
  );
}

/**
 * The boundary goes around the block because a React boundary catches only what is thrown below
 * it, here also errors from the selector that builds the lines.
 */
export const OstrelAddressBlock = (props: OstrelAddressBlockProps) => (
  <FailureBoundary subject={props.address}>
    <Block {...props} />
  </FailureBoundary>
);
