/*
 * Renders the field with two countries and checks which country's name reaches the drawn input as
 * its title.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ModalSelectField } from './ModalSelectField';

const poland = { country_id: 'PL', name: 'Poland', currency_id: 'PLN' };
const germany = { country_id: 'DE', name: 'Germany', currency_id: 'EUR' };

// In the last row the user's country, 'FR', is not in the list, so the lookup finds nothing and
// Poland, the first entry, is shown.
test.each([
  [poland, 'DE', 'Poland'],
  [null, 'DE', 'Germany'],
  [null, 'FR', 'Poland'],
])(
  "the chosen country comes before the user's, and that before the first (%#)",
  (country, userCountryID, name) => {
    render(
      <ModalSelectField
        {...{ country, userCountryID }}
        countries={[poland, germany]}
        renderInput={({ title }) => <Text>{title}</Text>}
        onPressCountry={jest.fn()}
      />,
    );
    expect(screen.getByText(name)).toBeVisible();
  },
);
