/*
 * Shows where the order goes: a member's chosen address, or a form for a guest, and below it the
 * receiver's address when the order is a gift. Members change their address on the separate
 * address screen, which hands the result back through callbacks to `updateSelectedAddress`. The
 * guest form is reached from outside through the `guestForm` ref. If the address data could not be
 * loaded, a retry takes the place of all this.
 */
import type { Ref } from 'react';
import { View } from 'react-native';
import { RowAdd } from '@/components/brand/buttons/RowAdd';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelAddressBlock } from '@/components/order/address/OstrelAddressBlock';
import { OrderCard } from '@/components/order/card/OrderCard';
import { useGiftWrap } from '@/components/order/gift-wrap/useGiftWrap';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteParams } from '@/navigation/params/routeParams';
import { isValidAddr } from '@/screens/checkout/order/model/checks';
import { CardHeading, cardStyles } from './CardHeading';
import { GuestAddressForm, type GuestFormHandle } from './GuestAddressForm';
import { LoadFailed } from './LoadFailed';
import type { SectionProps } from './types';

/**
 * Names the address in the icon's label, so that a screen reader can tell the two edit icons of a
 * gift order apart.
 */
const editLabel = (title: string) => `${_('actions.edit')}: ${title}`;

function MemberAddress({
  order,
  checkout,
  title,
}: SectionProps & { title: 'order.labels.payer_address' | 'order.labels.delivery_address' }) {
  const address = order.getCurrentAddress();

  // Both ways in mark the visit as coming from the order and pass the current address as selected.
  // They differ in `is_new` and in the callback.
  const openBook = (params: RouteParams<'addresses'>) =>
    NavigationService.navigate(
      'addresses',
      { from_order: true, selectedId: address.id, ...params },
      { topBar: { title: { text: _('order.labels.delivery_address') } } },
    );
  const editAddress = () => openBook({ is_new: false, onSelect: checkout.updateSelectedAddress });
  const addNewAddress = () =>
    openBook({
      is_new: true,
      // The callback gets the whole list, and its last entry is taken as the new address. An empty
      // list gives an empty object instead of undefined.
      onSave: ({ addresses }) => checkout.updateSelectedAddress(addresses.at(-1) ?? {}),
    });

  // A member without a usable address has no id here. The test is against undefined, so an id of 0
  // would still count as an address.
  if (address.id === undefined)
    return (
      <>
        <CardHeading
          title={title}
          action={<Icon icon="action.add" aria-label={_('actions.add')} onPress={addNewAddress} />}
        />
        <RowAdd pad title="actions.add_new_address" onPress={addNewAddress} />
      </>
    );
  return (
    <>
      <CardHeading
        title={title}
        action={<Icon icon="action.edit" aria-label={editLabel(_(title))} onPress={editAddress} />}
      />
      <View style={cardStyles.body}>
        <OstrelAddressBlock address={address} />
      </View>
    </>
  );
}

export function AddressCard({
  order,
  checkout,
  guestForm,
}: SectionProps & { guestForm: Ref<GuestFormHandle> }) {
  const { state, inputs } = order;
  const { openGiftForm } = useGiftWrap(order.getCountryId());
  // Read from the request behind the current quote, not from the inputs, so the gift part appears
  // once a summary has been made with the gift.
  const gift = state.quote?.request.gift;
  // With a gift there are two addresses on the card, and the upper one becomes the payer's.
  const title = gift ? 'order.labels.payer_address' : 'order.labels.delivery_address';
  // A guest who has not completed the form sees the gift heading and its edit icon but no address,
  // unless `addr_to` is 2.
  const knowsReceiver = inputs.isLoggedIn || state.guest_form_valid || inputs.gift?.addr_to === 2;

  const content = (
    <>
      {inputs.isLoggedIn ? (
        <MemberAddress order={order} checkout={checkout} title={title} />
      ) : (
        <>
          <CardHeading title={title} />
          <GuestAddressForm ref={guestForm} order={order} checkout={checkout} />
        </>
      )}
      {gift && (
        <View style={cardStyles.divided}>
          <CardHeading
            title="order.labels.gift_address"
            action={
              <Icon
                icon="action.edit"
                aria-label={editLabel(_('order.labels.gift_address'))}
                onPress={openGiftForm}
              />
            }
          />
          {knowsReceiver && (
            <View style={cardStyles.body}>
              <OstrelAddressBlock address={gift.address} />
            </View>
          )}
        </View>
      )}
    </>
  );
  // The retry shows only when `has_data` is set and the address data is still lacking. It replaces
  // just the content, so the card keeps its label and its error mark.
  return (
    <OrderCard
      label="order.labels.address"
      filled={isValidAddr(order)}
      showError={state.mark_invalid}
      content={
        state.has_data && order.lacksAddressData() ? <LoadFailed onRetry={checkout.retryData} /> : content
      }
    />
  );
}
