/*
 * Offers the delivery types with their prices, or a notice in their place when the order cannot be
 * delivered to the chosen country. A press on a type goes to the checkout, and the chosen one
 * opens further choices: a shop for pick-up, or a delivery point picked on another screen. That
 * screen returns its choice through a callback of the checkout.
 */
import { Fragment } from 'react';
import { locateAddress } from '@/api/places/locateAddress';
import { OstrelClickableItem } from '@/components/brand/lists/OstrelClickableItem';
import { CommonNotification } from '@/components/brand/notices/CommonNotification';
import { OstrelTooltipButton } from '@/components/brand/tooltip/OstrelTooltipButton';
import { openNativeSelector } from '@/components/modals/modalApi';
import { OrderCard } from '@/components/order/card/OrderCard';
import { getFormattedPrice } from '@/i18n/prices';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { OrderExtraDeliveryInfo } from '@/screens/checkout/delivery-points/OrderExtraDeliveryInfo';
import { isValidDelivery } from '@/screens/checkout/order/model/checks';
import { css } from '@/styles/css';
import { Loading } from '@/ui/loading/Loading';
import { sameId } from '@/utils/data/ids';
import { CardHeading } from './CardHeading';
import { ChoiceRow } from './ChoiceRow';
import { LoadFailed } from './LoadFailed';
import type { SectionProps } from './types';

function ShopRow({ order, checkout }: SectionProps) {
  const shop = order.getCurrentShop();
  // The shops keep the order in which the inputs list them, since sorting is turned off.
  const choose = () =>
    openNativeSelector(shop, order.inputs.shops, ({ id }) => checkout.setShop(id), {
      props: { sorted: false },
    });
  return (
    <OstrelClickableItem
      translated
      title={shop?.name ?? _('actions.select')}
      arrowDir="down"
      onPress={choose}
      style={css.order.card.content_item}
    />
  );
}

function DeliveryTypes({ order, checkout }: SectionProps) {
  const { quote, delivery_method_id, delivery_point } = order.state;
  // Types that do not suit the current way of paying are left out, so the list can change with the
  // payment.
  const types = order.getDeliveryTypes().filter(({ id }) => order.suitsPayment(id));

  /** The map opens around the shopper's address, where that can be found. */
  async function selectDeliveryPoint() {
    const address = order.getCurrentAddress();
    checkout.lines.updateWaiting('address-latlng');
    // Without a city no lookup is made, and the map opens with no initial region.
    const initialRegion = address.city ? await locateAddress(address, order.getCountry()?.name) : undefined;
    // The checkout may have been closed during the lookup; going on would open the map over
    // whatever the shopper went to.
    if (!checkout.isOpen()) return;
    // Ends the waiting mark set before the lookup, so that it is gone when the shopper comes back
    // from the map.
    checkout.lines.updateWaiting(false);
    NavigationService.navigate('delivery_points', {
      selectedId: delivery_point?.id,
      onSelect: checkout.updateSelectedPoint,
      initialRegion,
    });
  }

  // A failed summary matters here only when there is no quote. With a quote from before, the types
  // and their prices stay in view.
  if (!quote && order.hasFailedSummary()) return <LoadFailed onRetry={checkout.retrySummary} />;
  if (!quote) return <Loading style={css.custom.pad_em} />;
  return types.map((type) => {
    const isChosen = sameId(type.id, delivery_method_id);
    // The shop row needs both tests: isPickUp speaks of the order as a whole, and isChosen ties
    // the row to one type. The extra info is drawn for each type and is told which one is chosen.
    return (
      <Fragment key={type.id}>
        <ChoiceRow
          title={type.name}
          subtitle={type.time}
          label={getFormattedPrice(order.priceOf(type), quote.answer.currency)}
          checked={isChosen}
          onPress={() => checkout.setDeliveryType(type.id)}
        >
          {type.desc ? <OstrelTooltipButton content={type.desc} /> : null}
        </ChoiceRow>
        {isChosen && order.isPickUp() && <ShopRow order={order} checkout={checkout} />}
        <OrderExtraDeliveryInfo
          withPad
          delivery={type}
          deliveryMethodId={delivery_method_id}
          deliveryPoint={delivery_point}
          selectDeliveryPoint={selectDeliveryPoint}
        />
      </Fragment>
    );
  });
}

export function ShippingCard({ order, checkout }: SectionProps) {
  // While no country is set or the list of countries is still empty, nothing can be ruled out, so
  // the notice waits for both.
  const isOutOfReach =
    order.getCurrentAddress().country_id &&
    order.inputs.countriesForDelivery.length > 0 &&
    !order.isDeliverable();
  // The notice replaces the heading along with the types, so no type can be chosen for a country
  // out of reach.
  const content = isOutOfReach ? (
    <CommonNotification
      type="error"
      title="order.notifications.dont_ship.title"
      subtitle="order.notifications.dont_ship.subtitle"
      style={css.order.card.foundations.notification}
    />
  ) : (
    <>
      <CardHeading title="order.labels.delivery_method" />
      <DeliveryTypes order={order} checkout={checkout} />
    </>
  );
  return (
    <OrderCard
      label="order.labels.shipping"
      filled={isValidDelivery(order)}
      showError={order.state.mark_invalid}
      content={content}
    />
  );
}
