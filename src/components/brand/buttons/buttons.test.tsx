/*
 * Checks the press behaviour shared by the brand's buttons and links, the button's waiting state
 * and the selector's indicator. Time is faked throughout, so presses, promises and animations
 * advance only when a test calls `wait`, directly or through `press`.
 */
import { frontScreen, startNavigation } from '@test/navigation';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { OstrelBackgroundSelector } from './OstrelBackgroundSelector';
import { OstrelButton } from './OstrelButton';
import { OstrelLink } from './OstrelLink';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The async form also lets promises settle between timers, and `act` applies the state updates
 * they cause.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

/**
 * Presses are run at the next frame, so 20 ms are needed before the handler can be expected to
 * have been called.
 */
async function press(control = screen.getByRole('button')) {
  fireEvent.press(control);
  await wait(20);
}

test('a route is opened in place of the handler, after the hook', async () => {
  await startNavigation();
  const [onPress, afterLoginFuction] = [jest.fn(), jest.fn()];
  // Returns the screen in front at the time of the hook; the later check for "home" proves that it
  // ran before the navigation.
  const onBeforePress = jest.fn(() => frontScreen().name);
  render(<OstrelButton route="login" {...{ onPress, onBeforePress, afterLoginFuction }} />);
  await press();

  expect(frontScreen()).toMatchObject({ name: 'login', props: { afterLoginFuction } });
  expect(onBeforePress).toHaveReturnedWith('home');
  expect(onPress).not.toHaveBeenCalled();
});

test.each([{ pressable: false }, { disabled: true }])('a link with %j takes no press', async (props) => {
  const onPress = jest.fn();
  render(<OstrelLink title="More" onPress={onPress} {...props} />);
  await press();
  expect(onPress).not.toHaveBeenCalled();
});

test('a waiting button ignores presses until a property changes', async () => {
  const onPress = jest.fn();
  // Each call makes a new `style` object with the same content, so a rerender with the same title
  // must not count as a changed property.
  const button = (title: string) => (
    <OstrelButton showLoaderOnPress title={title} onPress={onPress} style={{ margin: 1 }} />
  );
  render(button('Pay'));
  // Not waited for, so the second press arrives before the waiting state has been drawn.
  fireEvent.press(screen.getByRole('button'));
  await press();
  screen.rerender(button('Pay'));
  await press();
  expect(onPress).toHaveBeenCalledTimes(1);
  // While waiting, the title is not shown.
  expect(screen.queryByText(/Pay/)).toBeNull();

  screen.rerender(button('Pay again'));
  expect(screen.getByText(/Pay again/)).toBeVisible();
  await press();
  expect(onPress).toHaveBeenCalledTimes(2);
});

// The error is caught inside the press handler, so this covers the path on which the handler
// itself tells the loader to stop. The second call proves that presses are accepted again.
test('a handler that throws ends the waiting', async () => {
  const onPress = jest.fn(() => {
    throw new Error('declined');
  });
  render(<OstrelButton showLoaderOnPress title="Pay" onPress={onPress} />);
  await press();
  expect(screen.getByText(/Pay/)).toBeVisible();
  await press();
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('the indicator runs ahead of the choice, slides back on cancel and follows the index', async () => {
  const data = [{ title: 'Women' }, { title: 'Men' }, { title: 'Kids' }];
  const onPress = jest.fn();
  render(<OstrelBackgroundSelector data={data} index={0} onPress={onPress} />);
  // The test renderer performs no layout, so the width is reported by hand: 300 over three
  // segments gives steps of 100.
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 300 } } });
  async function expectIndicatorAt(translateX: number) {
    // Longer than both the slide of 100 ms and the return of 300 ms, so the indicator has come to
    // rest.
    await wait(400);
    expect(getAnimatedStyle(screen.getByTestId('selector-indicator'))).toMatchObject({
      transform: [{ translateX }],
    });
  }

  await press(screen.getByRole('tab', { name: /Kids/ }));
  expect(onPress).toHaveBeenCalledWith(2, data[2], expect.any(Function));
  await expectIndicatorAt(200);
  // Calls the `cancel` that was handed to `onPress`; `index` is still 0, so the indicator returns
  // there from 200.
  onPress.mock.lastCall[2]();
  await expectIndicatorAt(0);
  screen.rerender(<OstrelBackgroundSelector data={data} index={1} onPress={onPress} />);
  await expectIndicatorAt(100);
});
