/*
 * Takes SecureProvider through both gates against scripted API answers: unlock, a refused login,
 * then an accepted one. Text queries check which of the gates or the content is on screen.
 */
import { scriptedApi } from '@test/apiServer';
import { renderWithStore } from '@test/renderWithStore';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Button, Text } from 'react-native';
import { apiInstance } from '@/api/client/apiInstance';
import { setConfigs } from '@/config/overlay';
import { SecureProvider } from './SecureProvider';

const api = scriptedApi();

// The test turns `secure` on through the same call, so an empty overlay is set afterwards.
afterEach(() => setConfigs({}));

test('with both gates, the content shows only after the lock and a login that is accepted', async () => {
  await apiInstance.init();
  setConfigs({ app: { secure: 'both' } });
  const onFailure = jest.fn();
  renderWithStore(
    <SecureProvider
      LockScreen={({ unlock }) => <Button title="Unlock" onPress={unlock} />}
      LoginScreen={({ logIn }) => (
        <Button title="Enter" onPress={() => logIn('ola', 'secret', undefined, onFailure)} />
      )}
    >
      <Text>Content</Text>
    </SecureProvider>,
    { app: { locked: 'both' } },
  );
  fireEvent.press(screen.getByText(/unlock/i));

  // A null token stands for a refused login.
  api.answer('GET login', { token: null });
  fireEvent.press(await screen.findByText(/enter/i));
  // Waiting for the failure callback first makes the next check meaningful: the content is still
  // hidden after the answer was handled, not merely before it came.
  await waitFor(() => expect(onFailure).toHaveBeenCalledWith('login.failed'));
  expect(screen.queryByText('Content')).toBeNull();

  api.answer('GET login', { token: 'granted' });
  fireEvent.press(screen.getByText(/enter/i));
  expect(await screen.findByText('Content')).toBeVisible();
});
