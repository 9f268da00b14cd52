/*
 * Renders the form with a test store and works it as a user would, finding fields by their labels.
 * Each test first waits for its field, which is not ready at the first render.
 */
import { renderWithStore } from '@test/renderWithStore';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Form } from './Form';
import { inputs } from './inputs';

test('the button waits for valid values, and the last return key submits', async () => {
  // Comparing the whole array at the end also proves that the form was submitted just once.
  const sent: string[] = [];
  renderWithStore(
    <Form inputs={inputs.login} disabledUntilFilled onSubmit={({ login, pass }) => sent.push(login, pass)} />,
  );
  await waitFor(() => expect(screen.getByLabelText('Password')).toBeEnabled());
  fireEvent.changeText(screen.getByLabelText('Email address'), 'ada@mail.example');
  // A valid address alone is not enough while the password is empty.
  expect(screen.getByRole('button')).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Password'), 'secret');
  expect(screen.getByRole('button')).toBeEnabled();
  fireEvent(screen.getByLabelText('Password'), 'submitEditing');
  expect(sent).toEqual(['ada@mail.example', 'secret']);
});

test('a stored phone number opens under its own country', async () => {
  renderWithStore(<Form inputs={{ phone: { type: 'phone' } }} initialVals={{ phone: '+447400123456' }} />, {
    main: { countries: [{ country_id: 'GB', name: 'United Kingdom' }] },
  });
  // The stored number is split: +44 goes to the country button, and the rest is shown in national
  // grouping.
  await waitFor(() => expect(screen.getByLabelText('Phone number')).toHaveDisplayValue('7400 123456'));
  expect(screen.getByRole('button', { name: 'Country code +44' })).toBeOnTheScreen();
});
