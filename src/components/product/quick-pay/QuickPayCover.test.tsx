/*
 * Renders QuickPayCover around a component that calls its handlers, and checks that the loader
 * shows after the first press and is gone after the second.
 */
import { renderWithStore } from '@test/renderWithStore';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { QuickPayCover, useQuickPayLoader } from './QuickPayCover';

function Purchase() {
  // The hook reads context, so it needs a component below QuickPayCover; elsewhere it gives
  // undefined.
  const loader = useQuickPayLoader();
  return (
    <>
      <Text onPress={loader?.showLoader}>start</Text>
      <Text onPress={loader?.hideLoader}>end</Text>
    </>
  );
}

test('the screen is covered for as long as a purchase inside it runs', async () => {
  await renderWithStore(
    <QuickPayCover>
      <Purchase />
    </QuickPayCover>,
  );
  await fireEvent.press(screen.getByText('start'));
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('end'));
  expect(screen.queryByLabelText('Loading')).toBeNull();
});
