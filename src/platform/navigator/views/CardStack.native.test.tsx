/*
 * Renders the native card stack with hand-made cards and checks both directions: new `cards` must
 * change the native screens, and a swipe must come back through `onDismiss`. Swipes are imitated
 * by calling the handlers found in the props of `ScreenStackItem`.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { ScreenStackItem } from 'react-native-screens';
import type { Card } from '@/platform/navigator/types';
import { CardStack } from './CardStack.native';

const onMount = jest.fn();
const onDismiss = jest.fn();

function Content({ name }: { name: string }) {
  // The effect depends on the name alone, so a redraw adds no call and a remount does.
  useEffect(() => void onMount(name), [name]);
  return <Text>{name}</Text>;
}

const card = (key: string, traits?: Partial<Card>): Card => ({
  key,
  presentation: 'push',
  dismissible: true,
  content: <Content name={key} />,
  ...traits,
});

const stackOf = (...cards: Card[]) => <CardStack cards={cards} onDismiss={onDismiss} />;
const nativeScreens = () => screen.UNSAFE_getAllByType(ScreenStackItem).map(({ props }) => props);
const nativeKeys = () => nativeScreens().map(({ screenId }) => screenId);
const ONE_SCREEN = { nativeEvent: { dismissCount: 1 } };

beforeEach(() => jest.clearAllMocks());

test('the native stack follows the cards without remounting those that stay', () => {
  render(stackOf(card('a')));
  screen.rerender(stackOf(card('a'), card('b'), card('c')));
  screen.rerender(stackOf(card('a'), card('c')));

  expect(nativeKeys()).toEqual(['a', 'c']);
  // One call for each card: a second `a` or `c` would mean that a card which stayed was mounted
  // again.
  expect(onMount.mock.calls.flat()).toEqual(['a', 'b', 'c']);
  expect(onDismiss).not.toHaveBeenCalled();
});

test('a swipe is reported, from a nested stack too', () => {
  render(stackOf(card('outer', { content: stackOf(card('a'), card('b')) })));
  // Nested screens are found after the one around them, so the last is `b`, and `outer` must not
  // be reported.
  act(() => nativeScreens().at(-1)?.onDismissed(ONE_SCREEN));
  expect(onDismiss.mock.calls).toEqual([['b']]);
});

test('a locked sheet resists the swipe but not the app', () => {
  render(stackOf(card('a'), card('sheet', { presentation: 'pageSheet', dismissible: false })));
  act(() => nativeScreens().at(-1)?.onNativeDismissCancelled(ONE_SCREEN));
  expect(onDismiss.mock.calls).toEqual([['sheet']]);
  expect(nativeKeys()).toEqual(['a', 'sheet']);

  // The app closes the locked sheet by leaving its card out.
  screen.rerender(stackOf(card('a')));
  expect(nativeKeys()).toEqual(['a']);
});
