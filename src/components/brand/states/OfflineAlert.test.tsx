/*
 * Checks when the offline cover appears, and that the screen beneath it keeps its state.
 * `onUnmount` is the witness: a hidden form and an unmounted one look alike to a text query.
 */
import { startNavigation } from '@test/navigation';
import { renderWithStore } from '@test/renderWithStore';
import { act, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { appActions } from '@/store/main/appActions';
import { OfflineAlert } from './OfflineAlert';

const onUnmount = jest.fn();

function Form() {
  useEffect(() => onUnmount, []);
  return <Text>Form</Text>;
}

const guardedForm = (
  <OfflineAlert>
    <Form />
  </OfflineAlert>
);

test('a start-up screen is never covered; a later one is, and stays mounted under the cover', async () => {
  renderWithStore(guardedForm, { main: { online: false } });
  expect(screen.queryByText(/Network connection error/)).toBeNull();
  screen.unmount();
  // The unmount above has called the mock, which would spoil the last expectation.
  onUnmount.mockClear();

  // Must precede the render, because the alert decides on mounting whether it may ever cover.
  await startNavigation();
  const { store } = renderWithStore(guardedForm);
  act(() => void store.dispatch(appActions.setOnlineStatus(false)));
  expect(screen.getByText(/Network connection error/)).toBeVisible();
  expect(screen.queryByText('Form')).toBeNull();

  act(() => void store.dispatch(appActions.setOnlineStatus(true)));
  expect(screen.getByText('Form')).toBeVisible();
  expect(onUnmount).not.toHaveBeenCalled();
});
