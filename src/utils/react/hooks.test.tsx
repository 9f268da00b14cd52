import { render } from '@testing-library/react-native';
import { memo } from 'react';
import { useOnChange, useTimeout } from './hooks';

type Props = { count: number; label: string; heard: (text: string) => void };

const Counter = memo(function Counter({ count, label, heard }: Props) {
  useOnChange(count, (previous) => heard(`${label} ${previous}>${count}`));
  useTimeout(count > 0, 100, () => heard(`${label} due`));
  return null;
});

test('actions are those of the last render, in a memoised component too, and a wait ends with its cause', () => {
  jest.useFakeTimers();
  const heard = jest.fn();
  const view = render(<Counter count={0} label="a" heard={heard} />);
  function show(count: number, label: string, ms: number) {
    view.rerender(<Counter count={count} label={label} heard={heard} />);
    jest.advanceTimersByTime(ms);
  }

  show(1, 'b', 60);
  show(1, 'c', 60);
  show(0, 'd', 0);
  show(2, 'e', 60);
  view.unmount();
  jest.advanceTimersByTime(1000);

  expect(heard.mock.calls.flat()).toEqual(['b 0>1', 'c due', 'd 1>0', 'e 0>2']);
});
