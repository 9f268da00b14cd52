/*
 * Works out which country a form field shows and hands it, with a value and a press handler, to
 * the caller's own render function. A press passes the current country and the list as options
 * back to the caller; nothing is opened here.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { CountryRecord } from '@/api/records/catalogue';
import { Icon } from '@/components/brand/icon/Icon';
import { css } from '@/styles/css';

type CountryOption = { id: string; name: string; country_id: string };

type Props = {
  countries: readonly CountryRecord[];
  userCountryID?: string | null;
  country?: CountryRecord | null;
  renderInput: (
    country: CountryRecord & { title: string },
    input: { value: string; onPress: () => void },
  ) => ReactNode;
  onPressCountry: (current: CountryRecord, options: CountryOption[]) => void;
};

/** A country field for a form that draws its own input. */
export function ModalSelectField({ countries, userCountryID, country, renderInput, onPressCountry }: Props) {
  const wanted = country?.country_id ?? userCountryID;
  // A chosen country that is missing from the list falls to the first entry too, without trying
  // the user's.
  const current = countries.find(({ country_id }) => country_id === wanted) ?? countries[0];
  // With no countries at all there is nothing to draw or press.
  if (!current) return null;

  const options = countries.map(({ country_id, name }) => ({ id: country_id, name, country_id }));
  const input = { value: (country ?? current).name, onPress: () => onPressCountry(current, options) };
  return (
    <View>
      {renderInput({ ...current, title: current.name }, input)}
      <View style={[css.order.fv.modal.country_selector, { pointerEvents: 'none' }]}>
        <Icon icon="arrow-down" />
      </View>
    </View>
  );
}
