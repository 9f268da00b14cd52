/*
 * Checks which positions are left open after a press, and when a rendered accordion forgets what
 * was opened. The first test calls the pure functions, the second goes through the component.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Accordion } from './Accordion';
import { flattenSections, toggled } from './sections';

/**
 * Flattened, Bags is 0, Totes 1, Clutches 2 and Shoes 3. Each call builds new objects, so the
 * rerender below passes equal data under new identities.
 */
const tree = () => [
  {
    title: 'Bags',
    content: [
      { title: 'Totes', content: 'Roomy' },
      { title: 'Clutches', content: 'Small' },
    ],
  },
  { title: 'Shoes', content: 'Flat' },
];

test.each([
  [[0, 1], 2, false, [0, 2]],
  [[0, 1], 3, false, [3]],
  [[0, 1], 0, false, []],
  [[0, 3], 1, true, [0, 1, 3]],
  [[0, 1, 3], 0, true, [3]],
])('with %j open, pressing %i (several: %s) leaves %j', (open, pressed, several, expected) => {
  const flat = flattenSections(tree());
  const section = flat[pressed];
  expect(section && toggled(flat, open, section, several)).toEqual(expected);
});

// Dropping Shoes changes the data, so Bags falls back to closed.
test('equal sections keep what the shopper opened, and changed ones reset it', async () => {
  render(<Accordion sections={tree()} />);
  expect(screen.queryByText('Totes')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Bags' }));
  await screen.findByText('Totes');
  screen.rerender(<Accordion sections={tree()} />);
  expect(screen.getByText('Totes')).toBeOnTheScreen();
  screen.rerender(<Accordion sections={tree().slice(0, 1)} />);
  expect(screen.queryByText('Totes')).toBeNull();
});
