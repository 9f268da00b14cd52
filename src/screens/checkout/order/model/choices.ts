/*
 * Turns the shopper's choices into changes of the session's order. Choices that can move the
 * price, such as the delivery and payment methods, also ask for a new summary and send an
 * analytics event; the others only store a value. The session applies a change at once, or drops
 * it when it is not open, so what follows a change already sees the new order.
 */
import { isEqual } from 'es-toolkit';
import type { DeliveryPoint, InvoiceData } from '@/api/records/delivery';
import type { AddressFields } from '@/api/wire/account';
import type { Id } from '@/utils/data/ids';
import { sameId } from '@/utils/data/ids';
import { sendAnalyticsEvent } from './marketing';
import { COD, PREPAID } from './Order';
import type { OrderSession } from './OrderSession';
import type { SummaryRefresher } from './SummaryRefresher';

/** What the shopper can choose about the address, the delivery and the way of paying. */
export function createChoices(session: OrderSession, summary: SummaryRefresher) {
  const { change } = session;

  return {
    updateSelectedAddress({ id }: { id?: Id }, close?: () => void) {
      // A choice without an id clears the selected address.
      change({ address_id: id ?? null });
      close?.();
    },

    saveGuestAddress: (unlogged_address: AddressFields) => change({ unlogged_address }),

    /** A newly valid address clears the marks. The same one is saved again when a refused press takes the focus. */
    acceptGuestAddress(unlogged_address: AddressFields) {
      if (!isEqual(unlogged_address, session.order.state.unlogged_address))
        change({ unlogged_address, mark_invalid: false });
    },

    setGuestFormValid(guest_form_valid: boolean) {
      // Repeated reports of the same validity are dropped, so they do not settle the order again
      // and notify its listeners.
      if (guest_form_valid !== session.order.state.guest_form_valid) change({ guest_form_valid });
    },

    setDeliveryType(id: Id) {
      // Choosing the present delivery again sends no event and leaves the summary on show.
      if (sameId(id, session.order.state.delivery_method_id)) return;
      change({ delivery_method_id: id });
      void sendAnalyticsEvent(session, 'shipping_method');
      summary.updateOrderSummary();
    },

    updateSelectedPoint(delivery_point: DeliveryPoint, close?: () => void) {
      change({ delivery_point });
      close?.();
    },

    setShop: (delivery_shop_id: Id) => change({ delivery_shop_id }),

    setPaymentMethod(key: string) {
      if (key === session.order.state.payment_method_id) return;
      change({ payment_method_id: key, pending_payment_method_id: null });
      void sendAnalyticsEvent(session, 'payment_method');
      summary.updateOrderSummary();
    },

    switchPaymentType(side: 'online' | 'cod') {
      const present = session.order.state.payment_method_id;
      const earlier = session.order.getEarlierOnlineMethod();
      // Returns when the wanted side is already active. Gift card payment counts as online, so
      // pressing online does not replace it.
      if ((side === 'cod') === (present === COD)) return;
      // Going to cash remembers the present online method for the way back. From gift card payment
      // the earlier method is kept instead, so returning does not land on gift cards.
      const changes =
        side === 'cod'
          ? { payment_method_id: COD, prev_payment_method_id: present === PREPAID ? earlier : present }
          : { payment_method_id: earlier };
      // Change and request go in one step, and the old summary stays on show until the new one
      // arrives.
      summary.updateOrderSummary({ ...changes, pending_payment_method_id: null }, { preserveSummary: true });
      void sendAnalyticsEvent(session, 'payment_method');
    },

    saveAccountNumber: (account_number: string) => change({ account_number }),
    saveInvoiceWanted: (fv_needed: boolean) => change({ fv_needed }),
    // The country is left out of what is stored, and saving the data also turns the invoice on.
    saveInvoiceData: ({ country: _name, ...fv_data }: InvoiceData & { country?: unknown }) =>
      change({ fv_data, fv_needed: true }),
    saveFoundationId: (foundation_id: Id | null) => change({ foundation_id }),
  };
}
