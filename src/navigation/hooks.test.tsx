/*
 * Mounts the navigator with a lazily loaded home screen that uses the hooks together. Events go to
 * a shared `log`, emptied before each test, and the button's label shows the state behind its
 * handler.
 */
import { startNavigation } from '@test/navigation';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useMemo, useState } from 'react';
import { lazyComponent } from '@/platform/navigator/lazyComponent';
import { NavigatorRoot } from '@/platform/navigator/NavigatorRoot';
import { useSameTabPress, useScreenEvents, useScreenOptions, useTopBarButton } from './hooks';
import { NavigationService } from './NavigationService';

let log: string[];

function Home() {
  const [count, setCount] = useState(0);
  useScreenOptions(
    useMemo(() => ({ topBar: { rightButtons: [{ id: 'add', text: `Add ${count}` }] } }), [count]),
  );
  useTopBarButton('add', () => setCount(count + 1));
  useScreenEvents({ onAppear: () => log.push('appear'), onDisappear: () => log.push('disappear') });
  useSameTabPress(() => log.push('same tab'));
  return null;
}

beforeEach(async () => {
  log = [];
  await startNavigation({ home: lazyComponent(async () => Home) });
  render(<NavigatorRoot />);
  // Waits until the lazy screen has loaded and set its button; before that there is nothing to
  // press.
  await screen.findByText('Add 0');
});

test('a screen that loads late hears of each appearance once, and of its tab only while on show', async () => {
  const pressHomeTab = () => fireEvent.press(screen.getByRole('tab', { selected: true }));
  pressHomeTab();
  await act(async () => NavigationService.navigate('orders'));
  // "orders" covers the home screen now, so this press must add no second 'same tab'.
  pressHomeTab();
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(log).toEqual(['appear', 'same tab', 'disappear', 'appear']);
});

test('a top-bar button reaches the newest handler', () => {
  fireEvent.press(screen.getByText('Add 0'));
  // A handler kept from the first render would still see a count of 0 and set 1 again.
  fireEvent.press(screen.getByText('Add 1'));
  expect(screen.getByText('Add 2')).toBeTruthy();
});
