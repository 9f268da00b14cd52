/*
 * Checks the order of the options and what is reported on mount and on a press.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SwitchSelector } from './SwitchSelector';

test('options stand in their order and report their value, or else their key', () => {
  const [onMount, onChange] = [jest.fn(), jest.fn()];
  const options = {
    men: { label: 'actions.choose_men', order: 2, value: 277 },
    women: { label: 'Women', order: 1 },
  };
  render(<SwitchSelector options={options} onMount={onMount} onChange={onChange} />);
  // Order 1 puts `women` at index 0, the default `initial`, and without a value it reports its
  // key.
  expect(onMount.mock.calls).toEqual([['women']]);

  fireEvent.press(screen.getByRole('radio', { name: 'Men' }));
  expect(onChange.mock.calls).toEqual([[277]]);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Men');
});
