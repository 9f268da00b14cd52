/*
 * Connects the order to the invoice section: the address, the wish for an invoice and its data go
 * down as props, and edits come back through two methods of the checkout. The filled mark comes
 * from the address check.
 */
import { OrderCard } from '@/components/order/card/OrderCard';
import { VatSection } from '@/screens/checkout/invoice/VatSection';
import { isValidAddr } from '@/screens/checkout/order/model/checks';
import type { SectionProps } from './types';

export function InvoiceCard({ order, checkout }: SectionProps) {
  return (
    <OrderCard
      label="order.fv.label"
      filled={isValidAddr(order)}
      content={
        <VatSection
          address={order.getCurrentAddress()}
          invoiceWanted={order.state.fv_needed}
          invoiceData={order.state.fv_data}
          saveInvoiceWanted={checkout.saveInvoiceWanted}
          saveInvoiceData={checkout.saveInvoiceData}
          countries={order.inputs.countries}
        />
      }
    />
  );
}
