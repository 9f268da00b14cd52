/*
 * Shows saved invoice data as a heading with an edit icon, an address block and a line with the
 * tax number. It keeps no state: the caller gives the country's name ready to print and decides
 * what editing does.
 */
import { View } from 'react-native';
import type { InvoiceData } from '@/api/records/delivery';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { _ } from '@/i18n/translate';
import { css } from '@/styles/css';

type Props = { vatData: InvoiceData & { country: string }; onPressEdit: () => unknown };

export function VatDetails({ vatData, onPressEdit }: Props) {
  const { company_name, street, zip_code, city, country, nip } = vatData;
  const look = css.order.fv.section.vat_data;
  // The address is one text of four lines, so an empty country name leaves an empty last line.
  return (
    <View style={look.container}>
      <View style={look.header}>
        <OstrelText left bold p2>
          order.fv.content.vat_data
        </OstrelText>
        <Icon icon="action.edit" aria-label={_('actions.edit')} onPress={onPressEdit} />
      </View>
      <OstrelTextTranslated left p2 mb1>
        {[company_name, street, `${zip_code} ${city}`, country].join('\n')}
      </OstrelTextTranslated>
      <OstrelTextTranslated
        left
        p2
      >{`${_('user.address_form.fv.company_nip')}: ${nip}`}</OstrelTextTranslated>
    </View>
  );
}
