/*
 * Shows the invoice switch of the checkout and, when it is on, the saved invoice data. The choice
 * and the data come from the caller and go back through its two save functions. Turning the switch
 * on without saved data opens the form instead, which saves through `saveInvoiceData`.
 */
import { View } from 'react-native';
import type { CountryRecord } from '@/api/records/catalogue';
import type { InvoiceData } from '@/api/records/delivery';
import type { AddressFields } from '@/api/wire/account';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { OstrelSwitch } from '@/components/forms/controls/OstrelSwitch';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { css } from '@/styles/css';
import { isEmpty } from '@/utils/data/typeTests';
import { VatDetails } from './VatDetails';

type Props = {
  /** The delivery address, which the form offers to copy. */
  address?: AddressFields | null;
  invoiceWanted?: boolean | null;
  invoiceData?: InvoiceData | null;
  saveInvoiceWanted: (wanted: boolean) => unknown;
  /** Also switches the invoice on. */
  saveInvoiceData: (data: InvoiceData) => unknown;
  countries: readonly CountryRecord[];
};

export function VatSection({ address, invoiceWanted, invoiceData, countries, ...props }: Props) {
  // An empty record counts as no data, so the switch opens the form for it.
  const saved = invoiceData && !isEmpty(invoiceData) ? invoiceData : undefined;
  // Switching off hides the data but keeps `saved`, so switching on again needs no typing.
  const shown = invoiceWanted ? saved : undefined;
  // An unknown country gives an empty name, since VatDetails needs a string.
  const country = countries.find(({ country_id }) => country_id === saved?.country_id)?.name ?? '';

  const navToVatForm = () =>
    NavigationService.navigate('vat_modal', {
      params: {
        address: address && !isEmpty(address) ? address : null,
        initialAddress: saved,
        onSubmit: props.saveInvoiceData,
      },
    });

  // The switch shows `shown`, not `invoiceWanted`: while no data is saved it stays off, even if an
  // invoice is wanted.
  return (
    <View>
      <View style={css.order.fv.section.container}>
        <OstrelText left p2>
          order.fv.title
        </OstrelText>
        <OstrelSwitch
          aria-label={_('order.fv.title')}
          value={Boolean(shown)}
          onChange={() => (saved ? props.saveInvoiceWanted(!invoiceWanted) : navToVatForm())}
        />
      </View>
      {shown && <VatDetails vatData={{ ...shown, country }} onPressEdit={navToVatForm} />}
    </View>
  );
}
