/*
 * Checks the badge's text around the limits where counts are shortened, and that 0 renders
 * nothing.
 */
import { render, screen } from '@testing-library/react-native';
import { Badge, type BadgeProps } from './Badge';

// 1999 is rounded down to 1k, and 'new' is not a number, so it passes unchanged.
test.each<[BadgeProps, string]>([
  [{ value: 99 }, '99'],
  [{ value: '100' }, '99+'],
  [{ value: 999 }, '99+'],
  [{ value: 1999 }, '1k+'],
  [{ value: 150, raw: true }, '150'],
  [{ value: 'new' }, 'new'],
])('%j shows %s', (props, text) => {
  render(<Badge {...props} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('no count draws nothing', () => {
  expect(render(<Badge value={0} />).toJSON()).toBeNull();
});
