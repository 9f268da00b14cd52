/*
 * Feeds the reset screen a first name written in the app's link markup and checks that the label
 * does not appear as a text of its own.
 */
import { renderWithStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { screen } from '@testing-library/react-native';
import { apiInstance } from '@/api/client/apiInstance';
import { AuthChangePasswordScreen } from './AuthChangePasswordScreen';

const sandbox = setUpSandbox();

test("the name behind a stranger's reset link makes no link", async () => {
  await apiInstance.init();
  const first_name = '<EXTERNALURL@(https://other.example):(Claim your refund)/>';
  await sandbox.fault('authUsernamesFromHash:get', { body: { first_name, last_name: 'Nowak' } });
  renderWithStore(
    <AuthChangePasswordScreen hash="0123abcd" componentId="reset" componentName="reset_pass" />,
  );

  // Waits for the greeting; during loading the check below would pass without proving anything.
  await screen.findByText(/Nowak/);
  expect(screen.queryByText('Claim your refund')).toBeNull();
});
