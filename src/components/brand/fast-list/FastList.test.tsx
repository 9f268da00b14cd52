/*
 * Checks the list through its `PlainList` engine: what counts as a new configuration, how long the
 * spinner lasts, and what the handle does without a layout. The clock is fake, so the wait for a
 * row height passes at once.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { FlatList, Text } from 'react-native';
import { FastList, type FastListHandle, type FastListProps } from './FastList';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const list = (props: Partial<FastListProps<{ id: string }>>) => (
  <FastList
    fastListType="PlainList"
    data={[{ id: 'coat' }]}
    renderItem={({ item }) => <Text>{item.id}</Text>}
    {...props}
  />
);

test('new rows are drawn, but only a new configuration is reported', () => {
  const afterDataChanged = jest.fn();
  render(list({ afterDataChanged }));
  // `data` is still an object and `refreshing` is left out of the configuration, so neither counts
  // as a change.
  screen.rerender(list({ afterDataChanged, data: [{ id: 'scarf' }], refreshing: true }));
  expect(screen.getByText('scarf')).toBeOnTheScreen();
  expect(afterDataChanged).toHaveBeenCalledTimes(1);
  screen.rerender(list({ afterDataChanged, numColumns: 2 }));
  expect(afterDataChanged).toHaveBeenCalledTimes(2);
});

test('the spinner lasts from a pull until the caller is done', () => {
  const onRefresh = jest.fn();
  const engine = () => screen.UNSAFE_getByType(FlatList).props;
  render(list({ onRefresh }));
  act(() => engine().onRefresh());
  // A redraw with `refreshing` still undefined must not end the spinner.
  screen.rerender(list({ onRefresh }));
  expect(engine().refreshing).toBe(true);
  act(() => onRefresh.mock.calls[0][0]());
  expect(engine().refreshing).toBe(false);
});

test('a list that never lays out has no row height, and ignores a row that it lacks', async () => {
  const ref = createRef<FastListHandle>();
  render(list({ ref }));
  ref.current?.scrollToIndex(40);
  const outcome = ref.current?.getItemHeight().catch((error) => error);
  // Tries at 0, 250 and so on to 2000 ms make nine waits of 250 ms, hence 2250.
  await act(() => jest.advanceTimersByTimeAsync(2250));
  expect(await outcome).toBe("FastList.getItemHeight() cant't get height after 2000ms");
});
