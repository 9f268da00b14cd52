/*
 * Checks that an input hidden by the keyboard is scrolled clear of it. Tests have no native
 * layout, so the scroll view and the inputs get measuring methods with fixed answers, and each
 * scroll is recorded as an offset. The keyboard is simulated by its events, and the focus then
 * moves between inputs.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, TextInput } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { setFakeOs } from '@/platform/os/os.fake';
import type { ScrollViewHandle } from '@/platform/scrollView/types';
import { em } from '@/styles/units';
import { ScreenViewScroll } from './ScreenViewScroll';

type Measured = (x: number, y: number, width: number, height: number) => void;

/**
 * With the form at 100 and the keyboard at 500, the upper 400 of the form's 700 stay visible.
 */
const FORM_TOP = 100;
const KEYBOARD_TOP = 500;
const INPUT_HEIGHT = 40;

/**
 * Builds a measuring method that answers at once with the given top and height.
 */
const placed = (y: number, height: number) => (measured: Measured) => measured(0, y, 300, height);

/** A form that is not scrolled yet, in a screen that starts at `screenTop`. Gives its frame, and the offsets that it scrolls to. */
function showForm(screenTop: number) {
  const frame = { measureInWindow: placed(FORM_TOP, 700) };
  const offsets: number[] = [];
  // Changes the handle itself, which the component also keeps in its ref, so its own measuring and
  // scrolling go through these methods. It is called with null on unmount, hence the fallback.
  const attach = (view: ScrollViewHandle | null) =>
    Object.assign(view ?? {}, {
      getNativeScrollRef: () => frame,
      scrollTo: ({ y }: { y: number }) => offsets.push(y),
    });
  render(
    <SafeAreaFrameContext value={{ x: 0, y: screenTop, width: 300, height: 800 - screenTop }}>
      <ScreenViewScroll testID="form" keyboardAware onScrollViewRef={attach} />
    </SafeAreaFrameContext>,
  );
  return { frame, offsets };
}

function focusInputAt(y: number) {
  const input = {
    measureInWindow: placed(FORM_TOP + y, INPUT_HEIGHT),
    // Measured within the form, whereas `measureInWindow` also counts the form's own top.
    measureLayout: (_frame: unknown, measured: Measured) => placed(y, INPUT_HEIGHT)(measured),
  };
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(input as never);
  fireEvent(screen.getByTestId('form'), 'focus');
}

/**
 * The distance from the keyboard's top down to the input's bottom plus the gap. For 450 that is
 * 100 + 450 + 40 - 500, so 90 plus 2 em.
 */
const offsetThatClears = (y: number) => FORM_TOP + y + INPUT_HEIGHT + em(2) - KEYBOARD_TOP;

// Hides the keyboard, so the next case does not start with it showing.
afterEach(() => act(() => DeviceEventEmitter.emit('keyboardDidHide', {})));

test.each([
  ['android', 0],
  ['ios', 0],
  ['ios', 60],
] as const)(
  'on %s, %i below the top, the focused input stays 2 em above the keyboard',
  (system, screenTop) => {
    setFakeOs(system);
    const { frame, offsets } = showForm(screenTop);

    focusInputAt(450);
    act(() =>
      DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: screenTop + KEYBOARD_TOP } }),
    );
    // On Android the form itself shrinks, from 700 to 400, and the layout event is what makes it
    // scroll.
    if (system === 'android') {
      frame.measureInWindow = placed(FORM_TOP, KEYBOARD_TOP - FORM_TOP);
      fireEvent(screen.getByTestId('form'), 'layout');
    }
    // This input ends at 90 within the form, far above the keyboard, so it must add no offset.
    focusInputAt(50);
    focusInputAt(600);

    expect(offsets).toEqual([450, 600].map((y) => expect.closeTo(offsetThatClears(y))));
  },
);
