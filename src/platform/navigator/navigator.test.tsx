/*
 * Runs the navigator's commands against its real tree and, where drawing matters, against a
 * rendered `NavigatorRoot`. The tree, the registrations and the processors are module state shared
 * between tests, so each test starts from a reset and the same two-tab root, with first screens
 * `one` and `two`. The command tests compare the tree and a log of events; the drawing tests look
 * for text, roles and styles.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet, Text } from 'react-native';
import { initialWindowMetrics, useSafeAreaFrame } from 'react-native-safe-area-context';
import { setFakeOs } from '@/platform/os/os.fake';
import { leaveModal, pressBack } from './model/gestures';
import { getTree } from './model/state';
import { NavigatorRoot } from './NavigatorRoot';
import { navigator, resetNavigator } from './navigator';
import type { Options } from './options';
import type { StackLayout } from './types';

const mounted = jest.fn();

function Page({ componentId, note = '' }: { componentId: string; note?: string }) {
  // React hands the ref null when the node goes away, and `node &&` keeps that from counting as a
  // mount.
  return <Text ref={(node) => void (node && mounted(componentId))}>{`${componentId}${note}`}</Text>;
}

/**
 * The id and options belong to the only screen, not to the stack. That is why the sheet test takes
 * the modal's id from what `showModal` resolves to.
 */
const stack = (id: string, options?: Options): StackLayout => ({
  type: 'Stack',
  children: [{ name: 'page', id, options }],
});

/**
 * Writes several kinds of event into one array, so that their order can be compared. Call it after
 * a test's setup commands, or their events land in the log too.
 */
function record() {
  const log: string[] = [];
  navigator.on('command', ({ name }) => log.push(name));
  navigator.on('commandCompleted', ({ commandName }) => log.push(`${commandName} done`));
  for (const name of [
    'screenPopped',
    'modalDismissed',
    'modalAttemptedToDismiss',
    'didAppear',
    'didDisappear',
  ] as const) {
    // Modal events also carry a `modalId`, but the log keeps the screen's id: closing the sheet
    // reads `modalDismissed next`.
    navigator.on(name, ({ componentId }) => log.push(`${name} ${componentId}`));
  }
  return log;
}

beforeEach(async () => {
  // The reset comes first because it also forgets the registrations; `page` must be registered
  // again before `setRoot` opens it.
  resetNavigator();
  mounted.mockClear();
  navigator.registerComponent('page', { getComponent: () => Page });
  const children = ['one', 'two'].map((id) => stack(id, { bottomTab: { text: `Tab ${id}` } }));
  await navigator.setRoot({ root: { type: 'BottomTabs', id: 'tabs', children } });
});

test('a command is reported, then what it changed, then its completion', async () => {
  await navigator.push('one', { name: 'page', id: 'pushed' });
  const log = record();
  // The command is given the first screen's id, yet it is `pushed`, on top of the same stack, that
  // goes.
  await navigator.pop('one');
  expect(log).toEqual(['pop', 'didDisappear pushed', 'screenPopped pushed', 'didAppear one', 'pop done']);
});

// Ids are unique across the whole tree, not per stack: `two` is refused in the first tab because
// the second tab has it.
test.each<[string, () => Promise<unknown>]>([
  ['popping a first screen', () => navigator.pop('one')],
  ['an unknown id', () => navigator.push('nobody', { name: 'page' })],
  ['an unknown name', () => navigator.push('one', { name: 'nothing' })],
  ['an id that is taken', () => navigator.push('one', { name: 'page', id: 'two' })],
  ['dismissing what is no modal', () => navigator.dismissModal('one')],
  ['new props for a closed screen', () => navigator.updateProps('nobody', {})],
])('%s is rejected and changes nothing', async (_, command) => {
  const before = getTree();
  await expect(command()).rejects.toThrow();
  // The tree is never changed in place, so the same object means that nothing was changed.
  expect(getTree()).toBe(before);
});

test('a sheet that cannot be swiped away reports the attempt, and closes by the back button', async () => {
  const id = await navigator.showModal(stack('sheet', { modalPresentationStyle: 'pageSheet' }));
  // `modalTraits` reads `swipeToDismiss` from the modal's top screen, so the lock arrives with
  // `next`, and the events name `next` as well.
  await navigator.setStackRoot('sheet', {
    name: 'page',
    id: 'next',
    options: { modal: { swipeToDismiss: false } },
  });
  const log = record();
  leaveModal(id);
  expect(log).toEqual(['modalAttemptedToDismiss next']);
  // The lock holds back the gesture only. The back button still closes the modal, and true says
  // that the press was used.
  expect(pressBack()).toBe(true);
  expect(log).toContain('modalDismissed next');
  expect(getTree().modals).toEqual([]);
});

test('options and props reach the bars and the screen, and a tab mounts when first selected', async () => {
  const pressed = jest.fn();
  navigator.on('buttonPressed', pressed);
  render(<NavigatorRoot />);
  expect(mounted).not.toHaveBeenCalledWith('two');

  await act(async () => {
    await navigator.mergeOptions('two', {
      bottomTab: { badge: '4' },
      topBar: { rightButtons: [{ id: 'save', text: 'Save' }] },
    });
    await navigator.mergeOptions('tabs', { bottomTabs: { currentTabIndex: 1 } });
    await navigator.updateProps('two', { note: '!' });
  });

  // The accessible name joins the tab's text and its merged badge.
  expect(screen.getByRole('tab', { name: 'Tab two, 4', selected: true })).toBeTruthy();
  expect(screen.getByText('two!')).toBeTruthy();
  // A string has to match the whole text, so the label `Tab one` does not count as a hit.
  expect(screen.queryByText('one')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(pressed).toHaveBeenCalledWith({ buttonId: 'save', componentId: 'two' });
});

test("a screen ends above Android's keyboard while that is shown", async () => {
  render(<NavigatorRoot />);
  // The test id is on the inner view and the padding on the view around it, hence the steps up. A
  // function, so that each check reads the current tree.
  const frame = () => screen.getByTestId('screen-page').parent?.parent;
  const aboveTabs = StyleSheet.flatten(frame()?.props.style).paddingBottom;

  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 300 } }));
  // The padding is 300 and not 300 plus the tab bar, because `ScreenFrame` takes the larger of the
  // two.
  expect(frame()).toHaveStyle({ paddingBottom: 300 });
  act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(frame()).toHaveStyle({ paddingBottom: aboveTabs });
});

test("a screen in an iPhone's sheet knows how far down the sheet starts", async () => {
  setFakeOs('ios');
  navigator.registerComponent('form', {
    getComponent: () => () => <Text>{`top ${useSafeAreaFrame().y}`}</Text>,
  });
  render(<NavigatorRoot />);
  await act(() =>
    navigator.showModal({
      type: 'Stack',
      children: [{ name: 'form', id: 'form', options: { modalPresentationStyle: 'pageSheet' } }],
    }),
  );
  const windowHeight = initialWindowMetrics?.frame.height ?? 0;
  // The event climbs from the inner view to the `onLayout` that `ScreenFrame` sets for an iOS
  // sheet. A sheet 60 shorter than the window gives the frame a `y` of 60.
  fireEvent(screen.getByTestId('screen-form'), 'layout', {
    nativeEvent: { layout: { height: windowHeight - 60 } },
  });
  expect(screen.getByText('top 60')).toBeTruthy();
});
